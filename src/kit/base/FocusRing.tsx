import { StyleSheet, View, type ViewProps } from 'react-native';

import { useKsUiContext } from '@/kit/context';

/** The ring that shows around a control while it is pressed or has the focus. It takes no room of its own. */
export function FocusRing({ isOn, style, ...props }: ViewProps & { isOn: boolean }) {
  const colors = useKsUiContext().themeAwareColors;
  const borderColor = isOn ? colors['ks-input-focus-outline-color'] : 'transparent';
  return <View {...props} style={[styles.ring, style, { borderColor }]} />;
}

const styles = StyleSheet.create({ ring: { borderWidth: 3, borderRadius: 6, padding: 2, margin: -5 } });
