import type { Translate } from '@/i18n';
import { timeOfDay } from '@/shared/dates';
import type { Person } from '@/store';

/** "Goedemorgen, Anna" when signed in. */
export function greeting(t: Translate, now: Date, isLoggedIn: boolean, person?: Person) {
  if (!isLoggedIn) return t('general.salutation.welcome');
  const greetings = {
    morning: t('general.salutation.morning'),
    noon: t('general.salutation.noon'),
    evening: t('general.salutation.evening'),
    night: t('general.salutation.night'),
  };
  return [greetings[timeOfDay(now)], person?.usedFirstName].filter(Boolean).join(', ');
}
