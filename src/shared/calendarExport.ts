import { findWritableCalendar, getCalendarPermission, requestCalendarPermission } from '@/platform/calendar';
import { createLogger } from '@/platform/log';

import { formatLocation, type LocationParts } from './formatLocation';

const logger = createLogger('EVENTS');

/** Undefined when the permission can't be read or requested. */
async function settlePermission() {
  let failure = 'Error fetching calendar permissions: ';
  try {
    const permission = await getCalendarPermission();
    if (permission !== 'undetermined') return permission;
    failure = 'Error requesting calender permission:';
    return await requestCalendarPermission();
  } catch (error) {
    logger.error(failure, error);
    return undefined;
  }
}

type PermissionCallbacks = Record<'onAuthorized' | 'onDenied' | 'onError', () => void>;

/** Requests the permission if it is undetermined, then calls exactly one of the callbacks. */
export async function checkCalendarPermission({ onAuthorized, onDenied, onError }: PermissionCallbacks) {
  const permission = await settlePermission();
  if (!permission) onError();
  else if (permission === 'granted') onAuthorized();
  else onDenied();
}

type CalendarEvent = {
  title: string;
  description?: string;
  /** ISO 8601; start and end may be equal. */
  startDate: string;
  endDate: string;
  location: LocationParts;
  onSuccess?: () => void;
  onGetCalendarError?: () => void;
  onCreateEventError?: () => void;
};

/** Writes an entry into the phone's calendar. Call `checkCalendarPermission` first. */
export async function addCalendarEvent(event: CalendarEvent) {
  const calendar = await findWritableCalendar().catch(() => undefined);
  if (!calendar) return event.onGetCalendarError?.();
  try {
    await calendar.createEvent({
      title: event.title,
      notes: event.description,
      startDate: new Date(event.startDate).toISOString(),
      endDate: new Date(event.endDate).toISOString(),
      location: formatLocation(event.location),
    });
  } catch (error) {
    logger.error('Error saving event to calendar:  ', error);
    return event.onCreateEventError?.();
  }
  event.onSuccess?.();
}
