import { type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useKsUiContext } from '@/kit/context';
import { tID } from '@/shared/testId';

import { Indicator } from './Indicator';
import { openTab } from './openTab';
import { Tab, type TabIcon } from './Tab';

export type TabBarProps = Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'> & {
  /** By route name. */
  icons: Record<string, TabIcon>;
  /** For a route that has none in `icons`. */
  fallbackIcon?: TabIcon;
  /** Returns the accessibility label of a tab's badge. */
  getBadgeLabel?: (badge: string | number) => string;
  /** The prefix of the test ids. */
  name?: string;
};

/** The bar of a tab navigator: `<Tab.Navigator tabBar={(props) => <TabBar {...props} icons={icons} />}>`. */
export function TabBar(props: TabBarProps) {
  const { state, descriptors, navigation, icons, getBadgeLabel = String, name = 'navigation-bar' } = props;
  const { bottom } = useSafeAreaInsets();
  const backgroundColor = useKsUiContext().themeAwareColors['ks-alt-bg'];

  return (
    <View style={{ backgroundColor, paddingBottom: Math.max(bottom, 14) }} {...tID(name)}>
      <Indicator index={state.index} count={state.routes.length} />
      <View role="toolbar" style={styles.tabs}>
        {state.routes.map((route, index) => {
          const { tabBarLabel, title, tabBarAccessibilityLabel, tabBarBadge } =
            descriptors[route.key]?.options ?? {};
          const label = typeof tabBarLabel === 'string' ? tabBarLabel : (title ?? route.name);
          const spokenLabel = tabBarAccessibilityLabel ?? label;
          return (
            <Tab
              key={route.key}
              icon={icons[route.name] ?? props.fallbackIcon}
              label={label}
              badge={tabBarBadge || undefined}
              aria-label={tabBarBadge ? `${spokenLabel}, ${getBadgeLabel(tabBarBadge)}` : spokenLabel}
              isSelected={index === state.index}
              onPress={() => openTab({ navigation, state, route })}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
              {...tID(`${name}.${route.name}`)}
            />
          );
        })}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({ tabs: { flexDirection: 'row', alignItems: 'flex-end' } });
