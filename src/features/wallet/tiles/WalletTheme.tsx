import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  carouselStyles,
  KsUiCarousel,
  KsUiContainer,
  KsUiInfoTileEmptyState,
  KsUiLink,
  KsUiLoader,
  KsUiTitle,
} from '@/components';
import { useTranslation } from '@/i18n';
import { Attests, Documents, YourData } from '@/illustrations';
import { useFontSizeMultiplier, useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { spacing, typography } from '@/theme';

import { WalletAlert, Tile } from './Tile';
import type { TileList, WalletTile } from './useWalletThemes';

export const Inset = ({ children }: { children: ReactNode }) => <View style={styles.inset}>{children}</View>;

/** A titled block of the overview. */
export const Section = ({ title, children }: { title: string; children: ReactNode }) => (
  <KsUiContainer style={styles.section}>
    <Inset>
      <KsUiTitle variant="h4">{title}</KsUiTitle>
    </Inset>
    {children}
  </KsUiContainer>
);

type CarouselProps = {
  items: WalletTile[];
  link: { content: string; a11yLabel: string; onPress: () => void };
  testID: string;
};

function WalletCarousel({ items, link, testID }: CarouselProps) {
  const width = carouselStyles.scrollItem.width * Math.min(useFontSizeMultiplier(), 1.6);
  return (
    <KsUiCarousel
      items={items}
      keyExtractor={({ id }) => id}
      itemRenderer={(tile, index) => (
        <View style={[carouselStyles.scrollItem, styles.slot, { width }]}>
          <Tile tile={tile} modStacked {...tID(`carousel-item-${tile.title || index}`, { testID })} />
        </View>
      )}
      link={items.length > 2 ? { ...link, role: 'button' } : undefined}
      testID={testID}
    />
  );
}

const illustrations = { digitalWallet: YourData, certificates: Attests, documents: Documents };
type Variant = keyof typeof illustrations;

function EmptyState({ variant, onPress }: { variant: Variant; onPress: () => void }) {
  const { t } = useTranslation('wallet');
  const Illustration = illustrations[variant];
  const body = t(`overview.${variant}.empty.body`);
  return (
    <KsUiInfoTileEmptyState
      illustration={!useIsTextLarge() && <Illustration />}
      subtitle={
        <>
          {body}{' '}
          <KsUiLink modInline textStyle={styles.link}>
            {t(`overview.${variant}.empty.link.value`)}
          </KsUiLink>
        </>
      }
      accessibilityLabelSubtitle={`${body} ${t(`overview.${variant}.empty.link.a11yLabel`)}`}
      hasNestedLink
      onSubtitlePress={onPress}
    />
  );
}

type Props = { variant: Variant; list: TileList; onPressEmpty: () => void; onPressSeeAll: () => void };

/** The overview's section for cards, certificates or documents. */
export function WalletTheme({ variant, list, onPressEmpty, onPressSeeAll }: Props) {
  const { t } = useTranslation('wallet');
  const { tiles, hasFailed, reload } = list;
  const link = {
    content: t(`overview.${variant}.seeAll.value`),
    a11yLabel: t(`overview.${variant}.seeAll.a11yLabel`),
    onPress: onPressSeeAll,
  };

  function withoutTiles() {
    if (hasFailed) return <WalletAlert title={t('errors.list')} onRetry={reload} />;
    return tiles ? (
      <EmptyState variant={variant} onPress={onPressEmpty} />
    ) : (
      <KsUiLoader message={t('common:general.loading')} />
    );
  }

  return (
    <Section title={t(`overview.${variant}.header.value`)}>
      {tiles?.length ? (
        <WalletCarousel items={tiles} link={link} testID={variant} />
      ) : (
        <Inset>{withoutTiles()}</Inset>
      )}
    </Section>
  );
}

const styles = StyleSheet.create({
  section: { paddingVertical: spacing['ks-spacing-small'] },
  inset: { paddingHorizontal: spacing['ks-spacing-small'] },
  // Space for the edges of a stack of cards.
  slot: { marginBottom: spacing['ks-spacing-xxsmall'] },
  link: { fontSize: typography['ks-sm-font-size'] },
});
