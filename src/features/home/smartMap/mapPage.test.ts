import { mapUrl, readMapMessage } from './mapPage';

test.each([
  ['https://example.org/map?platform=web&zoom=3#park', 'https://example.org/map?platform=ios&zoom=3#park'],
  ['https://example.org/map', 'https://example.org/map?platform=ios'],
  ['/map', undefined],
  ['', undefined],
  [undefined, undefined],
])('the map URL for %s', (configured, expected) => {
  expect(mapUrl(configured, 'ios')).toBe(expected);
});

test.each([
  ['{"url":"https://example.org","type":"osa.close"}', 'https://example.org', true],
  ['{"url":7,"type":"osa.close"}', undefined, true],
  ['{"type":"osa.zoom"}', undefined, false],
  ['null', undefined, false],
  ['not JSON', undefined, false],
])('the message %s', (data, link, closes) => {
  expect(readMapMessage(data)).toEqual({ link, closes });
});
