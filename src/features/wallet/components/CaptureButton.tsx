import { type RefObject, useRef } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { circle, Pressable } from '@/components';
import { useTranslation } from '@/i18n';
import type { CameraHandle } from '@/platform/camera';
import { colorsRaw } from '@/theme';

import { WalletLogger } from '../logger';

const CAPTURE_BUTTON_SIZE = 78;

type Props = {
  camera: RefObject<CameraHandle | null>;
  onMediaCaptured: (path: string) => void;
  style?: StyleProp<ViewStyle>;
};

/** Takes one photo at a time. A failure is only logged. */
export function CaptureButton({ camera, onMediaCaptured, style }: Props) {
  const { t } = useTranslation('wallet');
  const isCapturing = useRef(false);

  async function takePhoto() {
    if (!camera.current) throw new Error('Camera ref is null!');
    WalletLogger.info('Taking photo...');
    const path = await camera.current.takePhoto();
    if (path) onMediaCaptured(path);
  }

  async function capture() {
    if (isCapturing.current) return;
    isCapturing.current = true;
    await takePhoto().catch((error: unknown) => WalletLogger.error('Failed to take photo!', error));
    isCapturing.current = false;
  }

  return (
    <Pressable
      role="button"
      aria-label={t('addModal.addOptions.camera.a11yLabel')}
      onPress={capture}
      style={({ pressed }) => [captureButtonStyles.button, pressed && captureButtonStyles.pressed, style]}
    />
  );
}

const captureButtonStyles = StyleSheet.create({
  button: {
    ...circle(CAPTURE_BUTTON_SIZE),
    borderWidth: CAPTURE_BUTTON_SIZE / 10,
    borderColor: colorsRaw['ks-white'],
  },
  pressed: { backgroundColor: colorsRaw['ks-pink'] },
});
