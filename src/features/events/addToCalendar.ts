/*
 * Puts an occurrence of an event in the device's calendar. The permission check picks the path:
 * when granted, the user confirms and the event is written; when denied, an alert about the
 * settings appears. `onSuccess` travels along to the write step.
 */
import { translate } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { addCalendarEvent, checkCalendarPermission } from '@/shared/calendarExport';
import { confirm } from '@/shared/confirm';
import type { EventItem } from '@/shared/records/events';
import { showSettingsAlert } from '@/shared/settingsAlert';

import { addressOf } from './detail';
import type { Occurrence } from './schedule';

const showError = (message: string) => showAlert(translate('common:general.error'), message);
const showFetchError = () => showError(translate('events:detail.add.fetchError.a11yLabel'));

const offerSettings = () =>
  showSettingsAlert(
    translate('events:detail.add.permission.deniedRestricted.title'),
    translate('events:detail.add.permission.deniedRestricted.body'),
    translate('events:detail.add.permission.deniedRestricted.button'),
  );

/** Asks for the permission and a confirmation, then writes one occurrence. Every failure ends in an alert. */
export function addToCalendar(event: EventItem, occurrence: Occurrence, onSuccess: () => void) {
  // Only the Dutch name is used; without one the texts get an empty string and not "undefined".
  const name = event.name.nl ?? '';

  async function confirmAndWrite() {
    const isConfirmed = await confirm(
      translate('events:detail.add.alert.toBeConfirmed.title'),
      translate('events:detail.add.alert.toBeConfirmed.body', { name }),
      undefined,
      { text: translate('events:detail.add.alert.toBeConfirmed.button') },
    );
    // Declining ends quietly, without an alert and without `onSuccess`.
    if (!isConfirmed) return;
    // The name "Jazz" with the types "Concert" and "Festival" gives the title "Jazz - Concert
    // Festival".
    await addCalendarEvent({
      ...occurrence,
      title: `${name} - ${event.types?.join(' ') ?? ''}`,
      description: event.description?.nl,
      location: addressOf(event.location),
      onSuccess,
      onGetCalendarError: showFetchError,
      onCreateEventError: () => showError(translate('events:detail.add.saveError')),
    });
  }

  return checkCalendarPermission({
    onAuthorized: confirmAndWrite,
    onDenied: offerSettings,
    onError: showFetchError,
  });
}
