import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { FilterButton, KsUiHeader, KsUiTabList, Pager } from '@/components';
import { useTranslation } from '@/i18n';
import type { ScreenProps } from '@/routes/navigation';
import { InboxTabs } from '@/routes/routes';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { rem } from '@/theme';

import { EBoxTab } from '../components/EBoxTab';
import { NotificationTab } from '../components/NotificationTab';
import { useLinkedItem } from '../useLinkedItem';
import { useUnreadNotifications } from '../useUnreadNotifications';

const toPage = (value: unknown) => Object.values(InboxTabs).find((page) => String(page) === String(value));

/** The current page. It follows the params whenever their `activeTab` or `requestId` changes. */
function usePage(activeTab: InboxTabs | undefined, requestId: unknown) {
  const request = `${activeTab} ${requestId}`;
  const [page, setPage] = useState(activeTab ?? InboxTabs.notifications);
  const [applied, setApplied] = useState(request);
  if (applied !== request) {
    setApplied(request);
    setPage(activeTab ?? page);
  }
  return [page, setPage] as const;
}

export function Inbox({ route: { params } }: ScreenProps<'inbox-overview'>) {
  const { t } = useTranslation('inbox');
  const { isLoggedIn } = useUser();
  const { unreadInboxCount, unreadEboxCount } = useUnreadNotifications();
  const [page, setPage] = usePage(toPage(params?.activeTab), params?.requestId);
  const [pageWithFilter, setPageWithFilter] = useState<InboxTabs>();
  const isTextLarge = useIsTextLarge();
  useLinkedItem(params);

  const tab = (name: keyof typeof InboxTabs, unread: number) => ({
    label: t(`tabs.${name}.title`) + (unread > 0 ? ` (${unread})` : ''),
    a11yLabel: t(`tabs.${name}.a11yLabel`),
    active: page === InboxTabs[name],
    onPress: () => setPage(InboxTabs[name]),
  });
  const pageProps = (own: InboxTabs) => ({
    filtersVisible: pageWithFilter === own,
    onCloseFilter: () => setPageWithFilter(undefined),
    ...tID('inbox'),
  });

  return (
    <View style={styles.screen}>
      <KsUiHeader
        title={t('title.value')}
        titleAccessibilityLabel={t('title.a11yLabel')}
        // With large text, the largest heading doesn't fit a narrow phone.
        titleVariant={isTextLarge ? 'h2' : 'h1'}
        modColorConfig
        headerRight={
          isLoggedIn && (
            <View style={styles.headerButton}>
              <FilterButton onPress={() => setPageWithFilter(page)} {...tID('news-overview')} />
            </View>
          )
        }
        {...tID('inbox')}
      />
      <KsUiTabList
        tabs={[tab('notifications', unreadInboxCount), tab('eBox', unreadEboxCount)]}
        {...tID('inbox')}
      />
      <Pager index={page} onIndexChange={(index) => setPage(toPage(index) ?? page)}>
        <NotificationTab {...pageProps(InboxTabs.notifications)} />
        <EBoxTab {...pageProps(InboxTabs.eBox)} />
      </Pager>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  headerButton: { marginLeft: 'auto', marginRight: -rem(1.5) },
});
