/*
 * Draws an icon in a bordered box that fits against one side of a field. The same frame style
 * serves a plain view and a button; `modPressable` picks between them. The box sets no height, so
 * it relies on its parent, usually a row that stretches it to the height of the field.
 */
import { StyleSheet, View } from 'react-native';

import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { tID } from '@/shared/testId';

import { type Joined, joinedCorners } from './corners';

const { colorsRaw, form } = ksUiTheme;

export type InputAddonProps = Joined & {
  icon?: IconName;
  iconSize?: number;
  /** Makes the addon a button. */
  modPressable?: boolean;
  /**
   * Has an effect only with `modPressable`, like `accessibilityLabel` and `modAlt`; the plain box
   * ignores all three.
   */
  onPress?: PressableProps['onPress'];
  accessibilityLabel?: string;
  /** Gives the button a tinted background. */
  modAlt?: boolean;
  /**
   * Changes only the horizontal padding, from 6 to 12. The icon's size is set separately through
   * `iconSize`.
   */
  size?: 'normal' | 'large';
  testID?: string;
};

/** An icon box attached to a field. */
export function InputAddon({
  icon,
  iconSize = 18,
  modPressable,
  modAlt,
  size,
  testID,
  ...props
}: InputAddonProps) {
  const colors = useKsUiContext().themeAwareColors;
  // With `modBorderLeftRadius` the field is on the right: the box gets rounded corners, loses its
  // right border, and `joinedCorners` squares the right pair again. With neither flag it keeps all
  // four borders and square corners.
  const frame = [
    styles.box,
    { borderColor: colors['ks-input-border-color'] },
    size === 'large' && styles.large,
    props.modBorderLeftRadius && styles.joinsRight,
    props.modBorderRightRadius && styles.joinsLeft,
    joinedCorners(props),
  ];

  if (!modPressable) {
    return (
      <View style={frame} {...tID('input-addon', { testID })}>
        <KsUiIcon name={icon} size={iconSize} {...tID('input-addon.icon', { testID })} />
      </View>
    );
  }
  // The pressed colours come after the tint of `modAlt`, so a press stays visible on a tinted
  // button.
  return (
    <Pressable
      role="button"
      aria-label={props.accessibilityLabel}
      onPress={props.onPress}
      style={({ pressed }) => [
        frame,
        modAlt && { backgroundColor: colors['ks-action-color-10'] },
        pressed && {
          borderColor: colors['ks-input-focus-outline-color'],
          backgroundColor: colors['ks-input-hover-background-color'],
        },
      ]}
      {...tID('input-addon-pressable', { testID })}
    >
      <KsUiIcon
        name={icon}
        size={iconSize}
        color={colors['ks-action-color']}
        {...tID('input-addon-pressable.icon', { testID })}
      />
    </Pressable>
  );
}

/**
 * Spread into both joined styles only, so a box that stands alone isn't rounded.
 */
const round = { borderRadius: form['ks-form-border-radius'] };
const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 6,
    borderWidth: 1,
    backgroundColor: colorsRaw['ks-white'],
  },
  large: { paddingHorizontal: 12 },
  joinsLeft: { ...round, borderLeftWidth: 0 },
  joinsRight: { ...round, borderRightWidth: 0 },
});
