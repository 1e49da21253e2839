import { useState } from 'react';

import type { PatternType } from './masks';
import { Pattern } from './Pattern';

function Example({ patternType, start }: { patternType: PatternType; start: string }) {
  const [value, setValue] = useState(start);
  return (
    <Pattern
      patternType={patternType}
      value={value}
      onChangeText={setValue}
      accessibilityLabel={patternType}
    />
  );
}

const examples: [title: string, PatternType, start: string][] = [
  ['Rijksregisternummer', 'rrn', '85073003328'],
  ['Rekeningnummer', 'iban', '68539007547034'],
  ['Telefoon', 'phone', '92123456'],
  ['Datum', 'date', '31122026'],
  ['Bedrag', 'price', '123456'],
];

export default examples.map(([title, patternType, start]) => ({
  title,
  render: () => <Example patternType={patternType} start={start} />,
}));
