import { View } from 'react-native';

import { useTranslation } from '@/i18n';
import { Divider } from '@/kit/divider/Divider';
import type { IconName } from '@/kit/icon';
import { titleToKey } from '@/shared/lists';
import { tID } from '@/shared/testId';

import { MenuListItem, type MenuListItemProps } from './MenuListItem';

export type MenuListProps = {
  menuItems?: (MenuListItemProps & { title: string })[];
  /** For rows without an icon of their own. */
  fallbackIcon?: IconName;
  /** Shows skeleton rows. */
  loading?: boolean;
  skeletonItemsCount?: number;
  testID?: string;
};

/** Pressable rows with dividers. */
export function MenuList(props: MenuListProps) {
  const { menuItems = [], fallbackIcon, loading, skeletonItemsCount = 4, testID } = props;
  return (
    <View {...tID('menu-list', { testID })}>
      {loading ? (
        <SkeletonRows count={skeletonItemsCount} />
      ) : (
        <View role="list">
          {menuItems.map((item, index) => (
            <View key={index} role="listitem" {...tID(`menu-list.${titleToKey(item.title)}`, { testID })}>
              {index > 0 && <Divider />}
              <MenuListItem fallbackIcon={fallbackIcon} {...item} />
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/** Varying widths that are stable across renders. */
const getWidth = (row: number) => `${50 + ((row * 17 + 13) % 31)}%` as const;

function SkeletonRows({ count }: { count: number }) {
  const { t } = useTranslation();
  return (
    <View accessible role="progressbar" aria-busy aria-label={t('general.loading')}>
      {Array.from({ length: count }, (_, row) => (
        <View key={row} aria-hidden>
          {row > 0 && <Divider />}
          <MenuListItem showSkeleton skeletonWidth={getWidth(row)} />
        </View>
      ))}
    </View>
  );
}
