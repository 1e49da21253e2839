import { device } from '@/platform/device';

import { ensureProtocol, mapsUrl } from './externalUrls';

test.each([
  [' www.example.org/Pad ', 'https://www.example.org/Pad'],
  ['http://example.org', 'http://example.org'],
  ['HTTPS://example.org/Pad', 'https://example.org/Pad'],
  ['//example.org', 'https://example.org'],
  ['example.org/?from=http://other.example', 'https://example.org/?from=http://other.example'],
])('ensureProtocol(%j)', (website, url) => expect(ensureProtocol(website)).toBe(url));

test.each([
  ['ios', 'https:'],
  ['android', 'geo:'],
] as const)('the maps query survives "&" and "#" on %s', (system, protocol) => {
  jest.replaceProperty(device, 'system', system);
  const url = new URL(mapsUrl('Sport & Spel, Markt 1 #2'));
  expect([url.protocol, url.searchParams.get('q')]).toEqual([protocol, 'Sport & Spel, Markt 1 #2']);
});
