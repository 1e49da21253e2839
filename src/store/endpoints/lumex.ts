import * as v from 'valibot';

import { AppLogger } from '@/platform/log';
import { Themes } from '@/shared/enums';
import { lenient, listOf, optionalText } from '@/shared/responseSchema';

import { apiSlice } from '../api';

/** A theme of the catalogue of government services. */
const lumexTheme = v.looseObject({
  /** One of `Themes`, or a theme that this version doesn't know yet. */
  theme: v.fallback(v.string(), '') as v.GenericSchema<Themes>,
  code: v.string(),
  name: v.string(),
  icon: optionalText,
  links: lenient(listOf(v.looseObject({ url: v.string(), description: v.string() }))),
  connectedServices: lenient(listOf(v.string())),
  productIds: lenient(listOf(v.string())),
});

export type LumexTheme = v.InferOutput<typeof lumexTheme>;

export type ThemeCodes = Partial<Record<Themes, string>>;

const lumexApi = apiSlice.injectEndpoints({
  endpoints: (build) => ({
    lumexThemes: build.query<LumexTheme[], void>({
      query: () => '/lumex/themes',
      responseSchema: listOf(lumexTheme),
    }),
  }),
});

export const { useLumexThemesQuery, useLazyLumexThemesQuery } = lumexApi;

function themeCodes(themes: LumexTheme[] = []): ThemeCodes {
  const codes: ThemeCodes = {};
  for (const theme of Object.values(Themes)) {
    const entry = themes.find((candidate) => candidate.theme === theme);
    if (entry) codes[theme] = entry.code;
    else AppLogger.warn(`No LUMEX theme found for ${theme}`);
  }
  return codes;
}

/** Returns a function that looks up the catalogue's code for each of the app's themes. */
export function useLumexThemes() {
  useLumexThemesQuery();
  const [load] = useLazyLumexThemesQuery();
  return async () => themeCodes((await load(undefined, true)).data);
}
