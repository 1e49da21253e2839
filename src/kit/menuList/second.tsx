import { useExternalHint } from '@/kit/base/externalHint';
import type { IconName } from '@/kit/icon';
import { titleToKey } from '@/shared/lists';
import { tID } from '@/shared/testId';

import { MenuList, type MenuListProps } from './MenuList';
import { MenuListItem, type MenuListItemProps } from './MenuListItem';

type ItemProps = Omit<MenuListItemProps, 'subtitle' | 'chevronIcon'> & {
  subTitle?: string;
  arrowIcon?: IconName | false;
};

const look = { indent: 0, subtitleIdPart: 'menu-item.subTitle' };

/** Has no left inset. An external row shows its icon directly after the title and keeps its chevron. */
export function SecondMenuListItem({ subTitle, arrowIcon, external, ...props }: ItemProps) {
  const hint = useExternalHint({ icon: external ? 'external' : props.icon });
  return (
    <MenuListItem
      {...props}
      subtitle={subTitle}
      chevronIcon={arrowIcon}
      titleIcon={external ? 'external' : undefined}
      accessibilityHint={hint}
      {...look}
    />
  );
}

type Entry = Pick<MenuListItemProps, 'onPress' | 'icon'> & {
  label: string;
  subTitle?: string;
  a11yLabel?: string;
};

export function SecondMenuList({
  menuItems = [],
  ...props
}: Omit<MenuListProps, 'menuItems'> & { menuItems?: Entry[] }) {
  const toRow = ({ label, subTitle, a11yLabel = label, ...entry }: Entry) => ({
    ...entry,
    title: label,
    subtitle: subTitle,
    accessibilityLabel: a11yLabel,
    ...look,
    ...tID(`menu-list.${titleToKey(label)}`, props),
  });
  return <MenuList {...props} menuItems={menuItems.map(toRow)} />;
}
