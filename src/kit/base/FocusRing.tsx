import { StyleSheet, View, type ViewProps } from 'react-native';

import { useKsUiContext } from '@/kit/context';

/** The outline of a pressed or focused control. It doesn't affect layout. */
export function FocusRing({ isOn, style, ...props }: ViewProps & { isOn: boolean }) {
  const colors = useKsUiContext().themeAwareColors;
  const borderColor = isOn ? colors['ks-input-focus-outline-color'] : 'transparent';
  return <View {...props} style={[styles.ring, style, { borderColor }]} />;
}

const styles = StyleSheet.create({ ring: { borderWidth: 3, borderRadius: 6, padding: 2, margin: -5 } });
