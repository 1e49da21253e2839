import { recordError } from '@/platform/crash';
import { loadFonts, loadFontsInBackground } from '@/platform/fonts';
import { createValue, useValue } from '@/platform/observable';
import { otherFontFiles, startFontFiles } from '@/theme/fontFiles';

const isSettled = createValue(false);
const report = (problem: unknown) => recordError(problem, 'Loading fonts');

// Not in an effect: this way the fonts load while the rest of the app is being evaluated.
loadFonts(startFontFiles)
  .catch(report)
  .then(() => {
    isSettled.set(true);
    return loadFontsInBackground(otherFontFiles);
  })
  .catch(report);

/** Whether the first screen can render: its fonts have loaded or failed. */
export const useStartFonts = () => useValue(isSettled);
