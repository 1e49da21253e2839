import { TileCarousel } from './TileCarousel';

const tiles = [
  { title: 'Afspraak maken', iconName: 'calendar' },
  { title: 'Melding doen', iconName: 'chat-bubble-square-alert' },
  { title: 'Afvalkalender', iconName: 'recycle-ophaling' },
  { title: 'Mijn bibliotheek', iconName: 'book' },
  { title: 'Toeristische informatiepunten', iconName: 'tourism' },
];

export default [{ title: 'Tegels die opzij schuiven', render: () => <TileCarousel tiles={tiles} /> }];
