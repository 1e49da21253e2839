import { ConnectionContext } from '@/shared/connection';

import { OfflineTile } from './OfflineTile';

export default [
  {
    title: 'Zonder internet',
    render: () => (
      <ConnectionContext value={{ offline: true }}>
        <OfflineTile />
      </ConnectionContext>
    ),
  },
];
