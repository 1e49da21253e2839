import { View } from 'react-native';

import { FilterButton } from '@/components/filter';
import { KsUiSwitch } from '@/kit/core';
import { ExampleScreen } from '@/kit/topBar/ExampleScreen';
import { useBoolean } from '@/shared/hooks/useBoolean';

import { HeaderRight } from './HeaderRight';

function Example() {
  const [hasFilter, { toggle }] = useBoolean(true);
  return (
    <View style={{ padding: 15 }}>
      {hasFilter && (
        <HeaderRight>
          <FilterButton onPress={() => undefined} />
        </HeaderRight>
      )}
      <KsUiSwitch label="Filterknop in de bovenbalk" checked={hasFilter} onPress={toggle} />
    </View>
  );
}

export default [
  {
    title: 'Een knop die de pagina zelf in de bovenbalk zet',
    render: () => (
      <ExampleScreen title="Nieuws" height={140}>
        <Example />
      </ExampleScreen>
    ),
  },
];
