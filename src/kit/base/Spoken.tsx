import { type Role, StyleSheet, View } from 'react-native';

/**
 * Screen-reader text for content that is rendered in pieces or would be misread. It is invisible. Place it before the
 * visible, `aria-hidden` text, in a view of that text's size.
 */
export const Spoken = ({ role, children }: { role?: Role; children: string }) => (
  <View accessible role={role} aria-label={children} style={styles.frame} />
);

const styles = StyleSheet.create({
  frame: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
});
