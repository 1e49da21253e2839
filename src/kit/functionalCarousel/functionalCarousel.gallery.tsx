import { FunctionalCarousel } from './FunctionalCarousel';

const tiles = [
  { service: 'appointment', title: 'Afspraak maken', icon: 'calendar' as const },
  { service: 'report', title: 'Melding doen', icon: 'chat-bubble-square-alert' as const },
  { service: 'recycling', title: 'Afvalkalender', icon: 'recycle-ophaling' as const },
  { service: 'library', title: 'Mijn bibliotheek', icon: 'book' as const },
];

const shortLinks = [
  { title: 'Attest opvragen', icon: 'romance-marriage-license' as const },
  { title: 'Lopende zaken bekijken', icon: 'folder-open' as const },
].map(({ title, icon }) => ({ title, modNaked: true, badgeProps: { icon, variant: 'accent' as const } }));

export default [
  {
    title: 'Diensten en snelle links',
    render: () => <FunctionalCarousel tiles={tiles} shortLinks={shortLinks} />,
  },
];
