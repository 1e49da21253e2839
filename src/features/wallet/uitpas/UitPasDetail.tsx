import { useRef, useState } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

import {
  KsUiAlert,
  KsUiContainer,
  KsUiHeader,
  KsUiModalFullScreen,
  KsUiOffline,
  KsUiScrollView,
} from '@/components';
import config from '@/config';
import { useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import type { ScreenProps } from '@/routes/navigation';
import { useBoolean } from '@/shared/hooks/useBoolean';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { colors, colorsRaw, spacing, textStyles } from '@/theme';

import { CardFullScreen } from '../components/CardFullScreen';
import { HeaderButtons } from '../components/HeaderButtons';
import { shareCard } from '../shareCard';
import { EditUitPas } from './EditUitPas';
import { isBlocked, isExpired } from './passCards';
import { UitPasBarcode, UitPasDetailCarousel, UitPasDetailForm } from './UitPasCards';
import { OutdatedAlert, RegistrationTile } from './UitPasNotices';
import { useRefreshedUitpas } from './useRefreshedUitpas';

export function UitPasDetail({ route }: ScreenProps<'uitpas-detail'>) {
  const title = route.params?.title ?? '';
  const { t } = useTranslation('uitpas');
  const now = useNow();
  const isTextLarge = useIsTextLarge();
  const { cards, points, lastUpdated } = useRefreshedUitpas();
  const barcodeViews = useRef(new Map<number, ViewInstance | null>());
  const [chosenIndex, setIndex] = useState(0);
  const [isFullScreen, fullScreen] = useBoolean();
  const [isEditing, editing] = useBoolean();

  // A refresh can shorten the list.
  const index = chosenIndex < cards.length ? chosenIndex : 0;
  const card = cards[index];
  const warning = card && (isExpired(card, now) ? 'expired' : isBlocked(card) && 'blocked');

  const share = () =>
    shareCard(
      [],
      cards.map(({ number }, position) => ({
        name: `barcode_${number}`,
        view: barcodeViews.current.get(position),
      })),
      'onGenerateBarcodeImage:',
    );

  function selectCard(pressed: number) {
    setIndex(pressed);
    fullScreen.on();
  }

  const notices = (
    <View style={styles.page}>
      <OutdatedAlert lastUpdated={lastUpdated} />
      <KsUiOffline />
    </View>
  );

  return (
    <>
      <HeaderButtons onShare={cards.length > 0 ? share : undefined} onEdit={editing.on} />
      <KsUiScrollView contentContainerStyle={styles.page}>
        <KsUiHeader
          title={title}
          modColorConfig
          modBackButton
          backButtonSpacing={0}
          testID="wallet-digital-wallet-card-detail.uitpas"
        />
        <View style={styles.band}>
          <KsUiContainer>
            <Text style={styles.points} {...tID('uitpas-points-value')}>
              {t('points.value', { points })}
            </Text>
          </KsUiContainer>
        </View>
        <UitPasDetailCarousel
          cards={cards}
          activeSlide={index}
          onSlideChanged={setIndex}
          selectCard={selectCard}
          refBarcode={(position, view) => void barcodeViews.current.set(position, view)}
        />
        {card && (
          <KsUiContainer style={styles.details}>
            {warning && (
              <KsUiAlert
                variant="warning"
                modHideShadow
                title={t(`alert.${warning}.title.value`)}
                subtitle={t(`alert.${warning}.subtitle.value`)}
                wrapperStyle={styles.warning}
              />
            )}
            <UitPasDetailForm card={card} isExpired={warning === 'expired'} />
            {!card.validUntil && !!card.infoUrl && <RegistrationTile url={card.infoUrl} />}
          </KsUiContainer>
        )}
        {/* With large text, a fixed footer would leave no space for the card. */}
        {isTextLarge && notices}
      </KsUiScrollView>
      {!isTextLarge && notices}
      <CardFullScreen
        title={title}
        label={`${t('wallet:digitalWalletCardDetail.carousel.item.barcode.a11yLabel')} ${card?.number}`}
        isVisible={isFullScreen}
        onClose={fullScreen.off}
      >
        {!!card?.number && <UitPasBarcode modLarge number={card.number} />}
      </CardFullScreen>
      <KsUiModalFullScreen
        visible={isEditing}
        onRequestClose={editing.off}
        accessibilityLabel={t('edit.value')}
      >
        <EditUitPas onDismiss={editing.off} />
      </KsUiModalFullScreen>
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colorsRaw['ks-white'] },
  points: {
    ...textStyles.body,
    ...textStyles.fontRegular,
    paddingHorizontal: spacing['ks-spacing-small'],
    paddingBottom: spacing['ks-spacing-normal'],
    color: config.colors.primaryText,
  },
  band: { backgroundColor: colors['ks-accent-color'] },
  details: { padding: spacing['ks-spacing-small'], paddingTop: spacing['ks-spacing-xxsmall'] },
  warning: { marginBottom: spacing['ks-spacing-small'] },
});
