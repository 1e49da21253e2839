import { isValidElement } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { ksUiTheme } from '@/kit/context';

import { List } from './List';
import type { ListProps } from './types';

export type FlatListProps<Item> = ListProps<Item> & { containerStyle?: StyleProp<ViewStyle> };

/**
 * A virtualised list on white that fills its parent. As in React Native's own list, `stickyHeaderIndices` counts
 * `ListHeaderComponent` as 0, so `[0]` pins the header.
 */
export function FlatList<Item>({ containerStyle, contentContainerStyle, ...props }: FlatListProps<Item>) {
  const { ListHeaderComponent: Header, stickyHeaderIndices } = props;
  const isHeaderPinned = !!Header && !!stickyHeaderIndices?.includes(0);
  // FlashList counts rows only, and can't pin its header.
  const stickyRows = Header
    ? stickyHeaderIndices?.filter((index) => index > 0).map((index) => index - 1)
    : stickyHeaderIndices;
  return (
    <View style={[styles.frame, containerStyle]}>
      {isHeaderPinned && (
        <View style={props.ListHeaderComponentStyle}>{isValidElement(Header) ? Header : <Header />}</View>
      )}
      <List
        {...props}
        ListHeaderComponent={isHeaderPinned ? null : Header}
        stickyHeaderIndices={stickyRows}
        contentContainerStyle={[styles.content, contentContainerStyle]}
      />
    </View>
  );
}

const backgroundColor = ksUiTheme.colorsRaw['ks-white'];

const styles = StyleSheet.create({
  frame: { flex: 1, overflow: 'hidden', backgroundColor },
  content: { backgroundColor },
});
