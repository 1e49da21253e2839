import { act } from '@testing-library/react-native';

import { openWithSystem } from '@/platform/links';
import { fakeBackend, renderHookWithStore, signedIn } from '@/testing';

import { useLinking } from './useLinking';

jest.mock('@/platform/links', () => {
  const open = jest.fn();
  return { openInBrowser: open, openWithSystem: open };
});

const web = 'https://mijn.example.org/web';
const inWebView = (url: string) => `mijncivalto://webview?url=${encodeURIComponent(url)}`;

test.each([
  [`${web}/a/{token}?t=%7Btoken%7D`, `${web}/a/secret?t=secret`],
  ['https://evil.example/?t={token}', 'https://evil.example/?t={token}'],
  ['https://mijn.example.org%5Cweb%5C@evil.example/?t={token}', `${web}/@evil.example/?t=secret`],
  ['https://a@mijn.example.org/web/?t={token}', 'https://a@mijn.example.org/web/?t={token}'],
  ['cvt://aanvragen?id=a/b==', inWebView(`${web}/app/fyler/a/b`)],
  ['cvt://aanvragen?id=../../api', 'mijncivalto://aanvragen'],
  ['cvt://aanvragen?id=..\\x%23', inWebView(`${web}/app/fyler/..%5Cx%23`)],
])('%s opens %s', async (link, opened) => {
  fakeBackend({ '/authorization/sso-token': { body: { token: 'secret' } }, '/lumex/themes': { body: [] } });
  const { result } = renderHookWithStore(useLinking, { user: signedIn() });
  await act(async () => {
    await result.current.openURL(link);
    // The store notifies the hook a frame later.
    await new Promise((resolve) => setTimeout(resolve, 50));
  });
  expect(openWithSystem).toHaveBeenLastCalledWith(opened);
});
