// eslint-disable-next-line no-restricted-imports -- an icon has its own way to follow the text setting
import { type ColorValue, StyleSheet, Text, type TextProps, View } from 'react-native';

import { useKsUiContext } from '@/kit/context';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';

import { findGlyph, type IconName } from './glyphs';

const DEFAULT_SIZE = 12;

export type KsUiIconProps = Omit<TextProps, 'children'> & {
  name?: IconName;
  size?: number;
  color?: ColorValue;
  /** For places that don't grow with the text, such as the tab bar. */
  disableFontSizeScaling?: boolean;
};

/**
 * Renders an icon from the kit's font, or else from the project's font. Screen readers skip it unless it has an
 * `aria-label`. Size and colour in `style` override the props.
 */
export function KsUiIcon({
  name,
  size = DEFAULT_SIZE,
  color,
  style,
  disableFontSizeScaling,
  'aria-label': label,
  ...glyphProps
}: KsUiIconProps) {
  const { icons: projectIconFont, themeAwareColors } = useKsUiContext();
  const multiplier = useFontSizeMultiplier();
  const scale = disableFontSizeScaling ? 1 : multiplier;

  const glyph = findGlyph(name ?? '', projectIconFont);
  if (!glyph) return null;

  const { fontSize, lineHeight } = StyleSheet.flatten(style) ?? {};
  const glyphSize = fontSize || size;
  const glyphStyle = {
    fontFamily: glyph.fontFamily,
    fontStyle: 'normal',
    fontWeight: 'normal',
    fontSize: glyphSize * scale,
    lineHeight: (lineHeight || glyphSize) * scale,
  } as const;

  return (
    <View {...(label ? { accessible: true, role: 'img', 'aria-label': label } : { 'aria-hidden': true })}>
      <Text
        allowFontScaling={false}
        selectable={false}
        {...glyphProps}
        style={[{ color: color ?? themeAwareColors['ks-text-color'] }, style, glyphStyle]}
      >
        {glyph.character}
      </Text>
    </View>
  );
}
