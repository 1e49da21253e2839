import {
  getCalendarPermissions,
  getCalendars,
  getDefaultCalendarSync,
  requestCalendarPermissions,
} from 'expo-calendar';
import { Platform } from 'react-native';

import { chooseCalendar } from './chooseCalendar';
import type { Calendar } from './types';

export const getCalendarPermission: Calendar['getCalendarPermission'] = async () =>
  (await getCalendarPermissions()).status;

export const requestCalendarPermission: Calendar['requestCalendarPermission'] = async () =>
  (await requestCalendarPermissions()).status;

export const findWritableCalendar: Calendar['findWritableCalendar'] = async () =>
  Platform.OS === 'ios' ? getDefaultCalendarSync() : chooseCalendar(await getCalendars());
