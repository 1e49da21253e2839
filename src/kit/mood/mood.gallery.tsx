import { useState } from 'react';
import { View } from 'react-native';

import { MoodIndicator, type MoodIndicatorProps } from './MoodIndicator';
import { MoodRadioGroup } from './MoodRadio';

const moods = [
  { icon: 'smiley-smile', accessibilityLabel: 'Tevreden' },
  { icon: 'smiley-poker-face', accessibilityLabel: 'Gaat wel' },
] as const;

function Moods({ size }: Pick<MoodIndicatorProps, 'size'>) {
  const [chosen, setChosen] = useState('Tevreden');
  const radios = moods.map((mood) => ({
    ...mood,
    size,
    checked: mood.accessibilityLabel === chosen,
    onPress: () => setChosen(mood.accessibilityLabel),
  }));
  return <MoodRadioGroup radios={radios} />;
}

export default [
  {
    title: 'Stemming',
    render: () => (
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 10 }}>
        <MoodIndicator icon="smiley-smile" size="small" />
        <MoodIndicator icon="smiley-smile" />
        <MoodIndicator icon="smiley-smile" size="large" checked />
      </View>
    ),
  },
  { title: 'Kies je stemming', render: () => <Moods /> },
  { title: 'Klein', render: () => <Moods size="small" /> },
];
