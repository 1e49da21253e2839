import { type ReactNode } from 'react';
import { RefreshControl, View } from 'react-native';

import { InputField } from '@/kit/input/InputField';
import { Text } from '@/platform/text';

import { KeyboardScrollView, ScrollView } from './ScrollView';
import { SecondScrollView } from './second';

const Frame = ({ children }: { children: ReactNode }) => <View style={{ height: 200 }}>{children}</View>;

const Lines = ({ count = 3 }) =>
  Array.from({ length: count }, (_, index) => <Text key={index}>Openingsuren van loket {index + 1}</Text>);

export default [
  {
    title: 'Korte pagina',
    render: () => (
      <Frame>
        <ScrollView>
          <Lines />
        </ScrollView>
      </Frame>
    ),
  },
  {
    title: 'Lange pagina, eigen inhoudsstijl',
    render: () => (
      <Frame>
        <ScrollView contentContainerStyle={{ margin: 15, padding: 15, backgroundColor: 'white' }}>
          <Lines count={30} />
        </ScrollView>
      </Frame>
    ),
  },
  {
    title: 'Trekken om te vernieuwen',
    render: () => (
      <Frame>
        <SecondScrollView
          contentContainerStyle={{ padding: 15 }}
          props={{ refreshControl: <RefreshControl refreshing={false} /> }}
        >
          <Lines count={30} />
        </SecondScrollView>
      </Frame>
    ),
  },
  {
    title: 'Formulier, eigen kleur bovenaan',
    render: () => (
      <Frame>
        <KeyboardScrollView backgroundColor="#238000" contentContainerStyle={{ padding: 15 }}>
          <InputField accessibilityLabel="Naam" />
        </KeyboardScrollView>
      </Frame>
    ),
  },
];
