export { useGetEventsQuery } from './api';
export { EventsTeaser } from './components/EventsTeaser';
export { eventChoicesToQuery } from './filter';
