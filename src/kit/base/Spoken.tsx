import { type Role, StyleSheet, View } from 'react-native';

/**
 * What screen readers say of a text that is drawn in pieces, or that they would misread. It shows nothing and
 * stands before the drawn text, which is `aria-hidden`, in a view of that text's size.
 */
export const Spoken = ({ role, children }: { role?: Role; children: string }) => (
  <View accessible role={role} aria-label={children} style={styles.frame} />
);

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
