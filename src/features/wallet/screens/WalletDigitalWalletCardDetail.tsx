import { useRef, useState } from 'react';
import { StyleSheet, type ViewInstance } from 'react-native';

import { KsUiContainer, KsUiHeader, KsUiScrollView } from '@/components';
import { useTranslation } from '@/i18n';
import { type ScreenProps, useWalletNavigation } from '@/routes/navigation';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { getSafeFileName } from '@/shared/wallet';
import { colorsRaw, spacing } from '@/theme';

import { BarcodeCard, PhotoCard } from '../components/BarcodeCard';
import { CardFullScreen } from '../components/CardFullScreen';
import { CardSlides } from '../components/CardSlides';
import { HeaderButtons } from '../components/HeaderButtons';
import { EidSection, LabelItem } from '../components/LabelItem';
import { dataMatrixEidValidation } from '../identityCard';
import { shareCard } from '../shareCard';

const testID = 'wallet-digital-wallet-card-detail';

/** A stored card: its barcode and photos, each of which opens full screen. */
export function WalletDigitalWalletCardDetail({ route }: ScreenProps<'wallet-digital-wallet-card-detail'>) {
  const { title = '', usesBarcode, barcode, format, cardType, images = [], comment } = route.params ?? {};
  const { t } = useTranslation('wallet');
  const navigation = useWalletNavigation();
  const barcodeView = useRef<ViewInstance>(null);
  const [index, setIndex] = useState(0);
  const [isFullScreen, fullScreen] = useBoolean();

  const barcodeProps = { barcode, formatBarcode: format, cardType };
  const barcodeSlide = {
    label: `${t('digitalWalletCardDetail.carousel.item.barcode.a11yLabel')} ${barcode}`,
    content: <BarcodeCard ref={barcodeView} {...barcodeProps} />,
    large: <BarcodeCard modLarge {...barcodeProps} />,
  };
  // A photo's number is its place among all slides, counted from 0.
  const photoSlides = images.map(({ path }, position) => ({
    label: `${t('digitalWalletCardDetail.carousel.item.image.a11yLabel')} ${position + (usesBarcode ? 1 : 0)}`,
    content: <PhotoCard path={path} />,
    large: <PhotoCard modLarge path={path} />,
  }));
  const slides = usesBarcode ? [barcodeSlide, ...photoSlides] : photoSlides;

  // The barcode stays out of the file's name: it can be a register number.
  const share = () =>
    shareCard(images, [{ name: `${getSafeFileName(title)}_barcode`, view: barcodeView.current }]);

  function open(pressed: number) {
    setIndex(pressed);
    fullScreen.on();
  }

  return (
    <KsUiScrollView contentContainerStyle={styles.page} testID={testID}>
      <HeaderButtons
        onShare={share}
        onEdit={() => navigation.navigate('wallet-digital-wallet-card-editor', route.params)}
      />
      <KsUiHeader title={title} modColorConfig modBackButton testID={testID} />
      <CardSlides slides={slides} slideWidth={0.85} index={index} onIndexChange={setIndex} onPress={open} />
      <KsUiContainer style={styles.fields}>
        {dataMatrixEidValidation(barcode, cardType, format) && <EidSection barcode={barcode} />}
        {!!comment && (
          <LabelItem
            titleValue={t('digitalWalletCardDetail.comment.value')}
            titleA11yLabel={t('digitalWalletCardDetail.comment.a11yLabel')}
            contentValue={comment}
          />
        )}
      </KsUiContainer>
      <CardFullScreen
        title={title}
        label={slides[index]?.label}
        isVisible={isFullScreen}
        onClose={fullScreen.off}
      >
        {slides[index]?.large}
      </CardFullScreen>
    </KsUiScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorsRaw['ks-white'] },
  fields: { padding: spacing['ks-spacing-small'] },
});
