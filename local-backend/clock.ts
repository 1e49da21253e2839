import { settings } from './settings.ts';

const timeZone = 'Europe/Brussels';
const dayLength = 24 * 60 * 60 * 1000;

/** Use this in place of `new Date()`: it follows the `now` setting. */
export const now = () => new Date(settings.now ?? Date.now());

/** The date this many days from today in the region's time zone, as "2026-03-14". */
export function day(daysFromToday = 0) {
  // The Swedish locale writes dates in ISO order.
  const today = Date.parse(now().toLocaleDateString('sv', { timeZone }));
  return new Date(today + daysFromToday * dayLength).toISOString().slice(0, 10);
}

/** A local time of the region on such a day, as "2026-03-14T19:30:00+01:00". */
export function dayAt(daysFromToday: number, time: string) {
  const local = `${day(daysFromToday)}T${time}:00`;
  const zoneName = new Date(`${local}Z`).toLocaleString('en', { timeZone, timeZoneName: 'longOffset' });
  return local + zoneName.slice(-'+01:00'.length);
}
