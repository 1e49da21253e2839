import { useTranslation } from '@/i18n';

import type { TabIcon } from './Tab';
import { TabBar, type TabBarProps } from './TabBar';

/** The home tab takes the fallback icon. */
const icons: Record<string, TabIcon> = {
  inbox: { name: 'alarm' },
  wallet: { name: 'safe', size: 20 },
  contact: { name: 'question-mark' },
  profile: { name: 'user' },
};

export function SecondTabBar(props: Pick<TabBarProps, 'state' | 'descriptors' | 'navigation'>) {
  const { t } = useTranslation('nav');
  return (
    <TabBar
      {...props}
      name="bottom-nav"
      icons={icons}
      fallbackIcon={{ name: 'places-home' }}
      getBadgeLabel={(count) => t('bottomNav.inbox.badgeA11yLabel', { count })}
    />
  );
}
