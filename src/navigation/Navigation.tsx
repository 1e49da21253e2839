import { View } from 'react-native';

import { Text } from '@/platform/text';
import { useUser } from '@/store';
import { textStyles } from '@/theme';

export function Navigation() {
  const { isLoggedIn, person, login, logout } = useUser();
  return (
    <View style={{ padding: 30, gap: 20 }}>
      <Text role="heading" style={textStyles.body}>
        {isLoggedIn ? `Dag ${person?.usedFirstName}` : 'Welkom'}
      </Text>
      {(['itsme', 'csamtotp', 'csamsms'] as const).map((method) => (
        <Text key={method} role="button" style={textStyles.body} onPress={() => void login(method)}>
          {method}
        </Text>
      ))}
      <Text role="button" style={textStyles.body} onPress={() => void logout()}>
        Afmelden
      </Text>
    </View>
  );
}
