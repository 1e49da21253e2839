import { CVT_WEB_INIT_SCRIPT, POSTMESSAGE_FORWARDING } from './scripts';

const scripts = { page: CVT_WEB_INIT_SCRIPT, embed: POSTMESSAGE_FORWARDING };
const own = 'https://own.example';
const other = 'https://other.example';

test.each([
  ['page', own, { type: 'cvt-open-embed' }, true],
  ['page', other, { type: 'cvt-open-embed' }, false],
  ['page', other, { type: Object('cvt-open-embed') }, false],
  ['page', other, { href: 'data:application/pdf;base64,AA==' }, false],
  ['page', other, { action: 'FORM_FINISHED' }, true],
  ['embed', own, { action: 'connect' }, true],
  ['embed', other, { action: 'connect' }, false],
] as const)('the %s script forwards from %s the message %j: %s', (script, origin, data, isForwarded) => {
  const postMessage = jest.fn();
  const globals = {
    window: {
      ReactNativeWebView: { postMessage },
      addEventListener: (_: string, listener: (event: object) => void) => listener({ data, origin }),
    },
    document: { head: { append() {} }, createElement: () => ({}), querySelector: () => null },
    location: { origin: own },
    XMLHttpRequest: class {},
  };
  new Function(...Object.keys(globals), scripts[script])(...Object.values(globals));
  expect(postMessage.mock.calls).toEqual(isForwarded ? [[JSON.stringify(data)]] : []);
});
