import { useState } from 'react';
import { View } from 'react-native';

import { Annotation } from '@/kit/formField/Annotation';
import { toggleValue } from '@/shared/lists';

import { CheckboxTile, RadioTile } from './ControlTile';

const fields = [
  { title: 'E-mailadres', subtitle: 'ada.peeters@example.org' },
  { title: 'Telefoon', subtitle: '+32 470 12 34 56' },
];

function Fields() {
  const [chosen, setChosen] = useState(['Telefoon']);
  return fields.map((field) => (
    <CheckboxTile
      key={field.title}
      {...field}
      borderWidth="px"
      accessibilityLabel={field.title}
      checked={chosen.includes(field.title)}
      onPress={() => setChosen(toggleValue(field.title, chosen))}
    />
  ));
}

export default [
  {
    title: 'Tegel met aankruisvakje',
    render: () => (
      <View style={{ gap: 10 }}>
        <Fields />
        <CheckboxTile title="Fout" subtitle="Kies minstens één gegeven" modError />
        <CheckboxTile title="Goed" checked modSuccess />
        <CheckboxTile title="Uitgeschakeld" checked modDisabled />
      </View>
    ),
  },
  {
    title: 'Tegel met keuzerondje',
    render: () => (
      <View style={{ gap: 10 }}>
        <RadioTile
          title="Afhalen"
          subtitle="In het stadhuis"
          accessibilityLabel="Afhalen"
          checked
          footer={<Annotation icon="info-circle">Breng je identiteitskaart mee.</Annotation>}
        />
        <RadioTile title="Opsturen" accessibilityLabel="Opsturen" />
      </View>
    ),
  },
];
