import config from '@/config';
import { createTestStore, fakeBackend } from '@/testing';

import { addressApi } from './address';

const { getAddresses, ReverseGeocode } = addressApi.endpoints;
const typed = { index: 'B', number: '7', postalCode: '9995', street: 'Markt' };

afterEach(() => jest.restoreAllMocks());

test.each([
  ['lindemeer', '?street=Markt&postalCode=9995&nisCodes=49002%2C49003&number=7&index=B'],
  ['kestria', '?street=Markt&postalCode=9995&number=7&index=B'],
])('the edition of %s searches with %s', async (tenant, query) => {
  jest.replaceProperty(config, 'TENANT', tenant);
  jest.replaceProperty(config, 'nisCodes', [49002, 49003]);
  const { requests } = fakeBackend();
  await createTestStore().dispatch(getAddresses.initiate(typed));
  expect(new URL(requests[0]!.url).search).toBe(query);
});

test('an address without a box is kept; unreadable addresses are not', async () => {
  const house = { street: 'Markt', number: '7', postalCode: '9995', streetId: '1005' };
  fakeBackend({
    '/address/addresses': { body: [null, { street: 'Markt' }, house] },
    '/address/reverse-geocode': { body: {} },
  });
  const { dispatch } = createTestStore();
  expect((await dispatch(getAddresses.initiate(typed))).data).toMatchObject([{ ...house, index: '' }]);
  expect((await dispatch(ReverseGeocode.initiate({ lat: 50, lng: 4 }))).isError).toBe(true);
});

test('a house number and a postal code that come as numbers are read as text', async () => {
  const place = { street: 'Markt', number: 7, postalCode: 9995, city: 'Lindemeer' };
  fakeBackend({ '/address/addresses': { body: [place] }, '/address/reverse-geocode': { body: place } });
  const { dispatch } = createTestStore();
  const asText = { ...place, number: '7', postalCode: '9995' };
  expect((await dispatch(getAddresses.initiate(typed))).data).toMatchObject([asText]);
  expect((await dispatch(ReverseGeocode.initiate({ lat: 50, lng: 4 }))).data).toEqual(asText);
});
