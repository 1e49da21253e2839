import { StyleSheet, View, type ViewProps } from 'react-native';

import { LANDSCAPE_WIDTH } from '@/config/constants';

/** A page's content: as wide as the phone, and a centred column on a wide screen. */
export const Container = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[styles.container, style]}>{children}</View>
);

const styles = StyleSheet.create({
  container: { width: '100%', maxWidth: LANDSCAPE_WIDTH, alignSelf: 'center' },
});
