import { useIsTextLarge } from '@/shared/useFontSizeMultiplier';

import { hyphen } from './hyphen';

/** In large text a long word may be wider than the phone: then it may break by syllable. */
export function useHyphen() {
  const isTextLarge = useIsTextLarge();
  return <Value>(value: Value) => (isTextLarge ? hyphen(value) : value);
}
