import { useState } from 'react';
import { ScrollView, View } from 'react-native';

import { Button } from '@/kit/button/Button';
import { Title } from '@/kit/title/Title';
import { colorsRaw } from '@/theme';

import { Pager } from './Pager';
import { SnapCarousel } from './SnapCarousel';

const card = { height: 140, margin: 5, padding: 20, backgroundColor: colorsRaw['ks-mischka'] };

function Lists() {
  const [index, setIndex] = useState(1);
  return (
    <View style={{ height: 240 }}>
      <Button onPress={() => setIndex(1 - index)}>{index ? 'Naar de clubs' : 'Naar de plaatsen'}</Button>
      <Pager index={index} onIndexChange={setIndex}>
        {['Club', 'Plaats'].map((name) => (
          <ScrollView key={name} tabIndex={0}>
            {Array.from({ length: 12 }, (_, row) => (
              <Title key={row} variant="h5">{`${name} ${row + 1}`}</Title>
            ))}
          </ScrollView>
        ))}
      </Pager>
    </View>
  );
}

function Cards({ modGrow }: { modGrow?: boolean }) {
  const [index, setIndex] = useState(0);
  return (
    <SnapCarousel
      index={index}
      onIndexChange={setIndex}
      pageWidth={modGrow ? undefined : 280}
      dots={{ modGrow }}
    >
      {[1, 2, 3].map((number) => (
        <View key={number} style={card}>
          <Title variant="h4">{`Kaart ${number}`}</Title>
        </View>
      ))}
    </SnapCarousel>
  );
}

export default [
  { title: 'Twee bladzijden, geopend op de tweede', render: () => <Lists /> },
  { title: 'Carrousel met stippen', render: () => <Cards /> },
  { title: 'Volle breedte, de stip groeit', render: () => <Cards modGrow /> },
];
