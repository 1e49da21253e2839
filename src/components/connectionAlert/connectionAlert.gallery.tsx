import { ConnectionAlert } from './ConnectionAlert';

export default [
  { title: 'Gewoon', render: () => <ConnectionAlert /> },
  {
    title: 'Met onderwerp en nieuwe poging',
    render: () => <ConnectionAlert subject="Sportclubs" onRetry={() => undefined} />,
  },
];
