import { useState } from 'react';
import { View } from 'react-native';

import { Pill, type PillProps } from './Pill';
import { SecondPill } from './second';

const statuses = ['default', 'error', 'warning', 'success', 'alt'] as const;
const nothing = () => {};

const Each = (props: PillProps) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }}>
    {statuses.map((status) => (
      <Pill key={status} status={status} title="Vervalt binnenkort" {...props} />
    ))}
  </View>
);

function Choice() {
  const [isChosen, setIsChosen] = useState(true);
  return <Each variant="checkable" checked={isChosen} onPress={() => setIsChosen(!isChosen)} />;
}

export default [
  { title: 'Label', render: () => <Each /> },
  { title: 'Klein', render: () => <Each fontSize="xxs" /> },
  { title: 'Groot', render: () => <Each fontSize="large" icon="check-circle" /> },
  { title: 'Met een kruisje', render: () => <Each variant="closable" onPress={nothing} /> },
  { title: 'Met een aankruisvakje', render: () => <Choice /> },
  {
    title: 'Uitgeschakeld',
    render: () => (
      <>
        <Pill title="Op aanvraag" modDisabled />
        <Pill title="Op aanvraag" variant="closable" modDisabled onPress={nothing} />
        <Pill title="Op aanvraag" variant="checkable" modDisabled onPress={nothing} />
      </>
    ),
  },
  {
    title: 'Filters: de hele pil sluit',
    render: () => (
      <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 10 }}>
        {(['default', 'error', 'warning', 'success'] as const).map((status) => (
          <SecondPill
            key={status}
            status={status}
            variant="closable"
            title="Deze maand"
            accessibilityLabel="Deze maand: filter wissen"
            onPress={nothing}
          />
        ))}
        <SecondPill title="Betaald" status="success" icon="check-circle" />
        <SecondPill variant="closable" title="Stad Korvaal" modDisabled onPress={nothing} />
      </View>
    ),
  },
  {
    title: 'Lange tekst',
    render: () => (
      <View style={{ gap: 10 }}>
        <SecondPill
          variant="closable"
          title="Vergunningen voor werken aan of bij een beschermd monument in de binnenstad"
          onPress={nothing}
        />
        <SecondPill
          variant="closable"
          modEllipsis
          title="Vergunningen voor werken aan of bij een beschermd monument in de binnenstad"
          onPress={nothing}
        />
      </View>
    ),
  },
];
