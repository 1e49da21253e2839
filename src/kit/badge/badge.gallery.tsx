import type { ReactNode } from 'react';
import { View } from 'react-native';

import { KsUiIcon } from '@/kit/icon';

import { KsUiBadge } from './KsUiBadge';

const variants = [
  'default',
  'alt',
  'accent',
  'action',
  'success',
  'warning',
  'error',
  'default-text',
  'action-text',
  'success-text',
  'warning-text',
  'error-text',
] as const;

const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }}>{children}</View>
);

export default [
  {
    title: 'Met een pictogram',
    render: () => (
      <Row>
        {variants.map((variant) => (
          <KsUiBadge key={variant} variant={variant} icon="calendar" />
        ))}
      </Row>
    ),
  },
  {
    title: 'Met een tekst',
    render: () => (
      <Row>
        {variants.map((variant) => (
          <KsUiBadge key={variant} variant={variant} text="12" />
        ))}
      </Row>
    ),
  },
  {
    title: 'Van heel klein tot groot',
    render: () => (
      <Row>
        {(['xsmall', 'small', 'medium', 'large'] as const).map((size) => (
          <KsUiBadge key={size} size={size} variant="action" icon="check" />
        ))}
      </Row>
    ),
  },
  {
    title: 'Met een melding in de hoek',
    render: () => (
      <KsUiBadge
        icon="envelope"
        notificationIconComponent={<KsUiIcon name="alert-circle" color="#d2373c" />}
      />
    ),
  },
];
