import { act } from '@testing-library/react-native';

import { fakeBackend, renderHookWithStore } from '@/testing';

import { usePointLookup } from './usePointLookup';

test('the newest point wins, also when its response comes first', async () => {
  const responders: (() => void)[] = [];
  fakeBackend({
    '/address/reverse-geocode': ({ url }) =>
      new Promise((resolve) => {
        const street = `Straat ${new URL(url).searchParams.get('lat')}`;
        responders.push(() => resolve({ body: { street } }));
      }),
  });
  const onFound = jest.fn();
  const { result } = renderHookWithStore(() => usePointLookup(undefined, onFound));

  await act(async () => {
    const [older, newer] = [1, 2].map((latitude) => result.current.choose({ latitude, longitude: 4 }));
    while (responders.length < 2) await new Promise(requestAnimationFrame);
    responders[1]!();
    await newer;
    responders[0]!();
    await older;
  });
  expect(onFound.mock.calls).toEqual([[{ lat: 2, lng: 4, address: { street: 'Straat 2' } }]]);
});

test('a position that arrives after another point was chosen is dropped', async () => {
  fakeBackend({ '/address/reverse-geocode': () => ({ body: { street: 'Markt' } }) });
  const onFound = jest.fn();
  const { result } = renderHookWithStore(() => usePointLookup(undefined, onFound));

  await act(async () => {
    const tap = () => result.current.choose({ latitude: 2, longitude: 4 });
    const position = Promise.resolve()
      .then(tap)
      .then(() => ({ latitude: 1, longitude: 4 }));
    await result.current.chooseWhenKnown(position);
  });
  expect(onFound.mock.calls).toEqual([[{ lat: 2, lng: 4, address: { street: 'Markt' } }]]);
});
