import { type Role, StyleSheet } from 'react-native';

import { Text } from '@/platform/text';

/** A browser allows no label on a plain text, but reads a text that is too small to see. */
export const Spoken = ({ role, children }: { role?: Role; children: string }) => (
  <Text role={role} style={styles.unseen}>
    {children}
  </Text>
);

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, overflow: 'hidden', pointerEvents: 'none' },
});
