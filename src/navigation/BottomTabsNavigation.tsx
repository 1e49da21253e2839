import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';

import { useUnreadNotifications } from '@/features/inbox';
import { useTranslation } from '@/i18n';
import { KsUiTopBarSimple } from '@/kit/core';
import { KsUiBottomNav } from '@/kit/second';
import { tabNavigatorId } from '@/routes/navigation';
import { BottomTabRoutes } from '@/routes/routes';

import { Messages } from './Messages';
import {
  ContactNavigation,
  InboxNavigation,
  OverviewNavigation,
  ProfileNavigation,
  WalletNavigation,
} from './tabStacks';
import { useSharedFiles } from './useSharedFiles';

const Tabs = createBottomTabNavigator();

const tabs = [
  { name: BottomTabRoutes.overviewNavigation, component: OverviewNavigation, text: 'bottomNav.home' },
  { name: BottomTabRoutes.inbox, component: InboxNavigation, text: 'bottomNav.inbox' },
  { name: BottomTabRoutes.wallet, component: WalletNavigation, text: 'bottomNav.wallet' },
  { name: BottomTabRoutes.contact, component: ContactNavigation, text: 'bottomNav.contact' },
  { name: BottomTabRoutes.profile, component: ProfileNavigation, text: 'bottomNav.profile' },
] as const;

export function BottomTabsNavigation() {
  const { t } = useTranslation('nav');
  const { unreadCount } = useUnreadNotifications();
  useSharedFiles();
  const badge = unreadCount > 9 ? '9+' : unreadCount || undefined;

  return (
    <>
      <Messages />
      <Tabs.Navigator
        id={tabNavigatorId}
        tabBar={(props) => <KsUiBottomNav {...props} />}
        screenOptions={{ header: () => <KsUiTopBarSimple /> }}
      >
        {tabs.map(({ name, component, text }) => {
          return (
            <Tabs.Screen
              key={name}
              name={name}
              component={component}
              options={{
                title: t(`${text}.title`),
                tabBarAccessibilityLabel: t(`${text}.a11yLabel`),
                tabBarBadge: name === BottomTabRoutes.inbox ? badge : undefined,
              }}
            />
          );
        })}
      </Tabs.Navigator>
    </>
  );
}
