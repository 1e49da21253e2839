import { waitFor } from '@testing-library/react-native';

import { fakeBackend, renderHookWithStore } from '@/testing';

import { useAvailableDays } from './useAvailableDays';

test('a failed request is logged without its response', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  fakeBackend({ '/appointment/availabilities': { status: 500, body: { rrn: '85073003328' } } });
  const { result } = renderHookWithStore(() => useAvailableDays({ month: 2, year: 2026 }));
  await waitFor(() => expect(result.current.hasFailed).toBe(true));
  expect(log.mock.calls.join()).toMatch(/Error fetching availabilities 500$/);
});
