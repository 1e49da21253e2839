import type { ComponentProps, ReactNode } from 'react';

import { PagedList } from '@/components/pagedList';
import { useTranslation } from '@/i18n';
import { KsUiContainer } from '@/kit/core';
import { spacing } from '@/theme';

import { PreferencesTeaser } from './PreferencesTeaser';

const LARGE_CARD_EVERY = 5;

type Props<Item> = Omit<ComponentProps<typeof PagedList<Item>>, 'renderItem' | 'getItemType'> & {
  namespace: 'events' | 'news';
  hasPreferences: boolean;
  /** Without it, the list shows no invitation. */
  onPressInvitation?: () => void;
  renderTeaser: (item: Item, size: 'large' | 'default', index: number) => ReactNode;
};

/** A paged list of teasers. Until preferences are set, every fifth is large and an invitation follows the first. */
export function TeaserList<Item>(props: Props<Item>) {
  const { namespace, hasPreferences, onPressInvitation, renderTeaser, ...list } = props;
  const { t } = useTranslation();
  const sizeAt = (index: number) => (!hasPreferences && index % LARGE_CARD_EVERY === 0 ? 'large' : 'default');
  return (
    <PagedList
      hasPullToRefresh
      {...list}
      getItemType={(_, index) => sizeAt(index)}
      renderItem={({ item, index }) => (
        <KsUiContainer style={{ paddingHorizontal: spacing['ks-spacing-small'] }}>
          {index === 1 && !hasPreferences && onPressInvitation && (
            <PreferencesTeaser
              title={t(`${namespace}:personalPreferences.teaser.title.value`)}
              bodyText={t(`${namespace}:personalPreferences.teaser.body.value`)}
              bodyLink={{
                title: t(`${namespace}:personalPreferences.teaser.link.value`),
                accessibilityRole: 'button',
                onPress: onPressInvitation,
              }}
            />
          )}
          {renderTeaser(item, sizeAt(index), index)}
        </KsUiContainer>
      )}
    />
  );
}
