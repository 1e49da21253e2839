import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';

import config from '@/config';
import { recordError } from '@/platform/crash';

import { nl } from './nl';
import { usableOverrides } from './overrides';
import { pluralsToLibraryForm } from './plurals';
import type { Translate } from './types';

export { Trans, useTranslation } from './react';
export type { TextKey, Translate } from './types';

export const defaultNS = 'common';
export const resources = { nl };
export const i18n = i18next;

i18n
  .use(initReactI18next)
  .init({
    lng: 'nl',
    ns: Object.keys(nl),
    defaultNS,
    resources: { nl: pluralsToLibraryForm(nl) },
    // Initialised synchronously, because other modules compute day names when they load.
    initAsync: false,
    returnNull: false,
    interpolation: { escapeValue: false },
    // `Mark` replaces a placeholder such as {{link}} with a link, so it must survive interpolation.
    missingInterpolationHandler: (_text: string, match: RegExpExecArray) => match[0],
  })
  .catch((error: unknown) => recordError(error));

for (const [namespace, texts] of Object.entries(usableOverrides(config.translations ?? {}, nl))) {
  i18n.addResourceBundle('nl', namespace, pluralsToLibraryForm(texts), true, true);
}

/** For code outside components. Components use `useTranslation`. */
export const translate = i18n.t as unknown as Translate;

/** Toggles between texts and their keys, in test builds. */
export function toggleToCiMode() {
  void i18n.changeLanguage(i18n.language === 'cimode' ? 'nl' : 'cimode');
}
