import { useState } from 'react';

import type { FieldState } from '@/kit/base/fieldColors';

import { Select } from './Select';

const items = [
  { label: 'Publicatiedatum', value: 'date' },
  { label: 'Relevantie', value: 'relevance' },
];

function Example({ start, ...state }: FieldState & { start?: string }) {
  const [value, setValue] = useState(start);
  return (
    <Select {...state} items={items} value={value} onValueChange={setValue} accessibilityLabel="Sorteer op" />
  );
}

export default [
  { title: 'Keuzelijst', render: () => <Example start="date" /> },
  { title: 'Nog niets gekozen', render: () => <Example /> },
  { title: 'Fout', render: () => <Example start="date" modError /> },
  { title: 'Goed', render: () => <Example start="date" modSuccess /> },
  { title: 'Uitgeschakeld', render: () => <Example start="date" modDisabled /> },
];
