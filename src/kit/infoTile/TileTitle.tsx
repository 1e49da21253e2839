/*
 * Renders the title of a tile in one of two ways. A string title of a warning goes into a `Mark`;
 * any other title becomes hyphenated text, optionally followed by an external-link icon and a
 * circle with a number. The icon and the circle are children of the text, so they flow along after
 * its last word.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SpokenText } from '@/kit/base/SpokenText';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { TextIcon } from '@/kit/icon';
import { Mark } from '@/kit/mark/Mark';
import { Text } from '@/platform/text';
import { hyphen } from '@/platform/text/hyphen';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

const { textStyles, typography } = ksUiTheme;

export type TileTitleProps = {
  title?: ReactNode;
  titleSize?: keyof typeof titleSizes;
  /**
   * The limit at normal text size, 3 by default. It grows with the font so that large text isn't
   * cut off sooner: 3 lines at a multiplier of 1.5 give 4.5, rounded to 5.
   */
  numberOfLines?: number;
  status?: 'default' | 'warning';
  /** Highlights the title of a warning. Default: true. */
  modMarkTitle?: boolean;
  /** The number of stacked cards, shown in a circle after the title. */
  cardCount?: number;
  modCentered?: boolean;
  /** Shows the external-link icon. */
  modExternal?: boolean;
  /** Offsets the external-link icon: `x` points to the right, `y` times its size down. */
  transformExternalIcon?: { x?: number; y?: number };
  modActionColor?: boolean;
  /**
   * Doesn't make the title itself react to presses; it only leaves out the separate spoken label.
   */
  pressable?: boolean;
  testID?: string;
};

/**
 * `xsmall` is empty because the 'body-xsmall' text style already applies. `Tile` uses the same
 * table for a subtitle on the title's line.
 */
export const titleSizes = {
  xsmall: {},
  small: { fontSize: typography['ks-base-font-size'], lineHeight: 19 },
  medium: { fontSize: typography['ks-large-font-size'], lineHeight: 22 },
};

export function TileTitle(props: TileTitleProps) {
  const { title, titleSize = 'xsmall', numberOfLines = 3, status, modMarkTitle = true, cardCount } = props;
  const text = useThemeAwareObject(textStyles);
  const actionColor = useKsUiContext().themeAwareColors['ks-action-color'];
  const multiplier = useFontSizeMultiplier();
  const testId = tID('info-tile.title', props);
  // Returns early, so the size, line limit, icon and card count below don't apply to a marked
  // title. Hooks must stay above this point, since `status` can change between renders and React
  // needs the same hooks each time.
  if (status === 'warning' && modMarkTitle && typeof title === 'string') {
    return (
      <Mark variant="warning" accessibilityLabel={title} {...testId}>
        {title}
      </Mark>
    );
  }
  // `??` keeps an explicit `x` of 0, which cancels the offset of 6 that a centred title gets by
  // default.
  const { x, y } = props.transformExternalIcon ?? {};
  const iconOffset = [
    { left: x ?? (props.modCentered ? 6 : 0) },
    y !== undefined && { top: y * typography['ks-sm-font-size'] },
  ];
  // Compared with the original below: only a title that hyphenation has changed needs the plain
  // text as a spoken label.
  const hyphenatedTitle = hyphen(title);
  // The count uses a conditional with `null` rather than `&&`, because a `cardCount` of 0 would
  // otherwise appear as the text "0".
  return (
    <SpokenText
      // Screen readers mispronounce soft hyphens. In a pressable tile they read only the tile's label.
      label={!props.pressable && hyphenatedTitle !== title ? String(title) : undefined}
      android_hyphenationFrequency="full"
      numberOfLines={Math.round(numberOfLines * multiplier)}
      style={[
        text['body-xsmall'],
        text.fontMedium,
        titleSizes[titleSize],
        props.modCentered && text.textCenter,
        props.modActionColor && { color: actionColor },
      ]}
      {...testId}
    >
      {hyphenatedTitle}
      {props.modExternal && <TextIcon name="external" style={[styles.external, iconOffset]} />}
      {cardCount ? <Count>{cardCount}</Count> : null}
    </SpokenText>
  );
}

/**
 * The height is fixed and the width is only a minimum, so a single digit sits in a circle and a
 * longer number widens it into a pill. At a multiplier of 2 the side is 30 and the radius 15.
 */
function Count({ children }: { children: number }) {
  const text = useThemeAwareObject(textStyles);
  const colors = useKsUiContext().themeAwareColors;
  const side = 15 * useFontSizeMultiplier();
  return (
    <View
      style={[
        styles.count,
        {
          minWidth: side,
          height: side,
          borderRadius: side / 2,
          backgroundColor: colors['ks-action-color'],
        },
      ]}
    >
      <Text style={[text['body-xxsmall'], text.fontBold, { color: colors['ks-action-text-color'] }]}>
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  external: { marginLeft: 4 },
  count: { alignItems: 'center', justifyContent: 'center', marginBottom: -2, marginLeft: 5 },
});
