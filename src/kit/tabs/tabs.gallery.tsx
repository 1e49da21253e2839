import { type ComponentProps, useState } from 'react';

import { Tabs } from './Tabs';

function Example({ labels, ...props }: { labels: string[] } & Omit<ComponentProps<typeof Tabs>, 'tabs'>) {
  const [active, setActive] = useState(labels[0]);
  const tabs = labels.map((label) => ({ label, active: label === active, onPress: () => setActive(label) }));
  return <Tabs tabs={tabs} {...props} />;
}

export default [
  { title: 'Tabbladen', render: () => <Example labels={['Berichten (3)', 'eBox']} /> },
  {
    title: 'Meer dan er op de breedte passen',
    render: () => <Example labels={['Sportclubs', 'Sportplaatsen', 'Evenementen', 'Kampen', 'Nieuws']} />,
  },
  {
    title: 'Op een eigen kleur',
    render: () => <Example labels={['Lijst', 'Kalender']} backgroundColor="#ffffff" />,
  },
];
