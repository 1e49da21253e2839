import { addWeeks } from 'date-fns/addWeeks';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { Button } from '@/kit/button/Button';
import { ksUiTheme } from '@/kit/context';
import { Pill } from '@/kit/pill/Pill';
import { formatISODate } from '@/shared/dates';

import type { CalendarProps } from './Calendar';
import { CalendarHeader } from './CalendarHeader';
import { useCalendarTexts } from './calendarTexts';
import { markDays } from './markDays';
import { MonthGrid } from './MonthGrid';
import { monthOf, yearsToChoose } from './monthView';
import { nextFreeDay } from './nextFreeDay';
import { useDisplayedMonth } from './useDisplayedMonth';

const { colorsRaw, spacing } = ksUiTheme;

export type QuickCalendarProps = Omit<
  CalendarProps,
  'active' | 'bullets' | 'notificationIconComponents' | 'onChange'
> & {
  minYear?: number;
  maxYear?: number;
  /** The initial selection, and the base of the quick choices. Default: now. */
  initialDate?: Date;
  /** Days that can't be selected; the next available day is selected instead. */
  excluded?: readonly Date[];
  /** Quick choices, in weeks ahead. */
  pills?: readonly { label: string; numberOfWeeks: number }[];
  buttonLabel?: string;
  accessibilityHintSubmitLabel?: string;
  accessibilityHintSubmitButton?: string;
  /** Called when the date is confirmed. */
  onChange?: (date: Date) => void;
};

/** A calendar with quick choices and a confirm button. */
export function QuickCalendar(props: QuickCalendarProps) {
  const { initialDate, highlighted = [], excluded = [], pills = [], badges = {}, onViewChange } = props;
  const currentYear = new Date().getFullYear();
  const minYear = props.minYear ?? 2000;
  const maxYear = props.maxYear ?? currentYear + 5;
  const texts = useCalendarTexts(props);
  const [pickedDate, setPickedDate] = useState(() => initialDate ?? new Date());
  const [pickedPill, setPickedPill] = useState<number>();
  const chosen = nextFreeDay(pickedDate, excluded);
  const [view, setView] = useDisplayedMonth({ ...props, chosen });

  const chosenTime = chosen.getTime();
  const reportView = useEffectEvent(() => onViewChange?.(monthOf(chosen)));
  useEffect(() => reportView(), [chosenTime]);

  const pressPill = (index: number) => {
    const start = initialDate ?? new Date();
    const isUndone = index === pickedPill;
    setPickedPill(isUndone ? undefined : index);
    setPickedDate(isUndone ? start : addWeeks(start, pills[index]!.numberOfWeeks));
  };

  const marksOfDay = markDays(chosen, highlighted);
  const excludedDays = new Set(excluded.map(formatISODate));
  const marksOf = (date: Date) => {
    const day = formatISODate(date);
    return {
      ...marksOfDay(day),
      isExcluded: excludedDays.has(day),
      bullets: badges[day],
    };
  };

  return (
    <View style={styles.calendar}>
      <CalendarHeader
        modIcons
        view={view}
        onViewChange={(next) => {
          setView(next);
          onViewChange?.(next);
        }}
        years={yearsToChoose({ from: minYear, to: maxYear || currentYear, onView: view.year })}
        texts={texts}
      />
      {pills.length > 0 && (
        <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.pills}>
          {pills.map(({ label }, index) => (
            <Pill
              key={label}
              variant="checkable"
              title={label}
              accessibilityLabel={label}
              checked={index === pickedPill}
              onPress={() => pressPill(index)}
            />
          ))}
        </ScrollView>
      )}
      <View style={styles.month}>
        <MonthGrid view={view} texts={texts} marksOf={marksOf} onPress={setPickedDate} />
      </View>
      <View style={styles.submit}>
        <Button
          modBlock
          modLarge
          accessibilityLabel={props.accessibilityHintSubmitLabel}
          accessibilityHint={props.accessibilityHintSubmitButton}
          onPress={() => props.onChange?.(chosen)}
        >
          {props.buttonLabel || 'Toepassen'}
        </Button>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  calendar: { backgroundColor: colorsRaw['ks-white'] },
  pills: {
    gap: 6,
    paddingHorizontal: spacing['ks-spacing-xsmall'] + 3,
    paddingVertical: spacing['ks-spacing-small'],
  },
  month: { paddingHorizontal: spacing['ks-spacing-medium'], paddingTop: spacing['ks-spacing-small'] },
  submit: { padding: spacing['ks-spacing-xsmall'] },
});
