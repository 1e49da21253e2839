import { ScrollView, StyleSheet, View } from 'react-native';

import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { Container } from '@/kit/layout/Container';
import { tID } from '@/shared/testId';
import { spacing } from '@/theme';

import { TabItem, type TabItemProps } from './TabItem';

type TabsProps = {
  tabs: Pick<TabItemProps, 'label' | 'a11yLabel' | 'onPress' | 'active'>[];
  /** In place of the tenant's colour. */
  backgroundColor?: string;
  testID?: string;
};

/** Text tabs under a page's header. The page keeps which one is active and shows what belongs to it. */
export function Tabs({ tabs, backgroundColor, testID }: TabsProps) {
  const colors = useKsUiContext().themeAwareColors;
  const color = backgroundColor && ksUiTheme.colorsContrast(backgroundColor);
  const look = {
    backgroundColor: backgroundColor || colors['ks-accent-color'],
    borderColor: colors['ks-border-color'],
  };
  return (
    <View style={[styles.band, look]}>
      <Container>
        <ScrollView
          horizontal
          role="tablist"
          bounces={false}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.tabs}
          {...tID('tab-list', { testID })}
        >
          {tabs.map((tab, index) => (
            <TabItem key={index} {...tab} color={color} />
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
