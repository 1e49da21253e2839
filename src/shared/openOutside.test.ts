import { openBrowserSheet, openInBrowser, openWithSystem } from '@/platform/links';

import { composeMail, openInAppBrowser, openOutside } from './openOutside';

jest.mock('@/platform/links', () => ({
  openBrowserSheet: jest.fn(),
  openInBrowser: jest.fn(),
  openWithSystem: jest.fn(),
}));
jest.mock('@/platform/log', () => ({ AppLogger: { error() {} } }));

const web = 'https://mijn.example.org/web';

test.each([
  [web, 'browser'],
  [`${web}/app/ebox/authorize?token=t`, 'browser'],
  // The system compares only the beginning of the path.
  [`${web}site`, 'browser'],
  ['https://mijn.example.org/', 'system'],
  ['https://mijn.example.org.other.example/web', 'system'],
  [`https://other.example/?next=${web}`, 'system'],
  ['mijncivalto://web', 'system'],
  ['tel:7368', 'system'],
  ['javascript:alert(1)', undefined],
])('%s is opened by the %s', async (url, opener) => {
  jest.clearAllMocks();
  expect(await openOutside(url)).toBe(!!opener);
  expect(jest.mocked(openInBrowser).mock.calls).toEqual(opener === 'browser' ? [[url]] : []);
  expect(jest.mocked(openWithSystem).mock.calls).toEqual(opener === 'system' ? [[url]] : []);
});

test.each([
  [{ to: 'mailto:mailto:info@example.org?bcc=x@example.org' }, 'mailto:info@example.org'],
  [
    { to: 'a+b@example.org', subject: 'Zwemmen & meer' },
    'mailto:a%2Bb@example.org?subject=Zwemmen%20%26%20meer',
  ],
])('a mail for %j', async (mail, url) => {
  await composeMail(mail);
  expect(openWithSystem).toHaveBeenLastCalledWith(url);
});

test('the in-app browser opens web pages only', async () => {
  expect(await openInAppBrowser('javascript:alert(1)')).toBe(false);
  expect(await openInAppBrowser('https://example.org')).toBe(true);
  expect(jest.mocked(openBrowserSheet).mock.calls).toEqual([['https://example.org']]);
});
