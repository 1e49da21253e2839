import { StyleSheet, View } from 'react-native';

import { useKsUiContext } from '@/kit/context';

/** A box's hard shadow. Render it before the box, in a view of the same size. */
export function OffsetShadow() {
  const backgroundColor = useKsUiContext().themeAwareColors['ks-text-color'];
  return <View style={[styles.shadow, { backgroundColor }]} />;
}

const styles = StyleSheet.create({
  shadow: { position: 'absolute', top: 3, right: -2, bottom: -3, left: 2, opacity: 0.15 },
});
