import { StyleSheet } from 'react-native';

import { type IconName, KsUiIcon, Pressable } from '@/components';
import { colors, rem } from '@/theme';

type Props = { icon: IconName; label: string; hint?: string; onPress: () => void; testID?: string };

export const IconButton = ({ icon, label, hint, onPress, testID }: Props) => (
  <Pressable
    role="button"
    aria-label={label}
    hint={hint}
    onPress={onPress}
    style={styles.button}
    testID={testID}
  >
    <KsUiIcon name={icon} size={rem(2)} color={colors['ks-action-color']} />
  </Pressable>
);

const styles = StyleSheet.create({
  button: { minWidth: rem(4.4), minHeight: rem(4.4), alignItems: 'flex-end', justifyContent: 'center' },
});
