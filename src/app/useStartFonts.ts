import { loadAsync, useFonts } from 'expo-font';
import { useEffect } from 'react';

import { recordError } from '@/platform/crash';
import { fontFiles, startFontFiles } from '@/theme/fontFiles';

/** Whether the first screen can render: its fonts have loaded or failed. The other fonts load afterwards. */
export function useStartFonts() {
  const [isLoaded, error] = useFonts(startFontFiles);
  const isSettled = isLoaded || !!error;

  useEffect(() => {
    if (isSettled) loadAsync(fontFiles).catch((problem: unknown) => recordError(problem, 'Loading fonts'));
  }, [isSettled]);

  return isSettled;
}
