import { useTranslation } from '@/i18n';
import type { Option } from '@/platform/optionPicker';

export type CalendarTexts = {
  translatedMonths?: readonly Option<number>[];
  /** The column headings, Monday first. */
  translatedDays?: readonly string[];
  accessibilityLabelPrevMonth?: string;
  accessibilityLabelNextMonth?: string;
  accessibilityLabelSelectedMonthYear?: string;
  accessibilityLabelMonthsArray?: readonly string[];
  accessibilityLabelIsActive?: string;
  accessibilityLabelIsHighlighted?: string;
  accessibilityLabelIsToday?: string;
};

const months = [
  'Januari',
  'Februari',
  'Maart',
  'April',
  'Mei',
  'Juni',
  'Juli',
  'Augustus',
  'September',
  'Oktober',
  'November',
  'December',
].map((label, value) => ({ label, value }));

const weekDays = ['Ma', 'Di', 'Wo', 'Do', 'Vr', 'Za', 'Zo'];

/** Merges the caller's texts with the defaults. */
export function useCalendarTexts(given: CalendarTexts) {
  const { t } = useTranslation();
  const monthsToChoose = given.translatedMonths ?? months;
  return {
    months: monthsToChoose,
    monthNames: given.accessibilityLabelMonthsArray ?? monthsToChoose.map(({ label }) => label),
    weekDays: given.translatedDays ?? weekDays,
    previousMonth: given.accessibilityLabelPrevMonth ?? t('calendar.prevMonth'),
    nextMonth: given.accessibilityLabelNextMonth ?? t('calendar.nextMonth'),
    month: 'Maand',
    year: 'Jaar',
    monthAndYear: given.accessibilityLabelSelectedMonthYear ?? t('calendar.selectedMonthYear'),
    isActive: given.accessibilityLabelIsActive ?? t('calendar.selected'),
    isHighlighted: given.accessibilityLabelIsHighlighted ?? t('calendar.highlighted'),
    isToday: given.accessibilityLabelIsToday ?? t('calendar.today'),
  };
}

export type Texts = ReturnType<typeof useCalendarTexts>;
