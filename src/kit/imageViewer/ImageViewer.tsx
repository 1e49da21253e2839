import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { useTranslation } from '@/i18n';
import { ModalWindow } from '@/kit/modal/ModalWindow';
import { useLeaving } from '@/kit/modal/useLeaving';
import { SnapCarousel } from '@/kit/pager/SnapCarousel';
import { RoundButton, RoundButtonRow } from '@/kit/roundButton/RoundButton';
import { StatusBar } from '@/kit/statusBar/StatusBar';
import { colorsRaw } from '@/theme';

import { ZOOMED_IN, ZoomableImage } from './ZoomableImage';

export type ImageViewerProps = {
  images: { uri: string; accessibilityLabel?: string }[];
  visible: boolean;
  onRequestClose: () => void;
};

/** A full-screen viewer with zoom. */
export function ImageViewer(props: ImageViewerProps) {
  const { visible, onRequestClose } = props;
  const { t } = useTranslation();
  useLeaving(visible, onRequestClose);
  return (
    <ModalWindow
      aria-label={t('imageViewer.image')}
      visible={visible}
      isInUse={visible}
      onRequestClose={onRequestClose}
      animationType="fade"
    >
      <Content {...props} />
    </ModalWindow>
  );
}

/** Remounted on each opening, which resets the page and the zoom. */
function Content({ images, onRequestClose }: ImageViewerProps) {
  const { t } = useTranslation();
  const [index, setIndex] = useState(0);
  const [zoom, setZoom] = useState(1);
  const isZoomed = zoom > 1;
  const showImage = (next: number) => {
    setIndex(next);
    setZoom(1);
  };

  return (
    <SafeAreaView style={styles.page}>
      <StatusBar variant="light" />
      <View style={styles.buttons}>
        <RoundButtonRow>
          <RoundButton
            icon={isZoomed ? 'zoom-out' : 'zoom-in'}
            accessibilityLabel={isZoomed ? t('imageViewer.zoomOut') : t('imageViewer.zoomIn')}
            onPress={() => setZoom(isZoomed ? 1 : ZOOMED_IN)}
          />
          <RoundButton icon="close" accessibilityLabel={t('modal.close.value')} onPress={onRequestClose} />
        </RoundButtonRow>
      </View>
      <SnapCarousel
        index={index}
        onIndexChange={showImage}
        swipeEnabled={!isZoomed}
        hideOtherPages
        dots={{ color: colorsRaw['ks-white'], restOpacity: 0.4 }}
        style={styles.page}
      >
        {images.map(({ uri, accessibilityLabel }, position) => (
          <ZoomableImage
            key={position}
            uri={uri}
            accessibilityLabel={accessibilityLabel || t('imageViewer.image')}
            zoom={position === index ? zoom : 1}
            onZoomChange={setZoom}
          />
        ))}
      </SnapCarousel>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colorsRaw['ks-black'] },
  buttons: { alignItems: 'flex-end' },
});
