import { Platform } from 'react-native';

import { device } from '@/platform/device';

import { tID } from './testId';

const prefix = `${device.bundleId}:id/`;

test.each([
  ['toast.message', undefined, 'toast.message'],
  ['badge', { testID: 'tile' }, 'tile.badge'],
  ['badge', { testID: `${prefix}tile` }, 'tile.badge'],
  ['badge', { testID: '' }, 'badge'],
])('%s under %o', (id, parent, expected) => {
  expect(tID(id, parent)).toEqual({ testID: expected });
  jest.replaceProperty(Platform, 'OS', 'android');
  expect(tID(id, parent)).toEqual({ testID: prefix + expected });
  jest.restoreAllMocks();
});

test('an empty id gives no test id', () => expect(tID('')).toEqual({}));
