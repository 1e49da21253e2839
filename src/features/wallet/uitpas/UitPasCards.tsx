import type { Ref } from 'react';
import { StyleSheet, type ViewInstance } from 'react-native';

import { useTranslation } from '@/i18n';
import { UitPasSmall } from '@/illustrations/logos';
import { Text } from '@/platform/text';
import { DateFormats, formatDateFull } from '@/shared/dates';
import type { UitPasCard } from '@/shared/records/wallet';
import { colorsRaw, rem, textStyles } from '@/theme';

import { BarcodeCard } from '../components/BarcodeCard';
import { CardSlides } from '../components/CardSlides';
import { LabelItem } from '../components/LabelItem';
import { cardNumberFormatUitPas, isBlocked } from './passCards';
import { useUitpas } from './useUitpas';

type BarcodeProps = {
  number: string;
  isBlocked?: boolean;
  modLarge?: boolean;
  ref?: Ref<ViewInstance>;
  testID?: string;
};

export const UitPasBarcode = ({ number, ...props }: BarcodeProps) => (
  <BarcodeCard
    {...props}
    barcode={number}
    hideBarcodeNumbers
    preBarcodeContent={<UitPasSmall isDark style={styles.logo} />}
    postBarcodeContent={
      <Text maxFontSizeMultiplier={1} style={[styles.number, props.isBlocked && styles.blocked]}>
        {cardNumberFormatUitPas(number) ?? number}
      </Text>
    }
  />
);

type CarouselProps = {
  cards: UitPasCard[];
  activeSlide: number;
  onSlideChanged: (index: number) => void;
  selectCard?: (index: number) => void;
  /** One card in view at a time, without the band of the page's header. */
  centerSingleCard?: boolean;
  /** Receives the view of each barcode, for capturing it. */
  refBarcode?: (index: number, view: ViewInstance | null) => void;
};

export function UitPasDetailCarousel({
  cards,
  activeSlide,
  onSlideChanged,
  selectCard,
  centerSingleCard,
  refBarcode,
}: CarouselProps) {
  const { t } = useTranslation('wallet');
  const slides = cards.map((card, index) => ({
    label: `${t('digitalWalletCardDetail.carousel.item.barcode.a11yLabel')} ${card.number}`,
    content: !!card.number && (
      <UitPasBarcode
        number={card.number}
        isBlocked={cards.length > 1 && isBlocked(card)}
        ref={(view) => refBarcode?.(index, view)}
        testID={cards.length === 1 ? 'wallet-digital-wallet-card-detail' : undefined}
      />
    ),
  }));
  return (
    <CardSlides
      slides={slides}
      slideWidth={centerSingleCard ? 1 : 0.9}
      hasBand={!centerSingleCard}
      index={activeSlide}
      onIndexChange={onSlideChanged}
      onPress={selectCard}
    />
  );
}

export function UitPasDetailForm({ card, isExpired }: { card: UitPasCard; isExpired?: boolean }) {
  const { t } = useTranslation('uitpas');
  const { cardHolder } = useUitpas();
  const row = (name: 'cardHolder' | 'region' | 'validUntil') => ({
    titleValue: t(`form.title.${name}.value`),
    titleA11yLabel: t(`form.title.${name}.a11yLabel`),
    testID: name,
  });
  const pill = { title: t('form.pill.expired.value'), accessibilityLabel: t('form.pill.expired.a11yLabel') };
  return (
    <>
      <LabelItem {...row('cardHolder')} contentValue={cardHolder} />
      <LabelItem {...row('region')} contentValue={card.region ?? ''} />
      {!!card.validUntil && (
        <LabelItem
          {...row('validUntil')}
          contentValue={formatDateFull(card.validUntil, DateFormats.FULL_DATE_DOTS)}
          contentPill={isExpired ? pill : undefined}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  logo: { flexShrink: 0, alignSelf: 'center', marginBottom: rem(2.5) },
  number: {
    ...textStyles.fontMedium,
    marginTop: rem(1),
    fontSize: rem(2),
    color: colorsRaw['ks-mine-shaft'],
    textAlign: 'center',
  },
  blocked: { color: colorsRaw['ks-pale-sky'] },
});
