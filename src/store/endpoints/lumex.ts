import { AppLogger } from '@/platform/log';
import { Themes } from '@/shared/enums';

import { apiSlice } from '../api';

/** A theme of the catalogue of government services. */
export type LumexTheme = {
  theme: Themes;
  code: string;
  name: string;
  icon?: string;
  links?: { url: string; description: string }[];
  connectedServices?: string[];
  productIds?: string[];
};

export type ThemeCodes = Partial<Record<Themes, string>>;

export const lumexApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    lumexThemes: build.query<LumexTheme[], void>({ query: () => '/lumex/themes' }),
  }),
});

export const { useLumexThemesQuery, useLazyLumexThemesQuery } = lumexApi;

export function themeCodes(themes: LumexTheme[] = []): ThemeCodes {
  const codes: ThemeCodes = {};
  for (const theme of Object.values(Themes)) {
    const entry = themes.find((candidate) => candidate.theme === theme);
    if (entry) codes[theme] = entry.code;
    else AppLogger.warn(`No LUMEX theme found for ${theme}`);
  }
  return codes;
}

/** Gives a function that answers the catalogue's code for each of the app's themes. */
export function useLumexThemes() {
  useLumexThemesQuery();
  const [load] = useLazyLumexThemesQuery();
  return async () => themeCodes((await load(undefined, true)).data);
}
