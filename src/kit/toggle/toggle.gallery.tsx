import { type ComponentProps, type ComponentType, useState } from 'react';

import { Text } from '@/platform/text';

import { Toggle } from './Toggle';
import { ToggleButton } from './ToggleButton';

type Props = ComponentProps<typeof Toggle> & { Control: ComponentType<ComponentProps<typeof Toggle>> };

function Example({ Control, ...props }: Props) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Control
      openText="Toon alle openingsuren"
      closeText="Verberg de openingsuren"
      {...props}
      active={isOpen}
      onPress={() => setIsOpen(!isOpen)}
    >
      <Text>Maandag tot en met vrijdag van 9 tot 12 uur</Text>
    </Control>
  );
}

export default [
  { title: 'Tonen en verbergen', render: () => <Example Control={Toggle} /> },
  {
    title: 'Met een pijl en een grijs vak',
    render: () => <Example Control={Toggle} toggleIcon="caret" modGrayContentPanel />,
  },
  { title: 'Met een knop', render: () => <Example Control={ToggleButton} modGrayContentPanel /> },
];
