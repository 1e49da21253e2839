import assert from 'node:assert/strict';
import { randomBytes } from 'node:crypto';
import type { AddressInfo } from 'node:net';
import { after, afterEach, test } from 'node:test';

import { io } from 'socket.io-client';
import { stdnum } from 'stdnum';
import { extractText } from 'unpdf';

import { day, dayAt } from '../local-backend/clock.ts';
import { sentRequests } from '../local-backend/requestLog.ts';
import { startBackend } from '../local-backend/server.ts';
import { changeSettings } from '../local-backend/settings.ts';
import { onSocketServer } from '../local-backend/sockets.ts';
import { remembered, resetBackend } from '../local-backend/state.ts';
import { citizens } from '../local-backend/world/citizens.ts';

onSocketServer((server) => server.of('/echo').on('connection', (socket) => socket.emit('hello', 'dag')));

const { address, server, close } = await startBackend({ port: 0 });
after(close);
afterEach(resetBackend);

const post = (path: string, body: BodyInit) => fetch(address + path, { method: 'POST', body });
const status = async (path: string) => (await fetch(address + path)).status;

test('the backend listens on loopback only', () => {
  assert.equal((server.address() as AddressInfo).address, '127.0.0.1');
});

test('calls fail as the settings say, until null resets them', async () => {
  const fail = {
    '*': 503,
    'GET /tenant-config': false,
    'GET /tenant-config/messages': { status: 201, body: [null] },
    'GET /tenant-config/{id}': 'never',
  };
  await post('/local/settings', JSON.stringify({ fail }));
  assert.deepEqual(
    await Promise.all(['/bfa/lumex/themes', '/bfa/tenant-config', '/web'].map(status)),
    [503, 200, 200],
  );
  const literal = await fetch(`${address}/bfa/tenant-config/messages`);
  assert.deepEqual([literal.status, await literal.text()], [201, '[null]']);
  await assert.rejects(fetch(`${address}/bfa/tenant-config/demo`, { signal: AbortSignal.timeout(200) }));

  await post('/local/settings', '{"fail": null}');
  assert.equal(await status('/bfa/lumex/themes'), 200);
});

test('a misspelt setting is refused by its name', async () => {
  const response = await post('/local/settings', '{"citizn": "maria"}');
  assert.deepEqual(await response.json(), { statusCode: 400, message: 'Unknown settings: citizn' });
});

test('binary and multipart bodies arrive intact', async () => {
  const bytes = randomBytes(200_000);
  await post('/bfa/upload', bytes);
  assert.deepEqual(sentRequests[0]?.bytes, bytes);

  const form = new FormData();
  form.append('note', 'één');
  form.append('photo', new File([bytes], 'café.png', { type: 'image/png' }));
  await post('/bfa/upload', form);
  assert.deepEqual(sentRequests[1]?.body, { note: 'één' });
  assert.deepEqual(sentRequests[1]?.files, [{ field: 'photo', name: 'café.png', type: 'image/png', bytes }]);
});

test('a feature can attach to the socket server', async () => {
  const socket = io(`${address}/echo`, { transports: ['websocket'] });
  assert.equal(await new Promise((resolve) => socket.once('hello', resolve)), 'dag');
  socket.close();
});

test('sample dates follow the fixed clock in local time, and a reset clears the state', () => {
  changeSettings({ now: '2026-03-27T23:30:00Z' });
  const days = remembered(() => [day()]);
  days().push(dayAt(1, '10:00'));
  assert.deepEqual(days(), ['2026-03-28', '2026-03-29T10:00:00+02:00']);
  resetBackend();
  assert.equal(days().length, 1);
});

test('a sample PDF has the requested title and pages', async () => {
  const response = await fetch(`${address}/web/documents/Attest%20%C3%A9%C3%A9n.pdf?pages=2`);
  const { text } = await extractText(new Uint8Array(await response.arrayBuffer()));
  assert.equal(text.length, 2);
  assert.match(text[1]!, /Pagina 2 van 2[^]*Attest één/);
});

test("the sample citizens' register numbers are valid", () => {
  for (const { person } of Object.values(citizens)) {
    assert.ok(stdnum.BE!.nn!.validate(person.registration!.id!).isValid, person.firstNames?.[0]);
  }
});
