import { useTranslation } from '@/i18n';

import type { TabIcon } from './Tab';
import { TabBar, type TabBarProps } from './TabBar';

const icons: Record<string, TabIcon> = {
  'overview-navigation': { name: 'places-home' },
  inbox: { name: 'alarm' },
  wallet: { name: 'safe', size: 20 },
  contact: { name: 'question-mark' },
  profile: { name: 'user' },
};

/** The app's tabs. */
export function SecondTabBar(props: Pick<TabBarProps, 'state' | 'descriptors' | 'navigation'>) {
  const { t } = useTranslation('nav');
  return (
    <TabBar
      {...props}
      name="bottom-nav"
      icons={icons}
      getBadgeLabel={(count) => t('bottomNav.inbox.badgeA11yLabel', { count })}
    />
  );
}
