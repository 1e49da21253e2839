import { findById, findByTime, toDocumentId } from './findDocument';

const items = [
  { id: 'a=1', receivedAt: '2026-03-11T08:00:00Z' },
  { id: 'b', receivedAt: '2026-03-11T09:00:00Z' },
  { id: 'c', receivedAt: '2026-03-11T09:05:00Z' },
];

test.each([
  ['a%3D1', 'a=1'],
  ['%', undefined],
  [undefined, undefined],
])('the id %s finds %s', (id, found) => expect(findById(items, id)?.id).toBe(found));

test.each([
  ['the exact time, though two are near', '2026-03-11T09:05:00Z', 'c'],
  ['two in the window', '2026-03-11T09:06:00Z', undefined],
  ['just under 11 minutes before', '2026-03-11T08:10:59Z', 'a=1'],
  ['11 minutes before', '2026-03-11T08:11:00Z', undefined],
  ['30 seconds after', '2026-03-11T07:59:30Z', 'a=1'],
  ['an unreadable time', 'gisteren', undefined],
])('%s', (_, timestamp, found) => expect(findByTime(items, timestamp)?.id).toBe(found));

test.each(['', '..', '%2e%2E', ['a'], undefined])('%j is not a document id', (id) => {
  expect(toDocumentId(id)).toBeUndefined();
});
