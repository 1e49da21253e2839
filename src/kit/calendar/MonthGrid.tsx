import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';

import type { Texts } from './calendarTexts';
import { Day, type DayMarks } from './Day';
import { type MonthView, weeksInView } from './monthView';

const { colorsRaw, textStyles, typography } = ksUiTheme;

/** The width of two letters or digits at the default font scale. */
const TEXT_WIDTH = 22;

type Props<Marks> = {
  view: MonthView;
  texts: Texts;
  marksOf: (date: Date) => Marks;
  onPress: (date: Date, marks: Marks) => void;
};

/** A month in weeks from Monday. The font scale is capped so that seven columns fit. */
export function MonthGrid<Marks extends DayMarks>({ view, texts, marksOf, onPress }: Props<Marks>) {
  const { fontMedium } = useThemeAwareObject(textStyles);
  const [columnWidth, setColumnWidth] = useState(TEXT_WIDTH);
  const largestScale = Math.max(1, columnWidth / TEXT_WIDTH);
  return (
    <View style={styles.month} onLayout={({ nativeEvent }) => setColumnWidth(nativeEvent.layout.width / 7)}>
      <View style={[styles.week, styles.headings]}>
        {texts.weekDays.map((day) => (
          <Text key={day} maxFontSizeMultiplier={largestScale} style={[fontMedium, styles.heading]}>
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
                columnWidth={columnWidth}
                largestScale={largestScale}
                onPress={() => onPress(date, marks)}
              />
            );
          })}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  month: { paddingBottom: 6 },
  week: { flexDirection: 'row' },
  headings: { marginBottom: 14 },
  heading: {
    flex: 1,
    fontSize: typography['ks-base-font-size'],
    textAlign: 'center',
    color: colorsRaw['ks-mine-shaft'],
  },
});
