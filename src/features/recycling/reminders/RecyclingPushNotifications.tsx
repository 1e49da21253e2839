import { useEffect, useRef } from 'react';

import { useRecyclingNotificationSettings, useUser } from '@/store';

import { addressKey, useUpcomingCollections } from '../useCollections';
import { planReminders } from './reminderPlan';
import { replaceReminders } from './scheduling';

/** Keeps the phone's scheduled reminders in line with the address, the collections and the settings. */
export function RecyclingPushNotifications() {
  const { address } = useUser();
  const { enabled, dayBefore, dayOf } = useRecyclingNotificationSettings().recyclingNotificationSettings;
  const isActive = enabled && !!address?.municipalityId && (dayBefore.enabled || dayOf.enabled);
  const { collections } = useUpcomingCollections({ skip: !isActive });
  const place = addressKey(address);
  const lastPlace = useRef(place);

  useEffect(() => {
    const hasMoved = place !== lastPlace.current;
    lastPlace.current = place;
    // A pending, failed or empty response leaves the reminders of an unchanged address alone.
    if (isActive && !hasMoved && !collections?.length) return;
    void replaceReminders(
      isActive && collections ? planReminders(collections, { dayBefore, dayOf }, new Date()) : [],
    );
  }, [isActive, place, collections, dayBefore, dayOf]);

  return null;
}
