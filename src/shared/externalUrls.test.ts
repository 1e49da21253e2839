import { device } from '@/platform/device';

import { ensureProtocol, mapsUrl, phoneUrl } from './externalUrls';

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

test.each([
  ['02/000.12.34', 'tel:020001234'],
  ['+32 2 000 12 34', 'tel:+3220001234'],
  ['+32 (0)2 000 12 34', 'tel:+3220001234'],
])('%s is dialled as %s', (phone, url) => {
  expect(phoneUrl(phone)).toBe(url);
});
