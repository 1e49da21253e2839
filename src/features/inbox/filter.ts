import { endOfDay } from 'date-fns/endOfDay';
import { endOfYear } from 'date-fns/endOfYear';
import { parseISO } from 'date-fns/parseISO';
import { startOfDay } from 'date-fns/startOfDay';
import { startOfMonth } from 'date-fns/startOfMonth';
import { startOfWeek } from 'date-fns/startOfWeek';
import { startOfYear } from 'date-fns/startOfYear';
import { subYears } from 'date-fns/subYears';

import { NotificationType } from '@/shared/enums';
import { useNow } from '@/shared/hooks/useNow';

import type { EboxItem, InboxNotification } from './records';

export const timeRanges = ['ALL', 'THIS_WEEK', 'THIS_MONTH', 'THIS_YEAR', 'LAST_YEAR', 'CUSTOM'] as const;
type TimeRange = (typeof timeRanges)[number];
export type LabelType = 'PAYMENT' | 'REGISTERED_MAIL';

export type FilterState = {
  selectedPeriod: TimeRange;
  /** Today when undefined. */
  customPeriodStart: Date | undefined;
  customPeriodEnd: Date | undefined;
  labelTypes: LabelType[];
  types: string[];
};

export const initialFilterState: FilterState = {
  selectedPeriod: 'ALL',
  customPeriodStart: undefined,
  customPeriodEnd: undefined,
  labelTypes: [],
  types: [],
};

export type InboxItem = InboxNotification | EboxItem;
export type TypeOption = { type: NotificationType; count: number };

/** Both bounds are exclusive. */
function boundsOf(filter: FilterState, now: Date): { after?: Date; before?: Date } {
  switch (filter.selectedPeriod) {
    case 'ALL':
      return {};
    case 'THIS_WEEK':
      return { after: startOfWeek(now, { weekStartsOn: 1 }) };
    case 'THIS_MONTH':
      return { after: startOfMonth(now) };
    case 'THIS_YEAR':
      return { after: startOfYear(now) };
    case 'LAST_YEAR':
      return { after: startOfYear(subYears(now, 1)), before: endOfYear(subYears(now, 1)) };
    case 'CUSTOM':
      return {
        after: startOfDay(filter.customPeriodStart ?? now),
        before: endOfDay(filter.customPeriodEnd ?? now),
      };
  }
}

const dateOf = (item: InboxItem) => parseISO('receivedAt' in item ? item.receivedAt : item.date);

const hasLabel = (item: InboxItem, label: LabelType) =>
  label === 'PAYMENT' ? 'paymentInfo' in item && !!item.paymentInfo : !!item.registeredMail;

export function filterItems<Item extends InboxItem>(items: readonly Item[], filter: FilterState, now: Date) {
  const { after, before } = boundsOf(filter, now);
  const { types, labelTypes } = filter;
  return items.filter(
    (item) =>
      (!after || dateOf(item) > after) &&
      (!before || dateOf(item) < before) &&
      (types.length === 0 || types.some((type) => 'type' in item && item.type === type)) &&
      (labelTypes.length === 0 || labelTypes.some((label) => hasLabel(item, label))),
  );
}

export function useFilterItems<Item extends InboxItem>(items: readonly Item[], filter: FilterState) {
  return filterItems(items, filter, useNow());
}

export function typeOptionsOf(notifications: readonly InboxNotification[]): TypeOption[] {
  const { FYLER, E_BOX, MELDING, VERVALDAG_BERICHT } = NotificationType;
  return [FYLER, E_BOX, MELDING, VERVALDAG_BERICHT].map((type) => ({
    type,
    count: notifications.filter((notification) => notification.type === type).length,
  }));
}
