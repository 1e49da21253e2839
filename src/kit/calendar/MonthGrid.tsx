import { StyleSheet, View } from 'react-native';

import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';

import type { Texts } from './calendarTexts';
import { Day, type DayMarks, LARGEST_SCALE } from './Day';
import { type MonthView, weeksInView } from './monthView';

const { colorsRaw, textStyles, typography } = ksUiTheme;

type Props<Marks> = {
  view: MonthView;
  texts: Texts;
  marksOf: (date: Date) => Marks;
  onPress: (date: Date, marks: Marks) => void;
};

/** The days of a month in weeks from Monday. */
export function MonthGrid<Marks extends DayMarks>({ view, texts, marksOf, onPress }: Props<Marks>) {
  const { fontMedium } = useThemeAwareObject(textStyles);
  return (
    <>
      <View style={[styles.week, styles.headings]}>
        {texts.weekDays.map((day) => (
          <Text key={day} maxFontSizeMultiplier={LARGEST_SCALE} style={[fontMedium, styles.heading]}>
            {day}
          </Text>
        ))}
      </View>
      {weeksInView(view).map((days) => (
        <View key={days[0]?.getTime()} style={styles.week}>
          {days.map((date) => {
            const marks = marksOf(date);
            return (
              <Day
                key={date.getTime()}
                date={date}
                marks={marks}
                isOutside={date.getMonth() !== view.month}
                texts={texts}
                onPress={() => onPress(date, marks)}
              />
            );
          })}
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  week: { flexDirection: 'row' },
  headings: { marginBottom: 10 },
  heading: {
    flex: 1,
    fontSize: typography['ks-base-font-size'],
    textAlign: 'center',
    color: colorsRaw['ks-mine-shaft'],
  },
});
