import { createCvtEmbedIframeHost, createCvtEmbedWebviewHost, type HostOptions } from './hosts';
import { type EmbedEvent, type Listener, matches } from './messages';

const origin = 'https://service.example';

function setUp(options?: HostOptions) {
  const listeners = new Set<Listener>();
  const sent: string[] = [];
  const host = createCvtEmbedWebviewHost(
    { postMessage: (message) => sent.push(JSON.stringify(message)) },
    {
      addEventListener: (_, listener) => listeners.add(listener),
      removeEventListener: (_, listener) => listeners.delete(listener),
    },
    options,
  );
  /** Sends a message as the page, and returns the action and payload of the replies. */
  async function post(action: string, fields: object = {}, from = origin) {
    const envelope = {
      messageId: 1,
      sessionId: 's',
      type: 'civalto-embed-msg',
      source: 'civalto-embed-client',
    };
    const event = { data: { action, ...envelope, ...fields }, origin: from } as EmbedEvent;
    const before = sent.length;
    await Promise.all([...listeners].map((listener) => listener(event)));
    return sent.slice(before).map((text) => [JSON.parse(text).action, JSON.parse(text).payload]);
  }
  return { host, sent, post };
}

async function connected() {
  const world = setUp();
  await Promise.all([world.host.start(), world.post('connect', { payload: { id: 'client' } })]);
  return world;
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
});
afterEach(() => jest.useRealTimers());

test.each([
  ['*', origin, true],
  ['*', '', false],
  ['https://*.example', origin, true],
  ['https://service.example', 'https://serviceXexample', false],
  ['https://service.example', `${origin}.other`, false],
])('the pattern %s on %s gives %s', (pattern, value, result) => expect(matches(pattern, value)).toBe(result));

test('the first reply has its fields in the order of the protocol', async () => {
  const { host, sent } = await connected();
  expect(sent).toEqual([
    '{"action":"connected","messageId":1000000001,"replyTo":1,"sessionId":"s","type":"civalto-embed-msg","source":"civalto-embed-host-webview"}',
  ]);
  expect(host.getSession('s')?.clientId).toBe('client');
});

test.each<[string, object, unknown[], string?]>([
  ['changeStatus', {}, [['done', {}]]],
  ['done', {}, [['done', {}]]],
  ['scheduleNotification', {}, [['done', { data: 'id' }]]],
  ['requestData', { payload: { type: 'one' } }, [['requestedData', { type: 'one', requested: 1 }]]],
  [
    'requestData',
    { payload: { type: 'bad' } },
    [['error', { message: 'Error providing data of type bad: no' }]],
  ],
  ['requestData', { payload: { type: 'unknown' } }, []],
  ['error', {}, []],
  ['connect', { sessionId: 'second' }, []],
  ['changeStatus', { sessionId: 'second' }, []],
  ['changeStatus', {}, [], 'https://other.example'],
])('%s with %j is answered by %j', async (action, fields, replies, from = origin) => {
  const { host, post } = await connected();
  host.provideData('one', () => 1);
  host.provideData('bad', () => Promise.reject(new Error('no')));
  host.subscribe('scheduleNotification', async () => 'id');
  expect(await post(action, fields, from)).toEqual(replies);
});

test('a start fails without a page, for a refused origin, and for an iframe host outside a browser', async () => {
  const silent = setUp().host.start();
  jest.advanceTimersByTime(5000);
  await expect(silent).rejects.toBe('Timeout waiting for next message of type connect (waited 5000ms)');

  const { host, post } = setUp({ allowedHosts: ['https://other.example'] });
  const message = `Client origin is not allowed: ${origin}`;
  const refused = expect(host.start()).rejects.toThrow(message);
  expect(await post('connect')).toEqual([['error', { message }]]);
  await refused;

  expect(() => createCvtEmbedIframeHost()).toThrow('IframeHost can only run in a browser environment');
});

test.each([
  ['done', { data: false }, false],
  ['done', undefined, true],
  ['error', { data: false }, true],
  [undefined, undefined, true],
])('the answer %s %j to leaving gives %s', async (action, payload, mayLeave) => {
  const { host, post } = await connected();
  const result = host.navigation.back();
  if (action) await post(action, { payload, replyTo: 1000000002 });
  jest.advanceTimersByTime(100);
  expect(await result).toBe(mayLeave);
});
