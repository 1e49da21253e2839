import { View } from 'react-native';

import { Text } from '@/platform/text';

import { Link, type LinkProps } from './Link';

const wait = () => new Promise((resolve) => setTimeout(resolve, 2000));

const Each = (props: LinkProps) => (
  <View style={{ gap: 16 }}>
    {(['medium', 'small', 'xsmall'] as const).map((size) => (
      <Link key={size} size={size} accessibilityLabel="Bekijk alle nieuwsberichten" {...props}>
        Bekijk alle nieuwsberichten
      </Link>
    ))}
  </View>
);

export default [
  { title: 'Link', render: () => <Each onPress={wait} /> },
  { title: 'Pictogram vooraan', render: () => <Each icon="calendar" iconPosition="before" /> },
  {
    title: 'Pictogram achteraan, vet, zonder streep',
    render: () => <Each iconPosition="after" modBold modTextDecoration={false} />,
  },
  { title: 'Fout', render: () => <Each modError /> },
  {
    title: 'Alleen een pictogram',
    render: () => <Link modIconOnly accessibilityLabel="Volgende" iconSize={20} />,
  },
  { title: 'Pictogram aan beide kanten', render: () => <Link iconPosition="both">Naar het overzicht</Link> },
  {
    title: 'In een lopende tekst',
    render: () => (
      <Text style={{ fontSize: 16, lineHeight: 24 }}>
        Een vraag over je afspraak? Je kunt ook{' '}
        <Link
          modInline
          accessibilityLabel="bellen met de dienst burgerzaken"
          icon="external"
          iconPosition="after"
          accessibilityHint="opent in een nieuw scherm"
          onPress={wait}
        >
          bellen met de dienst burgerzaken
        </Link>{' '}
        tijdens de openingsuren.
      </Text>
    ),
  },
];
