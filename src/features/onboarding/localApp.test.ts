import { isAppInfo, storeUrls } from './localApp';

const app = { name: 'Lindemeer', ios: 'id4?l=nl', android: 'org.example.lindemeer' };

test.each([
  ['ios', app, ['itms-apps://apps.apple.com/app/id4?l=nl', 'https://apps.apple.com/app/id4?l=nl']],
  [
    'android',
    app,
    [
      'market://details?id=org.example.lindemeer',
      'https://play.google.com/store/apps/details?id=org.example.lindemeer',
    ],
  ],
  ['ios', { ...app, ios: undefined }, []],
  ['android', { ...app, android: '' }, []],
  ['android', null, []],
] as const)('the store pages on %s of %j', (system, appInfo, urls) => {
  expect(storeUrls(appInfo, system)).toEqual(urls);
});

test.each([null, undefined, 'Lindemeer', {}, { name: '' }, { name: 4 }])('%j is not an app', (value) => {
  expect(isAppInfo(value)).toBe(false);
});
