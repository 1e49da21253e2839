import { useState } from 'react';

import { EditField, type EditFieldProps } from './EditField';

function Example(props: EditFieldProps) {
  const [value, setValue] = useState(props.value ?? 'Bibliotheekkaart');
  return <EditField title="Naam" {...props} value={value} onChangeText={setValue} />;
}

export default [
  { title: 'Ter plaatse te bewerken', render: () => <Example /> },
  { title: 'Met een toevoeging', render: () => <Example optionalTitle=" (verplicht)" /> },
  { title: 'Zonder waarde', render: () => <Example value="" modEmptyBox /> },
  { title: 'Fout', render: () => <Example value="" modEmptyBox modError="Naam is verplicht" /> },
  { title: 'Altijd een invoerveld', render: () => <Example modEditing modCompact /> },
  { title: 'Uitgeschakeld', render: () => <Example modDisabled /> },
];
