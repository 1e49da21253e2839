import type { ComponentProps } from 'react';

import { KsUiBadge, KsUiIcon, toIconName } from '@/components';
import { colors, colorsRaw, isLight } from '@/theme';

import type { Fraction } from '../api';
import { fractionIcons, fractionLook } from '../fractions';

/** An element, because the badge and the calendar give it its size. */
export const exceptionIcon = <KsUiIcon name="alert-circle-filled" color={colors['ks-error-icon-color']} />;

type Props = Pick<ComponentProps<typeof KsUiBadge>, 'size' | 'testID'> & {
  fraction: Fraction;
  isExceptional?: boolean;
};

export function FractionBadge({ fraction, isExceptional, ...badge }: Props) {
  const { icon, color } = fractionLook(fraction);
  return (
    <KsUiBadge
      {...badge}
      backgroundColor={color}
      iconComponent={
        <KsUiIcon
          name={toIconName(icon, fractionIcons.default.icon)}
          color={colorsRaw[isLight(color) ? 'ks-black' : 'ks-white']}
        />
      }
      notificationIconComponent={isExceptional ? exceptionIcon : undefined}
    />
  );
}
