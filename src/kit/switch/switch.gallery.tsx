import { useState } from 'react';

import { Switch, type SwitchProps } from './Switch';

function Example(props: SwitchProps) {
  const [isOn, setIsOn] = useState(props.checked);
  return (
    <Switch
      label="Meldingen"
      accessibilityLabel="Meldingen"
      {...props}
      checked={isOn}
      onPress={() => setIsOn(!isOn)}
    />
  );
}

const subLabel = 'We sturen je een melding zodra er een nieuw bericht in je brievenbus zit.';

export default [
  { title: 'Schakelaar', render: () => <Example /> },
  { title: 'Aan', render: () => <Example checked /> },
  {
    title: 'Met uitleg',
    render: () => <Example checked subLabel={subLabel} subLabelAccessibilityLabel={subLabel} />,
  },
  { title: 'Met uitleg, in het midden', render: () => <Example subLabel={subLabel} modVerticalCenter /> },
  { title: 'Uitgeschakeld', render: () => <Example checked modDisabled /> },
  { title: 'Zonder tekst', render: () => <Example modSingle /> },
];
