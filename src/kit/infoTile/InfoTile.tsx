import type { Role } from 'react-native';
import { StyleSheet, View } from 'react-native';

import { warnWithoutHint } from '@/kit/base/externalHint';
import { useFieldError } from '@/kit/base/fieldError';
import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { tID } from '@/shared/testId';

import { Tile, type TileProps } from './Tile';

export type InfoTileProps = TileProps & {
  onPress?: PressableProps['onPress'];
  accessibilityHint?: string;
  accessibilityRole?: Role;
};

/** An overview card. With `onPress` the whole card is one button. */
export const InfoTile = (props: InfoTileProps) =>
  props.onPress ? <InfoTilePressable {...props} /> : <Tile {...props} />;

type PressableTileProps = InfoTileProps & {
  /** With two or more, the tile is rendered as a stack of cards. */
  stackedCardCount?: number;
};

export function InfoTilePressable({
  onPress,
  accessibilityLabel,
  accessibilityHint,
  accessibilityRole = 'button',
  stackedCardCount = 0,
  ...tile
}: PressableTileProps) {
  const fieldError = useFieldError();
  const isPile = stackedCardCount > 1;
  const plainTitle = typeof tile.title === 'string' ? tile.title : undefined;
  if (tile.modExternal) warnWithoutHint({ icon: 'external', accessibilityHint });
  return (
    <Pressable
      role={accessibilityRole}
      // The visible title contains soft hyphens, which screen readers mispronounce.
      aria-label={accessibilityLabel ?? plainTitle}
      hint={accessibilityHint}
      onPress={onPress}
      {...fieldError}
      style={({ pressed }) => [styles.pressable, pressed && styles.pressed, isPile && { paddingBottom: 1 }]}
      {...tID('info-tile.pressable', tile)}
    >
      <View aria-hidden style={styles.pressable}>
        {isPile && <CardsBelow />}
        <Tile {...tile} pressable accessible={false} />
      </View>
    </Pressable>
  );
}

function CardsBelow() {
  const colors = useKsUiContext().themeAwareColors;
  const look = { borderColor: colors['ks-border-color'], backgroundColor: colors['ks-alt-bg'] };
  return (
    <>
      <View style={[styles.card, styles.lowestCard, look]} />
      <View style={[styles.card, styles.middleCard, look]} />
    </>
  );
}

const { spacing } = ksUiTheme;

const styles = StyleSheet.create({
  pressable: { flexGrow: 1 },
  pressed: { transform: [{ scale: 0.993 }] },
  card: { position: 'absolute', height: 10, borderWidth: 1 },
  lowestCard: {
    right: spacing['ks-spacing-xsmall'],
    bottom: -6,
    left: spacing['ks-spacing-xsmall'],
  },
  middleCard: {
    right: spacing['ks-spacing-xxsmall'],
    bottom: -3,
    left: spacing['ks-spacing-xxsmall'],
  },
});
