import { StyleSheet, View } from 'react-native';

import { useKsUiContext } from '@/kit/context';

/** The tenant's colour behind a list's header, and above it for overscroll. */
export function AccentBand({ modOnlyAbove }: { modOnlyAbove?: boolean }) {
  const backgroundColor = useKsUiContext().themeAwareColors['ks-accent-color'];
  return <View style={[styles.band, modOnlyAbove && styles.above, { backgroundColor }]} />;
}

const styles = StyleSheet.create({
  band: { position: 'absolute', right: 0, bottom: 0, left: 0, height: 500 },
  above: { bottom: '100%' },
});
