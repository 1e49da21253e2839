/*
 * Offers a second look for the info and empty-state tiles by translating props, without drawing
 * anything itself. `toTile` does this for both info tiles: what it places before the caller's
 * props is a default, what it places after them is fixed.
 */
import type { KsUiBadgeProps } from '@/kit/badge';
import { useExternalHint } from '@/kit/base/externalHint';
import { ksUiTheme, useThemeAwareObject } from '@/kit/context';

import { EmptyStateTile, type EmptyStateTileProps } from './EmptyStateTile';
import { InfoTilePressable, type InfoTileProps } from './InfoTile';
import { Tile, type TileProps } from './Tile';

/**
 * Leaves out the two props that `toTile` fills in, so a caller can't pass a value that would be
 * overwritten.
 */
type TileLook = Omit<TileProps, 'subtitleColor' | 'cardCount'> & {
  /** Shown in a circle after the title. With two or more, a pressable tile is rendered as a stack of cards. */
  stackedCardCount?: number;
};

/**
 * A default only: a badge that sets `border` itself keeps its own value.
 */
const withoutBorder = (badge: KsUiBadgeProps) => ({ border: false, ...badge });

/** Badges without a border, a grey subtitle and the number of cards. */
const toTile = ({ badgeProps, stackedCardCount, ...props }: TileLook): TileProps => ({
  transformExternalIcon: { x: 0 },
  ...props,
  badgeProps: badgeProps && [badgeProps].flat().map(withoutBorder),
  subtitleColor: ksUiTheme.colorsRaw['ks-pale-sky'],
  cardCount: stackedCardCount,
});

/**
 * Read as one element unless the caller turns that off, but `Tile` only replaces its content for
 * screen readers if there is an `accessibilityLabel` too.
 */
export const SecondInfoTile = ({ accessible = true, ...props }: TileLook) => (
  <Tile {...toTile(props)} accessible={accessible} />
);

/**
 * `toTile(props)` has to follow `props`, or the untouched badges would win. The hint comes last
 * because both spreads still carry the caller's own `accessibilityHint`.
 */
export function SecondInfoTilePressable(props: TileLook & InfoTileProps) {
  const { modExternal, accessibilityHint, stackedCardCount } = props;
  const hint = useExternalHint({ icon: modExternal ? 'external' : undefined, accessibilityHint });
  return (
    <InfoTilePressable
      {...props}
      {...toTile(props)}
      stackedCardCount={stackedCardCount}
      accessibilityHint={hint}
    />
  );
}

/**
 * The role can be overridden by the caller; `linkLook` can't, which is why the type omits it.
 */
export function SecondEmptyStateTile(props: Omit<EmptyStateTileProps, 'linkLook'>) {
  const textStyle = useThemeAwareObject(ksUiTheme.textStyles)['body-xsmall'];
  return (
    <EmptyStateTile
      accessibilityRole="button"
      {...props}
      linkLook={{ modTextDecoration: false, textStyle }}
    />
  );
}
