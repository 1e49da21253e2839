/*
 * Turns a set of event choices and a postal code into one query and hands its result to a carousel
 * of teaser cards. The "show all" press sends the items it is given to the next screen, with the
 * same back label that the cards get.
 */
import { PreferencesCarousel } from '@/components';
import { useTranslation } from '@/i18n';
import { Events } from '@/illustrations';
import { useAppNavigation } from '@/routes/navigation';

import { useGetEventsQuery } from '../api';
import { type EventChoices, eventChoicesToQuery } from '../filter';
import { EventsTeaser } from './EventsTeaser';

type Props = { preferencesState: EventChoices; postalCode?: string; onPressPreferences: () => void };

export function EventsCarousel({ preferencesState, postalCode, onPressPreferences }: Props) {
  const backLabel = useTranslation('events').t('personalPreferences.carousel.back.value');
  const navigation = useAppNavigation();
  // The choices hold no moment and no search text, so this query sets neither dates nor text.
  const query = useGetEventsQuery({ ...eventChoicesToQuery(preferencesState), postalCode });
  return (
    <PreferencesCarousel
      namespace="events"
      query={query}
      renderCard={(event) => (
        <EventsTeaser event={event} size="medium" modStacked modNoDivider backLabel={backLabel} />
      )}
      emptyIllustration={<Events />}
      onPressPreferences={onPressPreferences}
      onPressShowAll={(items) => navigation.navigate('events-preferences', { items, backLabel })}
    />
  );
}
