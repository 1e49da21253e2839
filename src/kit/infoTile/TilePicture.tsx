/*
 * Renders the picture of a tile: badges, a named icon or a custom node, chosen by `iconType`. The
 * layout flags only change the margins and alignment of the wrapper; the parent decides whether
 * the texts stand beside or below it.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiBadge, type KsUiBadgeProps } from '@/kit/badge';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

export type TilePictureProps = {
  /** Selects which of the next three props is rendered. */
  iconType?: 'badge' | 'normal' | 'custom' | 'none';
  /** One badge, or several that overlap. */
  badgeProps?: KsUiBadgeProps | KsUiBadgeProps[];
  iconName?: IconName;
  /**
   * Rendered as it is, so it brings its own size and colour. `Tile` passes its loader through
   * here.
   */
  icon?: ReactNode;
  /**
   * Affects only the 'normal' icon here; badges and custom nodes keep their own colours.
   */
  status?: 'default' | 'warning';
  modCentered?: boolean;
  /** The picture above the texts. */
  modStacked?: boolean;
  /** Picture and texts on one line. */
  modHorizontal?: boolean;
  testID?: string;
};

export function TilePicture(props: TilePictureProps) {
  const { iconType = 'badge', badgeProps, iconName, icon, status, testID } = props;
  // Reserves the same height for small and large pictures, growing with the text: 27.5 at a
  // multiplier of 1, 55 at 2.
  const minHeight = 27.5 * useFontSizeMultiplier();
  const actionColor = useKsUiContext().themeAwareColors['ks-action-color'];
  // Without a picture there is no wrapper either, so its margin doesn't indent the texts. The
  // check passes if any source is given, not just the selected one, so `iconType` has to match the
  // prop that is set: `iconName` needs 'normal', because the default is 'badge'.
  if (iconType === 'none' || !(badgeProps || iconName || icon)) return null;
  return (
    <View
      style={[
        styles.picture,
        { minHeight },
        props.modCentered && styles.centered,
        props.modStacked && styles.stacked,
        props.modHorizontal && styles.horizontal,
      ]}
    >
      {iconType === 'badge' &&
        [badgeProps ?? []].flat().map((badge, index) => (
          <View key={index} style={index > 0 && styles.overlapping}>
            <KsUiBadge {...badge} {...tID('info-tile', { testID })} />
          </View>
        ))}
      {iconType === 'normal' && iconName && (
        <KsUiIcon
          name={iconName}
          size={24}
          color={status === 'warning' ? ksUiTheme.colorsRaw['ks-persimmon'] : actionColor}
          {...tID('info-tile.icon', { testID })}
        />
      )}
      {iconType === 'custom' && icon}
    </View>
  );
}

/**
 * Each badge after the first moves 14 to the left, so three badges take up 28 less than they would
 * side by side.
 */
const styles = StyleSheet.create({
  picture: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', marginRight: 12 },
  centered: { alignSelf: 'center', marginRight: 0, marginBottom: 7 },
  stacked: { marginBottom: 7 },
  horizontal: { alignSelf: 'center', marginHorizontal: 5 },
  overlapping: { marginLeft: -14 },
});
