import { KESTRIA_ICON_CODEPOINTS } from '@/kit/icon';

/** The icon of a row: its own if the kit has it, else the fallback. A row that asks for neither has none. */
export function chooseIcon(icon?: string, fallback?: string) {
  const isUnknown = icon && !Object.hasOwn(KESTRIA_ICON_CODEPOINTS, icon);
  return isUnknown ? fallback || 'question-mark' : icon || fallback;
}
