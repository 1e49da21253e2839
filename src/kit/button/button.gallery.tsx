import { View } from 'react-native';

import { Button, type ButtonProps } from './Button';

const variants = ['primary', 'secondary', 'tertiary', 'naked'] as const;

const Each = (props: ButtonProps) => (
  <View style={{ gap: 10 }}>
    {variants.map((variant) => (
      <Button key={variant} variant={variant} accessibilityLabel="Afspraak maken" {...props}>
        {props.children ?? 'Afspraak maken'}
      </Button>
    ))}
  </View>
);

export default [
  { title: 'Knop', render: () => <Each /> },
  { title: 'Fout', render: () => <Each status="error" /> },
  { title: 'Bezig', render: () => <Each status="loading" /> },
  { title: 'Uitgeschakeld', render: () => <Each modDisabled /> },
  {
    title: 'Groot, over de hele breedte, met pictogram',
    render: () => <Each modLarge modBlock icon="calendar" />,
  },
  {
    title: 'Lange tekst',
    render: () => (
      <Each icon="external" iconPosition="after" accessibilityHint="opent in een nieuw scherm">
        Bekijk alle afspraken bij de dienst burgerzaken
      </Each>
    ),
  },
  { title: 'Alleen een pictogram', render: () => <Each icon="search" modIconOnly modMessageHidden /> },
];
