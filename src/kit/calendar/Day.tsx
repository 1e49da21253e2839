import { cloneElement, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';

import type { Texts } from './calendarTexts';

const { colorsRaw, textStyles, typography } = ksUiTheme;

/** Coloured dots under a day; screen readers read their labels. */
export type Bullets = { colors: readonly string[]; labels?: readonly string[] };

export type DayMarks = {
  isActive: boolean;
  isHighlighted: boolean;
  isToday: boolean;
  isExcluded?: boolean;
  bullets?: Bullets;
  notificationIcon?: ReactElement<{ size?: number }>;
};

type Props = {
  date: Date;
  marks: DayMarks;
  isOutside: boolean;
  texts: Texts;
  columnWidth: number;
  largestScale: number;
  onPress: () => void;
};

export function Day({ date, marks, isOutside, texts, columnWidth, largestScale, onPress }: Props) {
  const { fontMedium, fontRegular } = useThemeAwareObject(textStyles);
  const { isExcluded, bullets, notificationIcon } = marks;
  const { background, color } = useDayColors(marks, isOutside);
  const multiplier = useFontSizeMultiplier();
  const diameter = multiplier > 1 ? Math.min(32 * multiplier, columnWidth) : 32;
  return (
    <Pressable role="button" aria-label={labelOf(date, marks, texts)} onPress={onPress} style={styles.day}>
      <View style={[styles.circle, { backgroundColor: background, width: diameter, height: diameter }]}>
        <Text
          maxFontSizeMultiplier={largestScale}
          style={[marks.isActive && !isExcluded ? fontMedium : fontRegular, styles.number, { color }]}
        >
          {date.getDate()}
        </Text>
        {isExcluded && <View style={[styles.strike, { backgroundColor: color }]} />}
      </View>
      {bullets && (
        <View style={styles.bullets}>
          {bullets.colors.map((backgroundColor, index) => (
            <View key={index} style={[styles.bullet, { backgroundColor }]} />
          ))}
        </View>
      )}
      {notificationIcon && (
        <View style={styles.notification}>{cloneElement(notificationIcon, { size: 18 / multiplier })}</View>
      )}
    </Pressable>
  );
}

function useDayColors({ isActive, isHighlighted, isToday, isExcluded }: DayMarks, isOutside: boolean) {
  const colors = useKsUiContext().themeAwareColors;
  const color = colorsRaw[(isOutside && !isHighlighted) || isExcluded ? 'ks-heather' : 'ks-mine-shaft'];
  if (isExcluded) return { color };
  if (isActive) return { background: colors['ks-action-color'], color: colorsRaw['ks-white'] };
  if (isHighlighted) return { background: colors['ks-action-color-30'], color };
  if (isToday) return { background: colorsRaw['ks-athens-gray-blue'], color };
  return { color };
}

const labelOf = (date: Date, { isActive, isHighlighted, isToday, bullets }: DayMarks, texts: Texts) =>
  [
    isActive && texts.isActive,
    isHighlighted && texts.isHighlighted,
    isToday && texts.isToday,
    ...(bullets?.labels ?? []),
    `${date.getDate()} ${texts.months[date.getMonth()]?.label} ${date.getFullYear()}`,
  ]
    .filter(Boolean)
    .join(', ');

const styles = StyleSheet.create({
  day: { flex: 1, alignItems: 'center', minHeight: 50 },
  circle: { alignItems: 'center', justifyContent: 'center', borderRadius: 32 },
  number: { fontSize: typography['ks-base-font-size'] },
  strike: { position: 'absolute', width: '80%', height: 1, transform: [{ rotate: '-45deg' }] },
  bullets: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: 2,
    marginTop: 3,
    marginBottom: 9,
  },
  bullet: { width: 6, height: 6, borderRadius: 5 },
  notification: {
    position: 'absolute',
    top: -6,
    right: 0,
    borderRadius: 18,
    backgroundColor: colorsRaw['ks-white'],
  },
});
