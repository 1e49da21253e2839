import { type ReactNode } from 'react';
import { type Role, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Spoken } from '@/kit/base/Spoken';
import { useHyphen } from '@/kit/base/useHyphen';
import { ksUiTheme, type ThemeAwareInput, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Link, type LinkProps } from '@/kit/link/Link';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

import { lineBreak, linkPlace, type LinkPosition, placeLink, splitWords } from './splitWords';
import { type TextLinesListener, useTextLines } from './useTextLines';

const { colorsRaw, textStyles } = ksUiTheme;

type PlacedLink = LinkPosition & { component: ReactNode };

const isPlaced = (link: MarkProps['inlineLink']): link is PlacedLink =>
  !!link && typeof link === 'object' && 'startPositionIndex' in link;

export type MarkProps = {
  /** `inlineLink` replaces the placeholder {{link}}. */
  children?: string | string[];
  variant?: keyof ReturnType<typeof barColors>;
  size?: 'small' | 'xsmall';
  textFont?: 'medium' | 'regular';
  /** The indexes of the words in the medium font. Line breaks count as words. */
  boldWords?: number[];
  /** A node for the placeholder {{link}}, or a node with its own word index. */
  inlineLink?: ReactNode | PlacedLink;
  /** Makes the whole text a link. */
  linkProps?: LinkProps;
  accessibilityLabel?: string;
  accessibilityRole?: Role;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Text highlighted word by word, as with a marker. */
export function Mark({ children = '', variant = 'accent', size = 'small', testID, ...props }: MarkProps) {
  const { textFont = 'medium', boldWords, inlineLink, linkProps, accessibilityRole, style } = props;
  const action = useKsUiContext().themeAwareColors['ks-action-color'];
  const text = useThemeAwareObject(textStyles);
  const hyphen = useHyphen();
  const barHeight = 10 * useFontSizeMultiplier();
  const barColor = useThemeAwareObject(barColors)[variant];
  const bar = [styles.bar, styles[size], { height: barHeight, backgroundColor: barColor }];

  const content = [children].flat().join('');
  const label = props.accessibilityLabel || content;
  const wordStyle = [text[`body-${size}`], textFont === 'medium' ? text.fontMedium : text.fontRegular];

  if (linkProps) {
    return (
      <View style={[styles.row, style]} {...tID('mark', { testID })}>
        <View style={styles.word}>
          <MarkedLines bar={bar}>
            {(listener) => (
              <Link
                textStyle={[wordStyle, { color: action }]}
                textListener={listener}
                accessibilityLabel={label}
                accessibilityRole={accessibilityRole}
                {...linkProps}
                {...tID('mark', { testID })}
              >
                {hyphen(content)}
              </Link>
            )}
          </MarkedLines>
        </View>
      </View>
    );
  }

  const words = placeLink(splitWords(content), isPlaced(inlineLink) ? inlineLink : undefined);
  const link = isPlaced(inlineLink) ? inlineLink.component : inlineLink;
  return (
    <View style={[styles.row, style]} {...tID('mark', { testID })}>
      <Spoken role={accessibilityRole}>{label}</Spoken>
      {words.map(({ word, position }, index) => {
        if (word === lineBreak) {
          return (
            <View
              key={index}
              style={[styles.newLine, words[index - 1]?.word === lineBreak && styles.emptyLine]}
            />
          );
        }
        return (
          <View key={index} aria-hidden={word !== linkPlace} style={styles.word}>
            <MarkedLines bar={bar}>
              {(listener) => (
                <Text style={[wordStyle, boldWords?.includes(position) && text.fontMedium]} {...listener}>
                  {word === linkPlace ? link : hyphen(word)}
                  {index < words.length - 1 && ' '}
                </Text>
              )}
            </MarkedLines>
          </View>
        );
      })}
    </View>
  );
}

type MarkedLinesProps = { bar: StyleProp<ViewStyle>; children: (listener: TextLinesListener) => ReactNode };

/** Large text can break over several lines, which each get a bar. */
function MarkedLines({ bar, children }: MarkedLinesProps) {
  const [lines, listener] = useTextLines();
  const lastTop = lines.at(-1)?.y ?? 0;
  return (
    <>
      {lines.length > 1 ? (
        lines.map(({ x, y, width }) => (
          <View
            key={`${x} ${y}`}
            style={[bar, { left: x, width, transform: [{ translateY: y - lastTop }] }]}
          />
        ))
      ) : (
        <View style={bar} />
      )}
      {children(listener)}
    </>
  );
}

const barColors = ({ themeAwareColors: colors }: ThemeAwareInput) => ({
  accent: colors['ks-accent-color'],
  error: colors['ks-error-color'],
  info: colorsRaw['ks-yellow'],
  warning: colors['ks-warning-color'],
  success: colors['ks-success-color'],
  naked: colorsRaw['ks-heather'],
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  word: { maxWidth: '100%' },
  bar: { position: 'absolute', left: 0, right: 0, opacity: 0.2 },
  small: { bottom: 3 },
  xsmall: { bottom: -3 },
  newLine: { width: '100%' },
  emptyLine: { height: 15 },
});
