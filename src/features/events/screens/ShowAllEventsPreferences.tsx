import { PreferencesList } from '@/components';
import type { ScreenProps } from '@/routes/navigation';
import { tID } from '@/shared/testId';

import { EventsTeaser } from '../components/EventsTeaser';

export const ShowAllEventsPreferences = ({ route }: ScreenProps<'events-preferences'>) => (
  <PreferencesList
    namespace="events"
    items={route.params?.items}
    renderRow={(event) => <EventsTeaser event={event} />}
    {...tID('events-preferences.list')}
  />
);
