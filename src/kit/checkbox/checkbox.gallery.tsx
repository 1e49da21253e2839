import { useState } from 'react';

import type { ChoiceState } from '@/kit/base/fieldColors';
import { toggleValue } from '@/shared/lists';

import { CheckboxGroup } from './CheckboxGroup';
import { SecondCheckbox } from './second';

const labels = ['Restafval', 'Papier en karton', 'Glas', 'Groente-, fruit- en tuinafval'];

function Choice({ modBlock, ...state }: ChoiceState & { modBlock?: boolean }) {
  const [chosen, setChosen] = useState(['Papier en karton']);
  const checkboxes = labels.map((label) => ({
    ...state,
    label,
    checked: chosen.includes(label),
    onPress: () => setChosen(toggleValue(label, chosen)),
  }));
  return <CheckboxGroup checkboxes={checkboxes} modBlock={modBlock} />;
}

export default [
  { title: 'Aankruisvakjes', render: () => <Choice /> },
  { title: 'Onder elkaar', render: () => <Choice modBlock /> },
  { title: 'Fout', render: () => <Choice modError /> },
  { title: 'Goed', render: () => <Choice modSuccess /> },
  { title: 'Uitgeschakeld', render: () => <Choice modDisabled /> },
  {
    title: 'Omlijnd: fout, goed en uitgeschakeld',
    render: () => (
      <>
        <SecondCheckbox checked modError label="Fout" />
        <SecondCheckbox checked modSuccess label="Goed" />
        <SecondCheckbox checked modDisabled label="Uitgeschakeld" />
      </>
    ),
  },
];
