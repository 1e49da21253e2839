import { useState } from 'react';

import type { ChoiceState } from '@/kit/base/fieldColors';

import { RadioGroup } from './RadioGroup';

const labels = ['Vrouw', 'Man', 'Zeg ik liever niet'];

function Choice({ modBlock, ...state }: ChoiceState & { modBlock?: boolean }) {
  const [chosen, setChosen] = useState('Man');
  const radios = labels.map((label) => ({
    ...state,
    label,
    accessibilityLabel: label,
    checked: label === chosen,
    onPress: () => setChosen(label),
  }));
  return <RadioGroup radios={radios} modBlock={modBlock} />;
}

export default [
  { title: 'Keuzerondjes', render: () => <Choice /> },
  { title: 'Onder elkaar', render: () => <Choice modBlock /> },
  { title: 'Fout', render: () => <Choice modError /> },
  { title: 'Goed', render: () => <Choice modSuccess /> },
  { title: 'Uitgeschakeld', render: () => <Choice modDisabled /> },
];
