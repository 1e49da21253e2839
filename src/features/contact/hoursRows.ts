import { translate } from '@/i18n';
import { formatLongDate } from '@/shared/dates';

import type { ClosingDay, Slot } from './api';

export type HoursRow = { label: string; time: string | string[]; remark?: string | string[] };

/** The weekday, as `Date` counts them, of a row in a table that starts on Monday. */
export const weekdayOfRow = (position: number) => (position < 6 ? position + 1 : 0);

export const weekRows = (hours: Slot[][] = []): HoursRow[] =>
  Array.from({ length: 7 }, (_, position) => {
    const slots = hours[weekdayOfRow(position)] ?? [];
    return {
      label: translate(`contact:days.${position}`),
      time: slots.map(({ from = '', to = '' }) => `${from}-${to}`),
      remark: slots.map(({ remark = '' }) => remark),
    };
  });

const openedLine = ({ from = '', to = '', remark }: Slot) =>
  `${translate('contact:opened')} ${from} - ${to}${remark ? `, ${remark}` : ''}`;

export const closingDayRows = (exceptions: ClosingDay[]): HoursRow[] =>
  exceptions.map(({ date, information, hours = [] }) => ({
    label:
      [information, ...hours.map(openedLine)].filter(Boolean).join('\r\n') || translate('contact:closed'),
    time: formatLongDate(date),
  }));
