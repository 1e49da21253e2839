import { View } from 'react-native';

import config from '@/config';

import { RoundButton, RoundButtonRow } from './RoundButton';

export default [
  {
    title: 'In een kopbalk',
    render: () => (
      <View style={{ alignItems: 'flex-end', backgroundColor: config.colors.primary }}>
        <RoundButtonRow>
          <RoundButton icon="plus" accessibilityLabel="Toevoegen" onPress={() => {}} />
          <RoundButton icon="share" accessibilityLabel="Delen" onPress={() => {}} />
          <RoundButton icon="edit" accessibilityLabel="Bewerken" onPress={() => {}} />
        </RoundButtonRow>
      </View>
    ),
  },
];
