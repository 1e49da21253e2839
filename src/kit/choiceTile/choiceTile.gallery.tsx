import { useState } from 'react';
import { View } from 'react-native';

import { toggleValue } from '@/shared/lists';

import { ChoiceTileCheckbox, type ChoiceTileProps, ChoiceTileRadio } from './ChoiceTile';

const places = [
  { title: 'Stadhuis', info: 'Grote Markt 1, 2800 Korvaal' },
  { title: 'Dienstencentrum Noord', info: 'Kerkstraat 24, 2801 Korvaal' },
];

function OneOf(props: ChoiceTileProps) {
  const [chosen, setChosen] = useState('Stadhuis');
  return (
    <View role="radiogroup" style={{ gap: 10 }}>
      {places.map((place) => (
        <ChoiceTileRadio
          key={place.title}
          {...props}
          {...place}
          checked={place.title === chosen}
          onPress={() => setChosen(place.title)}
        />
      ))}
    </View>
  );
}

function SomeOf(props: ChoiceTileProps) {
  const [chosen, setChosen] = useState(['Fietsers']);
  return (
    <View style={{ gap: 10 }}>
      {['Fietsers', 'Voetgangers'].map((title) => (
        <ChoiceTileCheckbox
          key={title}
          {...props}
          title={title}
          checked={chosen.includes(title)}
          onPress={() => setChosen(toggleValue(title, chosen))}
        />
      ))}
    </View>
  );
}

export default [
  { title: 'Eén keuze', render: () => <OneOf /> },
  { title: 'Eén keuze, eenvoudig', render: () => <OneOf modSimple /> },
  { title: 'Eén keuze, fout', render: () => <OneOf modError /> },
  { title: 'Eén keuze, goed', render: () => <OneOf modSuccess /> },
  { title: 'Eén keuze, uitgeschakeld', render: () => <OneOf modDisabled /> },
  { title: 'Meer keuzes', render: () => <SomeOf /> },
  { title: 'Meer keuzes, fout', render: () => <SomeOf modError /> },
  { title: 'Meer keuzes, goed', render: () => <SomeOf modSuccess /> },
  { title: 'Meer keuzes, uitgeschakeld', render: () => <SomeOf modDisabled /> },
];
