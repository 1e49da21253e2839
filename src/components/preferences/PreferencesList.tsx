import type { ReactNode } from 'react';

import { useTranslation } from '@/i18n';
import { KsUiContainer } from '@/kit/core';
import { KsUiCollapsibleHeaderList, KsUiHeader } from '@/kit/second';
import { spacing } from '@/theme';

type Props<Item> = {
  namespace: 'events' | 'news';
  items?: Item[];
  renderRow: (item: Item, index: number) => ReactNode;
  testID?: string;
};

/** The page behind "Toon alle" of a `PreferencesCarousel`. It makes no request of its own. */
export function PreferencesList<Item>({ namespace, items, renderRow, testID }: Props<Item>) {
  const title = useTranslation().t(`${namespace}:personalPreferences.carousel.title.value`);
  return (
    <KsUiCollapsibleHeaderList
      // A tenant message can open the route, with strings for params.
      data={Array.isArray(items) ? items : []}
      headerTitle={title}
      headerComponent={
        <KsUiHeader title={title} titleVariant="h1" modColorConfig modBackButton testID={testID} />
      }
      renderItem={({ item, index }) => (
        <KsUiContainer style={{ paddingHorizontal: spacing['ks-spacing-small'] }}>
          {renderRow(item, index)}
        </KsUiContainer>
      )}
    />
  );
}
