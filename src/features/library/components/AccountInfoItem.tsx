/*
 * Loads the activities of one account and shows them with its alerts, rows for loans and
 * reservations, and the offers that its library has. The query and its refresh run for hidden
 * accounts as well; `isShown` affects the output alone. The rows, the fines and the offers each
 * open a page elsewhere, using urls from the activities or the library's website.
 */
import { type ReactElement, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';

import { ConnectionAlert, KsUiDivider, KsUiTitle } from '@/components';
import { Trans, useTranslation } from '@/i18n';
import { Text } from '@/platform/text';
import { useConnectionContext } from '@/shared/connection';
import { openOutside } from '@/shared/openOutside';
import { tID } from '@/shared/testId';
import { type LibraryAccount, useActivitiesQuery } from '@/store';
import { colorsRaw, rem, spacing, textStyles } from '@/theme';

import { useOpenLibraryPage } from '../useOpenLibraryPage';
import { FinesAlert, StatusAlerts } from './alerts';
import { MenuItem } from './MenuItem';
import { OutsideLink, PrivacyPolicy } from './texts';

type Props = { selectedAccount: LibraryAccount; isShown: boolean; isRefreshing: boolean; testID?: string };

export function AccountInfoItem({ selectedAccount: account, isShown, isRefreshing, testID }: Props) {
  const { t } = useTranslation('culture');
  const openPage = useOpenLibraryPage();
  const { offline } = useConnectionContext();
  // `currentData` is empty until there is data for this very account, so amounts of another one
  // can't show up here.
  const {
    currentData: activities,
    isFetching,
    isError,
    refetch,
  } = useActivitiesQuery({ accountId: account.id });
  // Refetches when `isRefreshing` turns true. As the carousel passes the flag to each page, all
  // accounts are refreshed and not just the one in view.
  useEffect(() => {
    if (isRefreshing) void refetch();
  }, [isRefreshing, refetch]);
  // Must stay below the hooks: React needs the same hooks on each render, and a hidden account has
  // to keep loading.
  if (!isShown) return null;

  const { website, readingTips, movieStreaming } = account.library;
  // While fetching, the badge gets undefined instead of the old amount. As long as there are no
  // activities, a press does nothing, because there is no url to open.
  const row = (name: 'activeLoans' | 'reservations', activity?: { amount: number; url: string }) => (
    <MenuItem
      title={t(`library.overview.${name}.value`)}
      a11yLabel={t(`library.overview.${name}.a11yLabel`)}
      badgeCount={isFetching ? undefined : activity?.amount}
      onPress={() => activity && openPage(activity.url)}
      {...tID(name, { testID })}
    />
  );

  // After a failure without data, the connection alert takes the place of the rows. With earlier
  // data the rows stay, and the alert joins them only when online. A retry sets `isFetching`,
  // which hides the alert and brings the rows back.
  return (
    <View style={accountInfoStyles.page}>
      <StatusAlerts account={account} testID={testID} />
      {activities && activities.fines.amount > 0 && (
        <FinesAlert
          amount={activities.fines.amount}
          onPressDetails={() => openPage(activities.fines.url)}
          testID={testID}
        />
      )}
      {isError && !isFetching && (!activities || !offline) && (
        <ConnectionAlert onRetry={refetch} style={accountInfoStyles.alert} testID={testID} />
      )}
      {(activities || isFetching || !isError) && (
        <View>
          {row('activeLoans', activities?.loans)}
          <KsUiDivider />
          {row('reservations', activities?.holds)}
        </View>
      )}
      {readingTips && (
        <View style={accountInfoStyles.tips}>
          <Offer
            name="tips"
            link={
              <OutsideLink
                label={t('library.overview.tips.body.linkA11yLabel')}
                onPress={() => openPage(`${website}/mijn-bibliotheek/mijnleestipper`)}
              />
            }
          />
        </View>
      )}
      {movieStreaming && (
        <Offer
          name="movies"
          link={
            <OutsideLink
              label={t('library.overview.movies.body.linkA11yLabel')}
              onPress={() => openOutside(`${website}/cinebib`)}
            />
          }
        />
      )}
      <PrivacyPolicy style={[textStyles['body-xsmall'], accountInfoStyles.privacy]} testID={testID} />
    </View>
  );
}

/**
 * `Trans` puts `link` at the spot marked in the translated body, so each language can place it
 * where its sentence needs it.
 */
function Offer({ name, link }: { name: 'tips' | 'movies'; link: ReactElement }) {
  const { t } = useTranslation('culture');
  const id = tID(`library.overview.${name}`);
  return (
    <View>
      <KsUiTitle variant="h4" accessibilityLabel={t(`library.overview.${name}.title.a11yLabel`)} {...id}>
        {t(`library.overview.${name}.title.value`)}
      </KsUiTitle>
      <Text style={textStyles.paragraph} {...tID('body', id)}>
        <Trans i18nKey={`culture:library.overview.${name}.body.value`} components={[link]} />
      </Text>
    </View>
  );
}

const margin = spacing['ks-spacing-small'];

const accountInfoStyles = StyleSheet.create({
  page: { gap: margin, padding: margin },
  alert: { padding: 0 },
  tips: { marginBottom: margin, padding: margin, backgroundColor: colorsRaw['ks-athens-gray-blue'] },
  privacy: { marginTop: margin, lineHeight: rem(2) },
});
