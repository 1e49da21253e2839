import config from '@/config';
import { setCollecting } from '@/platform/analytics';
import { recordError } from '@/platform/crash';
import { FeatureFlags } from '@/shared/enums';
import { createTestStore } from '@/testing';

import { setCanCollectUserData } from './slices/app';

const mockService = { init: jest.fn(), captureException: jest.fn(), close: jest.fn() };
jest.mock('@sentry/react-native', () => mockService);
jest.mock('@/platform/analytics', () => ({ setCollecting: jest.fn() }));

afterEach(() => jest.restoreAllMocks());

test('withdrawing the consent stops the crash reports', () => {
  process.env.EXPO_PUBLIC_CRASH_DSN = 'https://key@crashes.example.org/1';
  const { dispatch } = createTestStore();
  dispatch(setCanCollectUserData(true));
  recordError(new Error('with consent'));
  dispatch(setCanCollectUserData(false));
  recordError(new Error('without consent'));
  expect(mockService.captureException.mock.calls).toEqual([[new Error('with consent'), undefined]]);
  expect(mockService.close).toHaveBeenCalledTimes(1);
});

test.each([
  [[FeatureFlags.COLLECT_USER_DATA], true],
  [[], false],
])('with consent, a tenant with the features %j collects analytics: %s', (features, collects) => {
  jest.replaceProperty(config, 'features', features);
  createTestStore().dispatch(setCanCollectUserData(true));
  expect(setCollecting).toHaveBeenLastCalledWith(collects);
});
