import { useIsTextLarge } from '@/shared/useFontSizeMultiplier';

import { hyphen } from './hyphen';

/** Hyphenates when the text is large, because a long word may then be wider than the screen. */
export function useHyphen() {
  const isTextLarge = useIsTextLarge();
  return <Value>(value: Value) => (isTextLarge ? hyphen(value) : value);
}
