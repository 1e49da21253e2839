/*
 * Draws a tile as an outer view that holds an optional shadow, a bordered box and an optional
 * corner dot. Inside the box come the picture, a container with the title, labels, subtitle and
 * custom content, and an optional icon at the end. `Tile` hands its whole props object to
 * `TilePicture` and `TileTitle` and overrides only what it works out itself: the stacked layout
 * and the loader. It keeps no state, so the layout follows from the props, the theme and the font
 * size multiplier at each render.
 */
import type { ReactNode } from 'react';
import { type ColorValue, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { circle } from '@/kit/base/circle';
import { OffsetShadow } from '@/kit/base/OffsetShadow';
import { Spoken } from '@/kit/base/Spoken';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { Loader } from '@/kit/loader/Loader';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

import { TilePicture, type TilePictureProps } from './TilePicture';
import { TileTitle, type TileTitleProps, titleSizes } from './TileTitle';

/**
 * Colours from `colorsRaw` are read once on load, so the white box and the warning border don't
 * follow the theme. The colours that do come from the context hook at each render.
 */
const { colorsRaw, spacing, textStyles } = ksUiTheme;

/**
 * The picture's and the title's types both have `status`, `modCentered` and `testID`, so one value
 * steers both parts. Such a key needs matching types in the two files.
 */
export type TileProps = TilePictureProps &
  TileTitleProps & {
    /** Rendered below the title. */
    labels?: ReactNode;
    subtitle?: string;
    /** Shrinks the subtitle to fit a tile of fixed height. Default: true. Not supported in browsers. */
    adjustSubtitleFontSizeToFit?: boolean;
    subtitleColor?: ColorValue;
    /** Custom content below the texts. */
    subSection?: ReactNode;
    /** Rendered at the end of the tile. */
    iconAfter?: IconName;
    variant?: 'small' | 'large' | 'xlarge';
    modAlt?: boolean;
    /**
     * A strip of height 5 across the top of the box. The extra top padding keeps the content clear
     * of it.
     */
    modHighlight?: boolean;
    modNaked?: boolean;
    modShadow?: boolean;
    /** Shows a "new" dot in the corner. */
    modShowIndicator?: boolean;
    /**
     * The loader takes the place of the picture; the texts stay visible.
     */
    modLoading?: boolean;
    /**
     * Goes to the inner box as its last style, so it can override the padding and colours of the
     * variant and the modifiers.
     */
    style?: StyleProp<ViewStyle>;
    /** A screen reader reads the tile's label instead of its content. */
    accessible?: boolean;
    accessibilityLabel?: string;
  };

/** The base of all info tiles: a picture, a title and further content. */
export function Tile(props: TileProps) {
  // These defaults hold only here, because the child components get the raw `props`. `TileTitle`
  // repeats the 'xsmall' default; if the two differed, a horizontal subtitle would no longer match
  // the size of its title.
  const { variant = 'small', titleSize = 'xsmall', status = 'default', subtitle, testID } = props;
  const { modCentered, modHorizontal } = props;
  const multiplier = useFontSizeMultiplier();
  // With large text, long words don't fit beside the picture.
  const isTextLarge = multiplier >= 2 && !modCentered && !modHorizontal;
  // At a multiplier of 2 a plain tile moves its picture above the texts; at 1.9 it still sits
  // beside them. `TilePicture` gets this value after the spread props, as it would otherwise
  // follow the caller's value.
  const modStacked = props.modStacked || isTextLarge;
  const colors = useKsUiContext().themeAwareColors;
  const text = useThemeAwareObject(textStyles);
  // Both props are needed. With a label, `Spoken` carries it and the box is hidden, so that the
  // content isn't read as well. With `accessible` alone the box stays readable.
  const spokenLabel = props.accessible && props.accessibilityLabel;
  // On the same key the later style wins: a warning colours the background even with `modAlt` or
  // `modNaked`, and the `paddingVertical` of xlarge replaces that of `centered`. A more specific
  // key wins wherever it stands, so the `paddingTop` of `modHighlight` survives the variant's
  // `padding`. The loader's props follow the spread, so they replace any picture, even with
  // `iconType` 'none'.
  return (
    <View style={styles.tile} {...tID('info-tile', { testID })}>
      {spokenLabel && <Spoken>{spokenLabel}</Spoken>}
      {props.modShadow && <OffsetShadow />}
      <View
        aria-hidden={!!spokenLabel}
        style={[
          styles.box,
          { borderColor: colors['ks-border-color'] },
          props.modAlt && { backgroundColor: colors['ks-alt-bg'] },
          modCentered && styles.centered,
          props.modHighlight && { paddingTop: spacing['ks-spacing-small'] },
          props.modNaked && styles.naked,
          status === 'warning' && styles.warning,
          modStacked && styles.stacked,
          styles[variant],
          props.style,
        ]}
      >
        {props.modHighlight && (
          <View style={[styles.strip, { backgroundColor: colors['ks-accent-color'] }]} />
        )}
        <TilePicture
          {...props}
          modStacked={modStacked}
          {...(props.modLoading && { iconType: 'custom', icon: <Loader modInline={modHorizontal} /> })}
        />
        <View
          style={[
            modHorizontal ? styles.line : modStacked ? styles.below : !modCentered && styles.column,
            props.modShowIndicator && { paddingRight: 12 * multiplier },
            props.pressable && variant === 'large' && styles.roomy,
          ]}
        >
          <TileTitle {...props} />
          {props.labels}
          {subtitle && (
            <Text
              adjustsFontSizeToFit={props.adjustSubtitleFontSizeToFit ?? true}
              style={[
                text['body-xsmall'],
                styles.subtitle,
                modHorizontal && [titleSizes[titleSize], styles.besideTitle],
                modCentered && text.textCenter,
                props.subtitleColor != null && { color: props.subtitleColor },
              ]}
              {...tID('info-tile.subtitle', { testID })}
            >
              {subtitle}
            </Text>
          )}
          {props.subSection}
        </View>
        {props.iconAfter && (
          <KsUiIcon
            name={props.iconAfter}
            size={16}
            color={props.modActionColor ? colors['ks-action-color'] : undefined}
          />
        )}
      </View>
      {props.modShowIndicator && <Indicator inset={variant === 'large' ? 15 : 10} testID={testID} />}
    </View>
  );
}

/**
 * Placed from the tile's corner, outside the box, so the box's border and padding don't move it.
 * At a multiplier of 1.5 its size is 12, while `Tile` reserves 18 to the right of the texts.
 */
function Indicator({ inset, testID }: { inset: number; testID?: string }) {
  const backgroundColor = useKsUiContext().themeAwareColors['ks-action-color'];
  return (
    <View
      style={[
        styles.indicator,
        circle(8 * useFontSizeMultiplier()),
        { top: inset, right: inset, backgroundColor },
      ]}
      {...tID('info-tile.indicator', { testID })}
    />
  );
}

/**
 * `column` takes the width left beside the picture, which pushes the end icon to the edge.
 * `stacked` aligns its children to the start, so `below` is as wide as its content and needs
 * `maxWidth` to stay inside the box.
 */
const styles = StyleSheet.create({
  tile: { flexGrow: 1 },
  box: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    backgroundColor: colorsRaw['ks-white'],
  },
  centered: {
    flexDirection: 'column',
    justifyContent: 'center',
    paddingVertical: spacing['ks-spacing-small'],
  },
  naked: { borderWidth: 0, backgroundColor: 'transparent' },
  warning: { borderColor: colorsRaw['ks-orange-peel'], backgroundColor: '#FFF9E8' },
  stacked: { flexDirection: 'column', alignItems: 'flex-start' },
  small: { padding: spacing['ks-spacing-xsmall'] },
  large: { padding: spacing['ks-spacing-small'] },
  xlarge: { paddingHorizontal: spacing['ks-spacing-normal'], paddingVertical: 23.5 },
  strip: { position: 'absolute', top: 0, right: 0, left: 0, height: 5 },
  column: { flex: 1 },
  // Lets the custom content align to the bottom of the tile.
  below: { flexGrow: 1, maxWidth: '100%' },
  roomy: { rowGap: 3 },
  line: { flexShrink: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  subtitle: { lineHeight: 20 },
  besideTitle: { marginLeft: 2 },
  indicator: { position: 'absolute' },
});
