import { useEffect, useRef, useState } from 'react';
import { type LayoutRectangle, ScrollView, type ScrollViewInstance, StyleSheet, View } from 'react-native';

import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { Container } from '@/kit/layout/Container';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

import { TabItem, type TabItemProps } from './TabItem';

type TabsProps = {
  tabs: Pick<TabItemProps, 'label' | 'a11yLabel' | 'onPress' | 'active'>[];
  /** Defaults to the tenant's colour. */
  backgroundColor?: string;
  testID?: string;
};

/** Text tabs below a page header. The parent controls the active tab and renders its content. */
export function Tabs({ tabs, backgroundColor, testID }: TabsProps) {
  const colors = useKsUiContext().themeAwareColors;
  const color = backgroundColor && ksUiTheme.colorsContrast(backgroundColor);
  const look = {
    backgroundColor: backgroundColor || colors['ks-accent-color'],
    borderColor: colors['ks-border-color'],
  };

  // With large text the tabs don't all fit, and a swipe or a link can activate one that is out of view.
  const row = useRef<ScrollViewInstance>(null);
  const [rowWidth, setRowWidth] = useState(0);
  const [layouts, setLayouts] = useState<Record<number, LayoutRectangle>>({});
  const shown = layouts[tabs.findIndex(({ active }) => active)];
  useEffect(() => {
    if (!shown || !rowWidth) return;
    const margin = Math.max(0, (rowWidth - shown.width) / 2);
    row.current?.scrollTo({ x: Math.max(0, shown.x - margin), animated: false });
  }, [shown, rowWidth]);

  return (
    <View style={[styles.band, look]}>
      <Container>
        <ScrollView
          ref={row}
          onLayout={({ nativeEvent }) => setRowWidth(nativeEvent.layout.width)}
          horizontal
          role="tablist"
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tabs}
          {...tID('tab-list', { testID })}
        >
          {tabs.map((tab, index) => (
            <TabItem
              key={index}
              {...tab}
              color={color}
              onLayout={({ nativeEvent: { layout } }) =>
                setLayouts((known) => ({ ...known, [index]: layout }))
              }
            />
          ))}
        </ScrollView>
      </Container>
    </View>
  );
}

const styles = StyleSheet.create({
  band: { borderBottomWidth: 1 },
  tabs: { gap: spacing['ks-spacing-normal'], paddingHorizontal: spacing['ks-spacing-small'] },
});
