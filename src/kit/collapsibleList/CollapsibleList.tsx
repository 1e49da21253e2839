import { type ReactElement, type ReactNode, useState } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';

import { ksUiTheme } from '@/kit/context';
import { AccentBand } from '@/kit/list/AccentBand';
import { List } from '@/kit/list/List';
import type { ListProps } from '@/kit/list/types';

import { collapse } from './collapse';
import { MeasuredView } from './MeasuredView';
import { type CollapsingHeaderProps, useCollapsingHeader } from './useCollapsingHeader';

type OwnListProps = 'onOffset' | 'contentContainerStyle' | 'ListHeaderComponent';

export type CollapsibleListProps<Item> = Omit<ListProps<Item>, OwnListProps> &
  CollapsingHeaderProps & {
    /** Scrolls away with the list. */
    headerComponent?: ReactNode;
    /** Scrolls with the header, then sticks to the top. */
    stickyComponent?: ReactNode;
    /** Replaces the list. */
    errorComponent?: ReactNode;
    /** Shows the title in the top bar from the start. */
    isTitleAlwaysShown?: boolean;
    containerStyle?: StyleProp<ViewStyle>;
    /** Its top padding is the gap between the header and the first row. */
    contentContainerStyle?: StyleProp<ViewStyle>;
    ListHeaderComponent?: ReactElement | null;
  };

/** A list with a large header that scrolls away. */
export function CollapsibleList<Item>(props: CollapsibleListProps<Item>) {
  const { headerComponent, stickyComponent, errorComponent, headerTitle, headerA11yLabel, ...others } = props;
  const { isTitleAlwaysShown, containerStyle, contentContainerStyle, ListHeaderComponent, ...list } = others;
  const { paddingTop = spacing['ks-spacing-small'], ...content } =
    StyleSheet.flatten(contentContainerStyle) ?? {};

  const { offset, headerHeight, setHeaderHeight, onOffset } = useCollapsingHeader({
    headerTitle,
    headerA11yLabel,
    hasHeader: !!headerComponent,
    isListShown: !errorComponent,
    isTitleAlwaysShown,
  });
  const [barHeight, setBarHeight] = useState(0);
  // Its place below the header is a plain style: an animated one comes a frame later.
  const barStart = headerHeight ?? 0;
  const barShift = useAnimatedStyle(() => ({
    transform: [{ translateY: collapse(offset.get(), barStart).barTop - barStart }],
  }));

  const header = (
    <>
      <MeasuredView onHeight={setHeaderHeight}>
        <AccentBand modOnlyAbove />
        {headerComponent}
      </MeasuredView>
      {!!stickyComponent && <View style={{ height: barHeight }} />}
    </>
  );

  return (
    <View style={[styles.page, containerStyle]}>
      {/* Before the list, so that keyboards and screen readers reach it before the rows. */}
      {!!stickyComponent && (
        <Animated.View style={[styles.bar, { top: barStart }, barShift]}>
          <MeasuredView onHeight={setBarHeight}>{stickyComponent}</MeasuredView>
        </Animated.View>
      )}
      {errorComponent ? (
        <ScrollView
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={(event) => onOffset(event.nativeEvent.contentOffset.y)}
        >
          {header}
          {errorComponent}
        </ScrollView>
      ) : (
        <List
          {...list}
          onOffset={onOffset}
          contentContainerStyle={[styles.content, content]}
          ListHeaderComponent={
            <>
              {header}
              <View style={{ height: paddingTop }} />
              {ListHeaderComponent}
            </>
          }
        />
      )}
    </View>
  );
}

const { colorsRaw, spacing } = ksUiTheme;
const backgroundColor = colorsRaw['ks-white'];

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden', backgroundColor },
  content: { backgroundColor },
  bar: { position: 'absolute', zIndex: 1, right: 0, left: 0 },
});
