import { translate } from '@/i18n';
import { showAlert } from '@/platform/alert';
import { addCalendarEvent, checkCalendarPermission } from '@/shared/calendarExport';
import { showSettingsAlert } from '@/shared/settingsAlert';

import type { Choices } from './booking';

const showError = (message: string) => showAlert(translate('common:general.error'), message);

const offerSettings = () =>
  showSettingsAlert(
    translate('appointments:permission.deniedRestricted.title'),
    translate('appointments:permission.deniedRestricted.body'),
    translate('appointments:permission.deniedRestricted.button'),
  );

/** Runs after the flow has closed and the store was reset, so it takes the choices as they were booked. */
export function addToCalendar({ products, location, timeslot }: Choices, onSuccess: () => void) {
  const addEvent = () => {
    if (!location || !timeslot) return;
    void addCalendarEvent({
      title: translate('appointments:calendarTitle.title', { location: location.locationDesc }),
      description: translate('appointments:calendarDescription', {
        products: products.map(({ productDesc }) => productDesc).join(', '),
      }),
      startDate: timeslot,
      endDate: timeslot,
      location,
      onSuccess,
      onGetCalendarError: () => showError(translate('appointments:permission.calendarFindError.a11yLabel')),
      onCreateEventError: () => showError(translate('appointments:permission.calendarSaveError.a11yLabel')),
    });
  };
  return checkCalendarPermission({
    onAuthorized: addEvent,
    onDenied: offerSettings,
    onError: () => showError(translate('appointments:permission.error.title')),
  });
}
