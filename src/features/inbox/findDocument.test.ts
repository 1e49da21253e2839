import { findDocument, toDocumentId } from './findDocument';

const items = [
  { id: 'a=1', receivedAt: '2026-03-11T08:00:00Z' },
  { id: 'b', receivedAt: '2026-03-11T09:00:00Z' },
  { id: 'c', receivedAt: '2026-03-11T09:05:00Z' },
];

test.each([
  ['an encoded id, before the time', 'a%3D1', '2026-03-11T09:00:00Z', 'a=1'],
  ['an id that does not decode', '%', undefined, undefined],
  ['the exact time, though two are near', 'x', '2026-03-11T09:05:00Z', 'c'],
  ['two in the window', 'x', '2026-03-11T09:06:00Z', undefined],
  ['just under 11 minutes before', 'x', '2026-03-11T08:10:59Z', 'a=1'],
  ['11 minutes before', 'x', '2026-03-11T08:11:00Z', undefined],
  ['30 seconds after', undefined, '2026-03-11T07:59:30Z', 'a=1'],
  ['an unreadable time', 'x', 'gisteren', undefined],
])('%s', (_, id, timestamp, found) => {
  expect(findDocument(items, id, timestamp)?.id).toBe(found);
});

test.each(['', '..', '%2e%2E', ['a'], undefined])('%j is not a document id', (id) => {
  expect(toDocumentId(id)).toBeUndefined();
});
