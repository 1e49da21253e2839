import type { ComponentProps, ReactNode } from 'react';

import type { IconName, KsUiBadge } from '@/components';
import { translate } from '@/i18n';
import { DeBib } from '@/illustrations';
import { UitPasSmall } from '@/illustrations/logos';
import type { CardType } from '@/shared/records/wallet';

/** Props of an info tile. */
export type TileIcon = {
  iconType?: 'badge' | 'custom';
  badgeProps?: ComponentProps<typeof KsUiBadge>;
  icon?: ReactNode;
};

export const badge = (icon: IconName): TileIcon => ({
  iconType: 'badge',
  badgeProps: { icon, size: 'small', border: true },
});

export const CARD_TYPE_ICON_BADGE: Record<CardType, TileIcon> = {
  library: { iconType: 'custom', icon: <DeBib /> },
  recycleParc: badge('sign-recycle'),
  idCard: badge('id'),
  uitpas: { iconType: 'custom', icon: <UitPasSmall isDark /> },
  other: badge('credit-card'),
};

export const cardTypes = Object.keys(CARD_TYPE_ICON_BADGE) as CardType[];

export const isCardType = (type?: string): type is CardType => cardTypes.includes(type as CardType);

/** The name that the editor offers for a new card. */
export function cardTypeName(type?: string, firstName?: string) {
  if (!isCardType(type) || type === 'other') return '';
  return [
    translate(`wallet:addModal.addDigitalWallet.options.${type}`),
    type === 'recycleParc' && translate('wallet:addModal.addDigitalWallet.card'),
    firstName && `${translate('general.from')} ${firstName}`,
  ]
    .filter(Boolean)
    .join(' ');
}
