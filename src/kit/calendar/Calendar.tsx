import { StyleSheet, View } from 'react-native';

import { ksUiTheme } from '@/kit/context';
import { formatISODate } from '@/shared/dates';

import { CalendarHeader } from './CalendarHeader';
import { type CalendarTexts, useCalendarTexts } from './calendarTexts';
import type { Bullets, DayMarks } from './Day';
import { markDays } from './markDays';
import { MonthGrid } from './MonthGrid';
import { type MonthView, yearsToChoose } from './monthView';
import { useDisplayedMonth } from './useDisplayedMonth';

const { colorsRaw, form, spacing } = ksUiTheme;

type ByDay<Mark> = Readonly<Record<string, Mark>>;

export type CalendarProps = CalendarTexts & {
  /** The displayed month, 0 for January. The calendar follows changes. */
  month?: number;
  year?: number;
  active?: Date;
  highlighted?: readonly (Date | string)[];
  /** By day, as "2025-03-05". */
  bullets?: ByDay<Bullets>;
  /** The former name of `bullets`. */
  badges?: ByDay<Bullets>;
  /** An icon in the corner of a day, keyed by day. */
  notificationIconComponents?: ByDay<DayMarks['notificationIcon']>;
  onChange?: (date: Date, marks: Pick<DayMarks, 'isActive' | 'isHighlighted' | 'isToday'>) => void;
  /** Called when the displayed month changes. */
  onViewChange?: (view: MonthView) => void;
};

/** A month with marked days. The caller controls the selected day. */
export function Calendar(props: CalendarProps) {
  const { active, highlighted = [], bullets = {}, badges = {}, notificationIconComponents } = props;
  const texts = useCalendarTexts(props);
  const [view, setView] = useDisplayedMonth(props);
  const currentYear = new Date().getFullYear();
  const marksOfDay = markDays(active, highlighted);
  const bulletsByDay = Object.keys(bullets).length > 0 ? bullets : badges;

  const marksOf = (date: Date) => {
    const day = formatISODate(date);
    return {
      ...marksOfDay(day),
      bullets: bulletsByDay[day],
      notificationIcon: notificationIconComponents?.[day],
    };
  };

  return (
    <View style={styles.calendar}>
      <CalendarHeader
        view={view}
        onViewChange={(next) => {
          setView(next);
          props.onViewChange?.(next);
        }}
        years={yearsToChoose({ from: currentYear - 5, to: currentYear + 4, onView: view.year })}
        texts={texts}
      />
      <View style={styles.month}>
        <MonthGrid
          view={view}
          texts={texts}
          marksOf={marksOf}
          onPress={(date, { isActive, isHighlighted, isToday }) =>
            props.onChange?.(date, { isActive, isHighlighted, isToday })
          }
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: {
    borderWidth: 1,
    borderColor: colorsRaw['ks-mischka'],
    borderRadius: form['ks-form-border-radius'],
    backgroundColor: colorsRaw['ks-white'],
  },
  month: { padding: spacing['ks-spacing-xsmall'] },
});
