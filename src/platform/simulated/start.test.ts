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

test('what opens the app is used once', () => {
  loadPage().startWith({ link });
  const page = loadPage();
  expect([page.startedWith('link'), page.startedWith('link')]).toEqual([link, link]);
  expect(page.startedWith('push')).toBeUndefined();
  expect(loadPage().startedWith('link')).toBeUndefined();
});

test('the restart of a fresh start opens the app with it again, a later restart does not', () => {
  loadPage().startWith({ link });
  for (const expected of [link, link, undefined]) {
    const page = loadPage();
    expect(page.startedWith('link')).toBe(expected);
    page.keepStartOverRestart();
  }
});
