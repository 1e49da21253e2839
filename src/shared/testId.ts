import { Platform } from 'react-native';

import { device } from '@/platform/device';

// The component catalogue draws components outside the app.
const owner = process.env.EXPO_PUBLIC_CATALOGUE ? 'catalogue' : device.bundleId;
const prefix = `${owner}:id/`;

/** The test id of a control, under its parent's when there is one. Android wants the app's id before it. */
export function tID(id: string, parent?: { testID?: string }): { testID?: string } {
  const path = parent?.testID ? `${parent.testID}.${id}` : id;
  const plain = path.startsWith(prefix) ? path.slice(prefix.length) : path;
  if (!plain) return {};
  return { testID: Platform.OS === 'android' ? prefix + plain : plain };
}
