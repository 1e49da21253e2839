import { isSameDay } from 'date-fns/isSameDay';
import { parseISO } from 'date-fns/parseISO';
import { startOfToday } from 'date-fns/startOfToday';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { KsUiCalendar } from '@/components';
import { formatISODate, WEEK_DAYS } from '@/shared/dates';
import { spacing } from '@/theme';

import { bulletsByDay, emptyDay, groupCollectionsByDay } from '../collectionDays';
import { getMonthGridRange, isInPeriod } from '../periods';
import { useCollections } from '../useCollections';
import { exceptionIcon } from './FractionBadge';
import { RecyclingList } from './RecyclingList';
import { TabFrame } from './TabFrame';

export function CalendarTab({ onRecyclingUnavailable }: { onRecyclingUnavailable: () => void }) {
  const [chosenDay, setChosenDay] = useState<Date>(startOfToday);
  const [shownMonth, setShownMonth] = useState(chosenDay);
  const grid = getMonthGridRange(shownMonth);
  const request = useCollections(grid, { onUnavailable: onRecyclingUnavailable });
  const { collections = [] } = request;

  const exceptions = collections
    .filter(({ exceptional }) => exceptional)
    .map(({ timestamp }) => [formatISODate(timestamp), exceptionIcon] as const);
  const ofChosenDay = collections.filter(({ timestamp }) => isSameDay(parseISO(timestamp), chosenDay));
  const day = groupCollectionsByDay(ofChosenDay)[0] ?? emptyDay(chosenDay.toISOString());

  return (
    <TabFrame request={request}>
      <RecyclingList
        ListHeaderComponent={
          <View style={styles.calendar}>
            <KsUiCalendar
              active={chosenDay}
              month={shownMonth.getMonth()}
              year={shownMonth.getFullYear()}
              bullets={bulletsByDay(collections)}
              notificationIconComponents={Object.fromEntries(exceptions)}
              onChange={setChosenDay}
              onViewChange={({ month, year }) => setShownMonth(new Date(year, month))}
              translatedDays={WEEK_DAYS}
            />
          </View>
        }
        data={isInPeriod(chosenDay, grid) ? [day] : []}
        loading={request.isFetching && !request.collections}
      />
    </TabFrame>
  );
}

const styles = StyleSheet.create({ calendar: { padding: spacing['ks-spacing-small'] } });
