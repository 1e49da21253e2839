/*
 * Shows the collections of one week, with a selector to change the week and an invitation to turn
 * on reminders. The chosen date determines the week, the week determines the request, and the
 * request feeds both TabFrame and the list. Choosing another week only sets the date, and the rest
 * follows on the next render.
 */
import { parseISO } from 'date-fns/parseISO';
import { useState } from 'react';

import { NotificationsIncentiveToast } from '@/components';
import { useTranslation } from '@/i18n';
import { useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';
import { useIsLandscape } from '@/shared/hooks/useIsLandscape';
import { useNow } from '@/shared/hooks/useNow';
import { tID } from '@/shared/testId';
import { useRecyclingNotificationSettings } from '@/store';

import { groupCollectionsByDay } from '../collectionDays';
import { getWeekRange, isInPeriod } from '../periods';
import { useCollections } from '../useCollections';
import { NoCollections, RecyclingList } from './RecyclingList';
import { TabFrame } from './TabFrame';
import { WeekSelector } from './WeekSelector';

type Props = { initialDate?: Date; onRecyclingUnavailable: () => void };

export function WeekTab({ initialDate, onRecyclingUnavailable }: Props) {
  const now = useNow();
  // Stays undefined until a week is chosen, unless the route gave a date. Until then the week
  // follows `now`.
  const [shownDate, setShownDate] = useState(initialDate);
  const week = getWeekRange(shownDate ?? now);
  const request = useCollections(week, { onUnavailable: onRecyclingUnavailable });
  const { collections = [] } = request;
  // If no timestamp falls in the shown week, the list gets an empty array and shows its empty
  // message, even when `collections` holds other days. An unreadable timestamp compares as false
  // and does not count.
  const hasCollections = collections.some(({ timestamp }) => isInPeriod(parseISO(timestamp), week));

  // On a short screen, a fixed selector and invitation would leave no room for the list: they scroll with it.
  const isLandscape = useIsLandscape();
  // The hook must stay left of `||`. On the right, landscape would skip it and change the order of
  // hooks between renders.
  const isCramped = useIsTextLarge() || isLandscape;
  const selector = <WeekSelector start={week.start} onChange={setShownDate} />;

  return (
    <TabFrame request={request}>
      {!isCramped && selector}
      <RecyclingList
        ListHeaderComponent={isCramped && selector}
        ListEmptyComponent={<NoCollections {...tID('week-tab.text.empty')} />}
        ListFooterComponent={isCramped && <ReminderInvitation />}
        data={hasCollections ? groupCollectionsByDay(collections) : []}
        loading={request.isFetching && !request.collections}
      />
      {!isCramped && <ReminderInvitation />}
    </TabFrame>
  );
}

function ReminderInvitation() {
  const { t } = useTranslation('notifications');
  const { recyclingNotificationSettings, dismissRecyclingNotificationsPrompt } =
    useRecyclingNotificationSettings();
  if (recyclingNotificationSettings.promptDismissed) return null;
  // Closing the toast and following it to the notifications both end the invitation.
  const dismiss = () => void dismissRecyclingNotificationsPrompt();
  return (
    <NotificationsIncentiveToast
      title={t('incentiveToast.recycling.title.value')}
      accessibilityLabel={t('incentiveToast.recycling.title.a11yLabel')}
      onPressClose={dismiss}
      onOpenNotificationsCallback={dismiss}
    />
  );
}
