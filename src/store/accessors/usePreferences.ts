import { useAppSelector } from '../hooks';
import { preferencesSlice } from '../slices/preferences';
import { useActions } from './useActions';

export function usePreferences() {
  return { ...useAppSelector(({ preferences }) => preferences), ...useActions(preferencesSlice.actions) };
}
