import { Platform, StyleSheet, View } from 'react-native';

import { ImageViewer, KsUiImage, Pressable } from '@/components';
import { useTranslation } from '@/i18n';
import { useBoolean } from '@/shared/hooks/useBoolean';

import type { StoryImage } from '../article';

type Props = {
  image: StoryImage;
  /** Without it the image has its own aspect ratio. */
  height?: number;
  caption?: string;
  testID?: string;
};

// The web has no such role.
const role = Platform.OS === 'web' ? 'button' : 'imagebutton';

/** An image over the full width that opens in the full-screen viewer. */
export function PressableImage({ image, height, caption, testID }: Props) {
  const { t } = useTranslation('news');
  const [isOpen, viewer] = useBoolean();
  const { url, resolution = { width: 3, height: 2 } } = image;
  return (
    <View>
      <Pressable
        accessibilityRole={role}
        aria-label={t('detail.enlargeImage')}
        onPress={viewer.on}
        style={height ? { height } : { aspectRatio: resolution.width / resolution.height }}
        testID={testID}
      >
        <KsUiImage source={url} style={StyleSheet.absoluteFill} />
      </Pressable>
      <ImageViewer
        images={[{ uri: url, accessibilityLabel: caption }]}
        visible={isOpen}
        onRequestClose={viewer.off}
      />
    </View>
  );
}
