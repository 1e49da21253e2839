import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { ConnectionAlert } from '@/components/connectionAlert';
import { LoaderBox } from '@/components/loaderBox';
import { useTranslation } from '@/i18n';
import { KsUiContainer } from '@/kit/core';
import { KsUiLink } from '@/kit/second';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { colorsRaw, rem, spacing } from '@/theme';

import { NoMatchesTile, PreferencesHeading } from './carouselParts';

const MAX_CARDS = 10;

type Props<Item> = {
  namespace: 'events' | 'news';
  /** The query for the items that match the preferences. */
  query: { currentData?: { items: Item[] }; isError: boolean; refetch: () => unknown };
  renderCard: (item: Item, index: number) => ReactNode;
  emptyIllustration: ReactNode;
  onPressPreferences: () => void;
  onPressShowAll: (items: Item[]) => void;
};

/** "Voor u": the first items that match the preferences, side by side above a list. */
export function PreferencesCarousel<Item>(props: Props<Item>) {
  const { namespace, query, renderCard, emptyIllustration, onPressPreferences, onPressShowAll } = props;
  const { t } = useTranslation();
  const width = Math.min(rem(22.5) * useFontSizeMultiplier(), rem(27));
  const items = query.currentData?.items;
  const link = { modBold: true, modTextDecoration: false, accessibilityRole: 'button' } as const;

  function content() {
    if (!items && query.isError) return <ConnectionAlert onRetry={query.refetch} />;
    if (!items) return <LoaderBox height={rem(14)} />;
    if (items.length === 0) {
      return (
        <View style={styles.padded}>
          <NoMatchesTile
            namespace={namespace}
            illustration={emptyIllustration}
            onPressEdit={onPressPreferences}
          />
        </View>
      );
    }
    return (
      <>
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.cards}>
          {items.slice(0, MAX_CARDS).map((item, index) => (
            <View key={index} style={{ width }}>
              {renderCard(item, index)}
            </View>
          ))}
        </ScrollView>
        <View style={styles.footer}>
          <KsUiLink {...link} onPress={() => onPressShowAll(items)}>
            {t(`${namespace}:personalPreferences.carousel.showAll.value`)}
          </KsUiLink>
        </View>
      </>
    );
  }

  return (
    <View style={styles.block}>
      <KsUiContainer>
        <PreferencesHeading namespace={namespace}>
          <KsUiLink {...link} icon="edit" modIconBefore onPress={onPressPreferences}>
            {t(`${namespace}:personalPreferences.carousel.edit.value`)}
          </KsUiLink>
        </PreferencesHeading>
        {content()}
      </KsUiContainer>
    </View>
  );
}

const margin = spacing['ks-spacing-small'];

const styles = StyleSheet.create({
  block: {
    marginBottom: margin,
    borderBottomWidth: spacing['ks-spacing-xsmall'],
    borderBottomColor: colorsRaw['ks-athens-gray-blue'],
    backgroundColor: colorsRaw['ks-white'],
  },
  padded: { padding: margin },
  cards: { gap: margin, paddingTop: margin, paddingHorizontal: margin },
  footer: { alignItems: 'flex-end', paddingHorizontal: margin, paddingBottom: margin },
});
