import { act } from '@testing-library/react-native';

import { renderHookWithStore } from '@/testing';

import { usePreferences } from './usePreferences';

test('a setter changes the preferences and keeps its identity', () => {
  const { result } = renderHookWithStore(usePreferences);
  const { setNewsPreferences } = result.current;
  act(() => void setNewsPreferences({ selectedPreferences: ['sport'], selectedTenants: [] }));
  expect(result.current.newsPreferences.selectedPreferences).toEqual(['sport']);
  expect(result.current.setNewsPreferences).toBe(setNewsPreferences);
});
