import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ksUiTheme } from '@/kit/context';

import { List } from './List';
import type { ListProps } from './types';

export type FlatListProps<Item> = ListProps<Item> & { containerStyle?: StyleProp<ViewStyle> };

/** A list of any length on white, that fills the room it gets. */
export const FlatList = <Item,>({ containerStyle, contentContainerStyle, ...props }: FlatListProps<Item>) => (
  <View style={[styles.frame, containerStyle]}>
    <List {...props} contentContainerStyle={[styles.content, contentContainerStyle]} />
  </View>
);

const backgroundColor = ksUiTheme.colorsRaw['ks-white'];

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden', backgroundColor },
  content: { backgroundColor },
});
