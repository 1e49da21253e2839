import { View } from 'react-native';

import { Text } from '@/platform/text';

import { kitIconFont, projectIconFont, toIconName } from './glyphs';
import { KsUiIcon } from './KsUiIcon';

const All = ({ names }: { names: string[] }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', rowGap: 15 }}>
    {names.map((name) => (
      <View key={name} style={{ width: '25%', minWidth: 80, alignItems: 'center', gap: 5 }}>
        <KsUiIcon name={toIconName(name)} size={26} />
        <Text style={{ fontSize: 12, textAlign: 'center' }}>{name}</Text>
      </View>
    ))}
  </View>
);

export default [
  { title: 'Pictogrammen van de kit', render: () => <All names={Object.keys(kitIconFont.glyphMap)} /> },
  { title: 'Pictogrammen van de app', render: () => <All names={Object.keys(projectIconFont.glyphMap)} /> },
];
