import { OfflineNotice } from './OfflineNotice';

export default [
  {
    title: 'Geen verbinding',
    render: () => (
      <OfflineNotice
        offline
        title="Er is geen internetverbinding"
        subtitle="Controleer het signaal in uw omgeving."
      />
    ),
  },
];
