import { cloneElement, type ReactElement } from 'react';
import { useTranslation as useLibraryTranslation } from 'react-i18next';

import type { Namespace, TextKey, Translate } from './types';

/** The texts of one namespace, and by "namespace:path" of all others. */
export function useTranslation<Name extends Namespace = 'common'>(namespace?: Name) {
  const { t, i18n } = useLibraryTranslation(namespace);
  return { t: t as unknown as Translate<Name>, i18n };
}

type TransProps = { i18nKey: TextKey; components: ReactElement[]; values?: Record<string, unknown> };

/**
 * A text with links in it: what stands between <0> and </0> goes into the first component. The library's own `Trans`
 * renders nothing in the browser build.
 */
export function Trans({ i18nKey, components, values }: TransProps) {
  const { t } = useTranslation();
  return t(i18nKey, values)
    .split(/(<\d+>[^]*?<\/\d+>)/)
    .map((part, key) => {
      const [, index, text = part] = /^<(\d+)>([^]*)<\/\d+>$/.exec(part) ?? [];
      const component = components[Number(index)];
      return component ? cloneElement(component, { key }, text) : text;
    });
}
