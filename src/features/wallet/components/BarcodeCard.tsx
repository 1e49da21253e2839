import type { ReactNode, Ref } from 'react';
import { StyleSheet, View, type ViewInstance } from 'react-native';

import { BwipjsRenderer, KsUiImage } from '@/components';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { boxShadow, colorsRaw, rem, spacing, titles } from '@/theme';

import { isEidDataMatrix } from '../identityCard';

export const CARD_RATIO = 11 / 7;

type Props = {
  barcode?: string;
  formatBarcode?: string;
  cardType?: string;
  modLarge?: boolean;
  hideBarcodeNumbers?: boolean;
  isBlocked?: boolean;
  preBarcodeContent?: ReactNode;
  postBarcodeContent?: ReactNode;
  /** For capturing the card as an image. */
  ref?: Ref<ViewInstance>;
  testID?: string;
};

/** A card with a barcode and its number. If the barcode can't be rendered, only the number shows. */
export function BarcodeCard({ ref, barcode, formatBarcode, modLarge, testID, ...props }: Props) {
  const hasNumber = !!barcode && !props.hideBarcodeNumbers && !isEidDataMatrix(props.cardType, formatBarcode);
  return (
    <View
      ref={ref}
      collapsable={false}
      style={[barcodeCardStyles.shape, barcodeCardStyles.card, props.isBlocked && barcodeCardStyles.blocked]}
      {...tID('barcode', { testID })}
    >
      <View style={barcodeCardStyles.cardContainer}>
        {props.preBarcodeContent}
        <BwipjsRenderer
          text={barcode || '----------'}
          bcid={formatBarcode || 'code128'}
          modLarge={modLarge}
        />
        {hasNumber && (
          <Text
            maxFontSizeMultiplier={1}
            numberOfLines={2}
            style={[titles[modLarge ? 1 : 3], barcodeCardStyles.number]}
          >
            {barcode}
          </Text>
        )}
        {props.postBarcodeContent}
      </View>
    </View>
  );
}

/** A photo in the shape of a card. Full screen it is shown whole, so that no edge of a barcode on it is cut off. */
export const PhotoCard = ({ path, modLarge }: { path: string; modLarge?: boolean }) => (
  <View style={barcodeCardStyles.shape}>
    <KsUiImage source={path} contentFit={modLarge ? 'contain' : 'cover'} style={barcodeCardStyles.photo} />
  </View>
);

const borderRadius = rem(1.5);

const barcodeCardStyles = StyleSheet.create({
  shape: {
    ...boxShadow['ks-base-box-shadow-small'],
    width: '100%',
    aspectRatio: CARD_RATIO,
    borderRadius,
    backgroundColor: colorsRaw['ks-white'],
  },
  card: { borderWidth: rem(0.1), borderColor: colorsRaw['ks-mischka'] },
  blocked: { backgroundColor: colorsRaw['ks-mischka'] },
  // Absolutely positioned, so that the barcode shrinks and the card keeps its aspect ratio.
  cardContainer: { position: 'absolute', inset: spacing['ks-spacing-normal'], justifyContent: 'center' },
  number: {
    flexShrink: 0,
    marginTop: spacing['ks-spacing-xxsmall'],
    marginBottom: 0,
    color: colorsRaw['ks-mine-shaft'],
    textAlign: 'center',
  },
  photo: { position: 'absolute', inset: 0, borderRadius, overflow: 'hidden' },
});
