/** @jest-environment jsdom */

/** Reloads the module and keeps `sessionStorage`, as a page load does. */
const loadPage = () => {
  jest.resetModules();
  return jest.requireActual<typeof import('./start')>('./start');
};
const link = 'mijncivalto://brievenbus';

beforeEach(() => {
  sessionStorage.clear();
  jest.spyOn(performance, 'now').mockReturnValue(500);
});

test('the launch intent is consumed once', () => {
  loadPage().startWith({ link });
  const page = loadPage();
  expect([page.startedWith('link'), page.startedWith('link')]).toEqual([link, link]);
  expect(page.startedWith('push')).toBeUndefined();
  expect(loadPage().startedWith('link')).toBeUndefined();
});

test('the launch intent survives an early restart, but not a late one', () => {
  loadPage().startWith({ link });
  for (const expected of [link, link, undefined]) {
    const page = loadPage();
    expect(page.startedWith('link')).toBe(expected);
    page.keepStartOverRestart();
  }
});
