import { TileCarousel } from './TileCarousel';

const tiles = [
  { title: 'Afspraak maken', iconName: 'calendar' as const },
  { title: 'Melding doen', iconName: 'chat-bubble-square-alert' as const },
  { title: 'Afvalkalender', iconName: 'recycle-ophaling' as const },
  { title: 'Mijn bibliotheek', iconName: 'book' as const },
  { title: 'Toeristische informatiepunten', iconName: 'tourism' as const },
];

export default [
  {
    title: 'Tegels die opzij schuiven',
    isFullWidth: true,
    render: () => <TileCarousel tiles={tiles} />,
  },
];
