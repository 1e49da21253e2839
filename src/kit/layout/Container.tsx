import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';

import { LANDSCAPE_WIDTH } from '@/config/constants';

/** A page's content: full width on a phone, a centred column on a wide screen. */
export const Container = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[styles.container, style]}>{children}</View>
);

/** The margin on each side of that column, for rows that extend to the screen's edge. */
export const useColumnInset = () => Math.max(0, (useWindowDimensions().width - LANDSCAPE_WIDTH) / 2);

const styles = StyleSheet.create({
  container: { width: '100%', maxWidth: LANDSCAPE_WIDTH, alignSelf: 'center' },
});
