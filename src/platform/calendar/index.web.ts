import { add, answers, calendar, permissionStatus, requestPermission } from '../simulated';
import type { Calendar, CalendarEntry } from './types';

export const getCalendarPermission: Calendar['getCalendarPermission'] = async () =>
  permissionStatus('calendar');

export const requestCalendarPermission: Calendar['requestCalendarPermission'] = () =>
  requestPermission('calendar');

async function createEvent(entry: CalendarEntry) {
  if (permissionStatus('calendar') !== 'granted') throw new Error('No permission to use the calendar');
  if (answers.calendar === 'failing') throw new Error('Simulated calendar failure');
  add(calendar, entry);
}

export const findWritableCalendar: Calendar['findWritableCalendar'] = async () =>
  answers.calendar === 'none' ? undefined : { createEvent };
