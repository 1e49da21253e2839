import { cloneElement, type ReactElement } from 'react';
import { useTranslation as useLibraryTranslation } from 'react-i18next';

import { useFontScale } from '@/platform/display';
import { breakLongWords } from '@/platform/text/longWords';

import type { Namespace, TextKey, Translate } from './types';

/** Translates keys of one namespace, and "namespace:path" keys of the others. */
export function useTranslation<Name extends Namespace = 'common'>(namespace?: Name) {
  const { t, i18n } = useLibraryTranslation(namespace);
  return { t: t as unknown as Translate<Name>, i18n };
}

type TransProps = { i18nKey: TextKey; components: ReactElement[]; values?: Record<string, unknown> };

/**
 * A text with links: the part between <0> and </0> becomes the first component's children. The library's own `Trans`
 * renders nothing in the browser build.
 */
export function Trans({ i18nKey, components, values }: TransProps) {
  const { t } = useTranslation();
  const fontScale = useFontScale();
  return breakLongWords(t(i18nKey, values), fontScale)
    .split(/(<\d+>[^]*?<\/\d+>)/)
    .map((part, key) => {
      const [, index, text = part] = /^<(\d+)>([^]*)<\/\d+>$/.exec(part) ?? [];
      const component = components[Number(index)];
      return component ? cloneElement(component, { key }, text) : text;
    });
}
