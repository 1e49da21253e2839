import { hyphen } from '@/platform/text/hyphen';
import { useFontSizeMultiplier, useIsTextLarge } from '@/shared/hooks/useFontSizeMultiplier';

/**
 * Hyphenates the words that may not fit on a line in large text; shorter ones wrap whole, which reads better.
 * `minWordLength` is the shortest such word at 200% on the narrowest phone.
 */
export function useHyphen(minWordLength = 8) {
  const isTextLarge = useIsTextLarge();
  const length = Math.round((minWordLength * 2) / useFontSizeMultiplier());
  return <Value>(value: Value) => (isTextLarge ? hyphen(value, length) : value);
}
