import type { LocationEntry } from '@/store/endpoints/address';
import type { TokenResponse } from '@/store/person';

import { answer } from './answer';
import { citizens } from './world/citizens';

async function send(method: string, address: string, body: Record<string, unknown> = {}, token?: string) {
  const { pathname, searchParams: query } = new URL(address, 'http://localhost');
  const headers = token ? { authorization: `Bearer ${token}` } : {};
  const reply = await answer(method, pathname, {
    query,
    body,
    headers,
    files: [],
    bytes: Buffer.alloc(0),
    origin: 'http://localhost:3000',
  });
  return { status: reply.status, text: reply.body.toString() };
}

const sendJson = async <Answer>(...request: Parameters<typeof send>) =>
  JSON.parse((await send(...request)).text) as Answer;

test('literal path segments take precedence over a parameter', async () => {
  expect(await sendJson('GET', '/tenant-config/messages')).toEqual([]);
  expect(await sendJson('GET', '/tenant-config/app/9995')).toMatchObject({ tenantName: 'Korvaal' });
  expect(await sendJson('GET', '/tenant-config/demo')).toMatchObject({ id: 'demo' });
});

test('a tenant record is byte-identical over time, because a change restarts the app', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-01') });
  const first = await send('GET', '/tenant-config/lindemeer');
  jest.setSystemTime(new Date('2026-09-01'));
  expect(await send('GET', '/tenant-config/lindemeer')).toEqual(first);
  jest.useRealTimers();
});

test('a sign-in returns tokens, and a refresh token works only once', async () => {
  const { text } = await send('GET', '/web/sign-in/return?citizen=jonas&state=a-state&result=signed-in');
  const code = /code=([^&]+)/.exec(text)![1];
  const { tokenSet, token } = await sendJson<TokenResponse>(
    'GET',
    `/authorization/callback?code=${code}&state=a-state`,
  );
  expect(await sendJson('GET', '/v2/users/me', {}, token.accessToken)).toMatchObject({ age: 17 });

  const refresh = () => send('POST', '/authorization/refresh', { refreshToken: tokenSet.refreshToken });
  expect((await refresh()).status).toBe(200);
  const again = await refresh();
  expect([again.status, JSON.parse(again.text).statusCode]).toEqual([401, 401]);
});

test.each(Object.values(citizens))('the address search finds $address.street', async ({ address }) => {
  const { street, postalCode, number, index } = address;
  const query = new URLSearchParams({ street, postalCode, number, index });
  expect(await sendJson('GET', `/address?${query}`)).toEqual(address);
});

test('one street lies in two postal codes, and a found place leads back to its address', async () => {
  const found = await sendJson<LocationEntry[]>(
    'GET',
    '/address/location?postalCodes=9995,9996&query=station',
  );
  expect(found.map(({ postalCode }) => postalCode)).toEqual(['9995', '9996']);

  const [house] = await sendJson<LocationEntry[]>(
    'GET',
    '/address/location?query=rene daelemans 4, lindemeer',
  );
  const { lat, lng } = house!.coordinates;
  expect(await sendJson('GET', `/address/reverse-geocode?lat=${lat}&lng=${lng}`)).toEqual({
    street: 'René Daelemansstraat',
    number: '4',
    postalCode: '9997',
    city: 'Lindemeer',
  });
  expect((await send('GET', '/address/reverse-geocode?lat=0&lng=0')).status).toBe(404);
});
