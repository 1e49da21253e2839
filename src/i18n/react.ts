import type { ComponentType, ReactElement } from 'react';
import { Trans as LibraryTrans, useTranslation as useLibraryTranslation } from 'react-i18next';

import type { Namespace, TextKey, Translate } from './types';

/** The texts of one namespace, and by "namespace:path" of all others. */
export function useTranslation<Name extends Namespace = 'common'>(namespace?: Name) {
  const { t, i18n } = useLibraryTranslation(namespace);
  return { t: t as unknown as Translate<Name>, i18n };
}

/** A text with links in it: what stands between <0> and </0> goes into the first component. */
export const Trans = LibraryTrans as ComponentType<{
  i18nKey: TextKey;
  components: ReactElement[];
  values?: Record<string, unknown>;
}>;
