import { useState } from 'react';

import type { FieldState } from '@/kit/base/fieldColors';

import { SecondSelect } from './second';
import { Select } from './Select';

const items = [
  { label: 'Publicatiedatum', value: 'date' },
  { label: 'Relevantie', value: 'relevance', key: 'best' },
];

function Example({ start, ...state }: FieldState & { start?: string }) {
  const [value, setValue] = useState(start);
  return (
    <Select {...state} items={items} value={value} onValueChange={setValue} accessibilityLabel="Sorteer op" />
  );
}

function PlainExample() {
  const [value, setValue] = useState('date');
  return (
    <SecondSelect items={items} value={value} onValueChange={setValue} accessibilityLabel="Sorteer op" />
  );
}

export default [
  { title: 'Keuzelijst', render: () => <Example start="date" /> },
  { title: 'Nog niets gekozen', render: () => <Example /> },
  { title: 'Fout', render: () => <Example start="date" modError /> },
  { title: 'Goed', render: () => <Example start="date" modSuccess /> },
  { title: 'Uitgeschakeld', render: () => <Example start="date" modDisabled /> },
  {
    title: 'Op sleutel, donkere lijst',
    render: () => <Select items={items} itemKey="best" darkTheme accessibilityLabel="Sorteer op" />,
  },
  { title: 'Tweede pakket', render: () => <PlainExample /> },
];
