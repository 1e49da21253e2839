import { StyleSheet, useWindowDimensions, View, type ViewProps } from 'react-native';

import { LANDSCAPE_WIDTH } from '@/config/constants';

/** A page's content: as wide as the phone, and a centred column on a wide screen. */
export const Container = ({ style, children }: Pick<ViewProps, 'style' | 'children'>) => (
  <View style={[styles.container, style]}>{children}</View>
);

/** What a wide screen leaves free at each side of that column, for rows that go on to the edge. */
export const useColumnInset = () => Math.max(0, (useWindowDimensions().width - LANDSCAPE_WIDTH) / 2);

const styles = StyleSheet.create({
  container: { width: '100%', maxWidth: LANDSCAPE_WIDTH, alignSelf: 'center' },
});
