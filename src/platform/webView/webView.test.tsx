import { render, screen } from '@testing-library/react-native';

import { WebView } from '.';

const url = 'https://mijn.example.org/web/app';

test.each([
  ['iOS', { isTopFrame: true, navigationType: 'other' }],
  ['Android', {}],
])('on %s, only redirects of the first load count as such, and messages name their origin', (_, details) => {
  const onShouldStartLoad = jest.fn(() => false);
  const onMessage = jest.fn();
  render(<WebView url={url} testID="view" onShouldStartLoad={onShouldStartLoad} onMessage={onMessage} />);
  const library = screen.getByTestId('view').props;
  const load = (url: string) => library.onShouldStartLoadWithRequest({ url, ...details });

  expect([load(url), load(`${url}/redirected`)]).toEqual([true, false]);
  library.onLoadEnd({ nativeEvent: { url } });
  load(url);
  expect(onShouldStartLoad.mock.calls).toMatchObject([[{ isFirstLoad: true }], [{ isFirstLoad: false }]]);

  library.onMessage({ nativeEvent: { data: 'hello', url: 'https://other.example/page?token=secret' } });
  expect(onMessage).toHaveBeenCalledWith({
    data: 'hello',
    origin: 'https://other.example',
    isFirstLoad: false,
  });
});

test('on iOS, a reload and a jump within the page are never refused', () => {
  render(<WebView url={url} testID="view" onShouldStartLoad={() => false} />);
  const library = screen.getByTestId('view').props;
  const shown = `${url}/redirected?step=1`;
  library.onLoadEnd({ nativeEvent: { url: shown } });
  const load = (url: string, navigationType: string, isTopFrame = true) =>
    library.onShouldStartLoadWithRequest({ url, isTopFrame, navigationType });
  expect([load(shown, 'reload'), load(`${shown}#contact`, 'click')]).toEqual([true, true]);
  expect([load(shown, 'reload', false), load(`${url}#contact`, 'click')]).toEqual([false, false]);
});

test('on a phone, a file URL is a load error', () => {
  const onError = jest.fn();
  render(<WebView url="file:///etc/hosts" testID="view" onError={onError} />);
  expect(screen.queryByTestId('view')).toBeNull();
  expect(onError).toHaveBeenCalledTimes(1);
});
