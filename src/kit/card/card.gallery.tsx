import { KsUiBadge } from '@/kit/badge';
import { Text } from '@/platform/text';
import { textStyles } from '@/theme';

import { Card } from './Card';

const press = () => undefined;
const Body = ({ children }: { children: string }) => (
  <Text style={textStyles['body-xsmall']}>{children}</Text>
);

export default [
  {
    title: 'Kaart',
    render: () => (
      <Card
        title="Sporthal De Molen"
        body={<Body>Molenstraat 4, Korvaal</Body>}
        prefix={<KsUiBadge icon="location" variant="action" />}
        onPress={press}
      />
    ),
  },
  {
    title: 'Dicht op elkaar, met badges',
    render: () => (
      <Card
        modCompact
        title="Uw gezin"
        body={<Body>3 personen wonen op dit adres</Body>}
        footer={<Body>Bijgewerkt op 12 januari</Body>}
        badgeList={[
          { icon: 'user', size: 'small' },
          { icon: 'user', size: 'small' },
          { text: '+1', size: 'small' },
        ]}
        onPress={press}
      />
    ),
  },
  { title: 'Zonder pijl', render: () => <Card title="Gemeentehuis" modHideChevron onPress={press} /> },
];
