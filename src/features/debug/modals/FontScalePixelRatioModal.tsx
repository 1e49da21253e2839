/*
 * Displays the font scale and the pixel density of the device. The scale comes from a hook and the
 * density is read from `PixelRatio` on each render; with a density of 3, a view of 100 points wide
 * covers 300 pixels. There is nothing to edit or save here, so closing is the only action.
 */
import { PixelRatio } from 'react-native';

import { device } from '@/platform/device';
import { useFontScale } from '@/platform/display';
import { Text } from '@/platform/text';
import { textStyles } from '@/theme';

import { DebugModal, type ModalProps } from '../components/DebugModal';

export function FontScalePixelRatioModal({ onClose }: ModalProps) {
  const fontScale = useFontScale();
  return (
    <DebugModal title="Font Scale & Pixel Ratio" closeLabel="Annuleer" onClose={onClose}>
      <Text style={textStyles.body}>{`Current device fontScale on ${device.system}: ${fontScale}`}</Text>
      <Text style={textStyles.paragraph}>
        People can make text larger or smaller in the settings of their phone. This is the factor by which
        font sizes are multiplied right now.
      </Text>
      <Text style={textStyles.paragraph}>{'Max fontsize multiplier: iOS 3.571 & Android 2 '}</Text>
      <Text style={textStyles.body}>{`Device pixel density ${device.system}: ${PixelRatio.get()}`}</Text>
      <Text style={textStyles.paragraph}>
        The number of pixels per layout point. At 1 a point is one pixel; 2 or 3 means a high-density display.
      </Text>
    </DebugModal>
  );
}
