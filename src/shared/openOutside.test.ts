import { openBrowserSheet, openWithSystem } from '@/platform/links';

import { composeMail, openInAppBrowser } from './openOutside';

jest.mock('@/platform/links', () => ({ openBrowserSheet: jest.fn(), openWithSystem: jest.fn() }));
jest.mock('@/platform/log', () => ({ AppLogger: { error() {} } }));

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
