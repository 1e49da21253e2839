import { useEffect } from 'react';
import { StyleSheet } from 'react-native';

import { ConnectionAlert, useAction, useLoginContext } from '@/components';
import { useTranslation } from '@/i18n';
import { KsUiAlert } from '@/kit/core';
import { recordError } from '@/platform/crash';
import { useInboxNavigation } from '@/routes/navigation';
import { InboxRoutes } from '@/routes/routes';
import { useOnFocus } from '@/shared/hooks/useOnFocus';
import { tID } from '@/shared/testId';
import { useUser } from '@/store';
import { spacing } from '@/theme';

import { parseEboxError, useEboxListQuery } from '../eboxApi';
import type { EboxItem } from '../records';
import { documentLabel, isMarkedAsPaid, senderName } from '../texts';
import { useEboxConnection } from '../useEboxConnection';
import { EboxEmpty } from './EboxEmpty';
import { InboxList, type PageProps } from './InboxList';
import { InboxTile } from './InboxTile';
import { ItemInfo } from './ItemInfo';
import { ItemLabels } from './ItemLabels';

export function EBoxTab(page: PageProps) {
  const { t } = useTranslation('inbox');
  const { isLoggedIn, person } = useUser();
  const isLinked = person?.eboxActive === true;
  const { currentData, error, isFetching, refetch } = useEboxListQuery(undefined, {
    skip: !isLinked,
    refetchOnMountOrArgChange: true,
  });
  const items = currentData?.items ?? [];
  const { needsNewEBoxConnection } = parseEboxError(error);
  // A skipped query can't be refetched.
  const refresh = isLinked ? () => void refetch() : undefined;
  useOnFocus(() => refresh?.());

  useEffect(() => {
    // Only the status: the response may hold personal data.
    if (error) recordError(new Error(`eBox list failed: ${'status' in error ? error.status : error.name}`));
  }, [error]);

  const isStale = items.length > 0 && (needsNewEBoxConnection || !isLoggedIn) && !isFetching;
  return (
    <InboxList
      {...page}
      items={items}
      Tile={DocumentTile}
      showLabelTypes
      isFetching={isFetching}
      loader={isFetching && !currentData && tID('ebox.list', page)}
      onRefresh={refresh}
      notices={
        <>
          {isStale && <StaleListAlert needsRenewal={needsNewEBoxConnection} onRenewed={refresh} />}
          {currentData?.complete === false && (
            <KsUiAlert
              variant="warning"
              subtitle={t('eBox.incomplete')}
              wrapperStyle={styles.alert}
              {...tID('ebox.incomplete')}
            />
          )}
        </>
      }
      empty={
        error && !needsNewEBoxConnection ? (
          <ConnectionAlert onRetry={refresh} {...tID('ebox.error')} />
        ) : (
          <EboxEmpty
            needsNewEBoxConnection={needsNewEBoxConnection}
            reconnectCallback={refresh}
            {...tID('ebox', page)}
          />
        )
      }
    />
  );
}

/** Above cached documents: what the citizen must do to see new ones. */
function StaleListAlert({ needsRenewal, onRenewed }: { needsRenewal: boolean; onRenewed?: () => void }) {
  const { t } = useTranslation('inbox');
  const renew = useAction(useEboxConnection(onRenewed).handleReconnect);
  const signIn = useLoginContext().ref;
  const texts = needsRenewal ? 'eBox.needRefreshAlert' : 'eBox.loggedOutAlert';
  return (
    <KsUiAlert
      title={t(`${texts}.title.value`)}
      accessibilityLabel={t(`${texts}.title.a11yLabel`)}
      buttonProps={{
        children: t(`${texts}.button.label`),
        accessibilityLabel: t(`${texts}.button.a11yLabel`),
        onPress: () => (needsRenewal ? renew.run() : signIn.current?.showModal()),
      }}
      wrapperStyle={styles.alert}
    />
  );
}

function DocumentTile({ item, testID }: { item: EboxItem; testID?: string }) {
  const { navigate } = useInboxNavigation();
  const id = tID(`ebox.${item.id}`, { testID });
  return (
    <InboxTile
      isUnread={!item.read}
      title={item.subject}
      subtitle={senderName(item)}
      labels={
        <ItemLabels
          isPayment={!!item.paymentInfo}
          isRegisteredMail={item.registeredMail}
          isPaid={isMarkedAsPaid(item.paymentInfo)}
          fontSize="xxs"
          {...id}
        />
      }
      subSection={<ItemInfo date={item.receivedAt} expiresOn={item.expiresAt} />}
      accessibilityLabel={documentLabel(item)}
      onPress={() => navigate(InboxRoutes.eBoxDetail, { id: item.id, timestamp: item.receivedAt })}
      {...id}
    />
  );
}

const styles = StyleSheet.create({ alert: { margin: spacing['ks-spacing-small'] } });
