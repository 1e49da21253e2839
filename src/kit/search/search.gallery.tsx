import { useState } from 'react';

import { Search, type SearchProps } from './Search';

function Example(props: SearchProps) {
  const [text, setText] = useState(props.value ?? '');
  return <Search placeholder="Zoek op sportclub" {...props} value={text} onChangeText={setText} />;
}

export default [
  { title: 'Zoeken', render: () => <Example /> },
  { title: 'Met een knop die leegmaakt', render: () => <Example modClear value="Zwemclub" /> },
  { title: 'Pictogram alleen tijdens het zoeken', render: () => <Example showIcon={false} /> },
  { title: 'Fout', render: () => <Example modError value="Zwemclub" /> },
  { title: 'Uitgeschakeld', render: () => <Example modDisabled modClear value="Zwemclub" /> },
];
