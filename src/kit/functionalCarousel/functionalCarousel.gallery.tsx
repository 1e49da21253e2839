import { FunctionalCarousel } from './FunctionalCarousel';

const tiles = [
  { service: 'appointment', title: 'Afspraak maken', icon: 'calendar' },
  { service: 'report', title: 'Melding doen', icon: 'chat-bubble-square-alert' },
  { service: 'recycling', title: 'Afvalkalender', icon: 'recycle-ophaling' },
  { service: 'library', title: 'Mijn bibliotheek', icon: 'book' },
];

const shortLinks = [
  { title: 'Attest opvragen', icon: 'romance-marriage-license' },
  { title: 'Lopende zaken bekijken', icon: 'folder-open' },
].map(({ title, icon }) => ({ title, modNaked: true, badgeProps: { icon, variant: 'accent' as const } }));

export default [
  {
    title: 'Diensten en snelle links',
    render: () => <FunctionalCarousel tiles={tiles} shortLinks={shortLinks} />,
  },
];
