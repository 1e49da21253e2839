import { type Role, StyleSheet } from 'react-native';

import { Text } from '@/platform/text';

/** Browsers allow no label on plain text, so this renders visually hidden text. */
export const Spoken = ({ role, children }: { role?: Role; children: string }) => (
  <Text role={role} style={styles.unseen}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', pointerEvents: 'none' },
});
