import { dateSelectionFor, filterToStartEnd, type NewsDateSelection } from './filter';

test.each<[NewsDateSelection['key'], string, string, string]>([
  ['week', '2025-05-11', '2025-05-05', '2025-05-11'],
  ['month', '2024-02-10', '2024-02-01', '2024-02-29'],
  ['year', '2025-12-31', '2025-01-01', '2025-12-31'],
  ['previousYear', '2025-01-01', '2024-01-01', '2024-12-31'],
  ['period', '2025-03-08', '2025-03-01', '2025-03-08'],
])('"%s" chosen on %s runs from %s to %s', (key, today, start, end) => {
  const now = new Date(`${today}T00:30`);
  expect(filterToStartEnd(dateSelectionFor(key, now), now)).toEqual({ start, end });
});
