import { Platform } from 'react-native';

import { device } from '@/platform/device';

// The gallery renders components outside the app.
const owner = process.env.EXPO_PUBLIC_CATALOGUE ? 'catalogue' : device.bundleId;
const prefix = `${owner}:id/`;

/** A control's test id, prefixed with its parent's if there is one. Android needs the app id as a further prefix. */
export function tID(id: string, parent?: { testID?: string }): { testID?: string } {
  const path = parent?.testID ? `${parent.testID}.${id}` : id;
  const plain = path.startsWith(prefix) ? path.slice(prefix.length) : path;
  if (!plain) return {};
  return { testID: Platform.OS === 'android' ? prefix + plain : plain };
}
