import type { Permission } from '../notifications/types';

export type CalendarEntry = {
  title: string;
  notes?: string;
  /** ISO 8601 in UTC. */
  startDate: string;
  endDate: string;
  location?: string;
};

export interface Calendar {
  getCalendarPermission(): Promise<Permission>;
  requestCalendarPermission(): Promise<Permission>;
  /** The calendar that new entries belong in; undefined when the phone has none that can be written to. */
  findWritableCalendar(): Promise<{ createEvent(entry: CalendarEntry): Promise<unknown> } | undefined>;
}
