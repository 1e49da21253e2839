/*
 * Puts a page's content in a shared frame of header, offline notice and scroll view, and owns the
 * accounts query behind it. The content comes from the `children` function, which gets the
 * accounts and the state of the pull gesture. A query that fails without accounts swaps that
 * content for a full error screen. One that fails with accounts still in hand keeps the content
 * and, unless the app is offline, puts an alert with a retry above it.
 */
import { type ReactNode, useState } from 'react';
import { RefreshControl, StyleSheet } from 'react-native';

import {
  ConnectionAlert,
  ErrorScreen,
  KsUiContainer,
  KsUiHeader,
  KsUiOffline,
  KsUiScrollView,
} from '@/components';
import { useTranslation } from '@/i18n';
import { useConnectionContext } from '@/shared/connection';
import { useAnnounce } from '@/shared/hooks/useAnnounce';
import { type LibraryAccount, useAccountsQuery } from '@/store';
import { colorsRaw } from '@/theme';

type Props = {
  title: string;
  errorTexts: 'library.overview.error' | 'library.notConnected.error';
  /** `accounts` is undefined during the first load. */
  children: (accounts: LibraryAccount[] | undefined, isRefreshing: boolean) => ReactNode;
  testID?: string;
};

/** A page that loads the citizen's accounts, with pull to refresh and the offline and failed states. */
export function AccountsPage({ title, errorTexts, children, testID }: Props) {
  const { t } = useTranslation('culture');
  const { offline } = useConnectionContext();
  const { data: accounts, isError, refetch } = useAccountsQuery();
  const [isRefreshing, setIsRefreshing] = useState(false);
  // An error alone is not enough: with accounts from an earlier load, the old content stays
  // usable.
  const hasFailed = isError && !accounts;
  useAnnounce(hasFailed && t(`${errorTexts}.subtitle`));

  // The spinner follows this state and not the query's own, so a retry from the alert or the error
  // screen reloads without showing it.
  async function refresh() {
    setIsRefreshing(true);
    await refetch();
    setIsRefreshing(false);
  }

  // Pulling is disabled during the first load only, when there are neither accounts nor an error.
  const refreshControl = (
    <RefreshControl
      enabled={!!accounts || isError}
      refreshing={isRefreshing}
      onRefresh={refresh}
      tintColor={colorsRaw['ks-white']}
    />
  );
  return (
    <KsUiScrollView contentContainerStyle={styles.page} props={{ refreshControl }}>
      <KsUiHeader modColorConfig title={title} testID={testID} />
      <KsUiContainer>
        <KsUiOffline />
      </KsUiContainer>
      {isError && accounts && !offline && <ConnectionAlert onRetry={refetch} testID={testID} />}
      {hasFailed ? (
        <ErrorScreen
          title={t(`${errorTexts}.title`)}
          subTitle={t(`${errorTexts}.subtitle`)}
          ctaLabel={t(`${errorTexts}.cta.value`)}
          ctaA11yLabel={t(`${errorTexts}.cta.a11yLabel`)}
          callback={refetch}
        />
      ) : (
        children(accounts, isRefreshing)
      )}
    </KsUiScrollView>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: colorsRaw['ks-white'] } });
