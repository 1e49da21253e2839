import { createContext, type ReactNode, useContext } from 'react';

import { kestria } from '@/config/constants';
import type { Colors } from '@/theme';

import { ksUiTheme } from './theme';

const { colorsRaw, themeAwareColors } = ksUiTheme;

type KsUiValue = {
  tenant: string;
  colors: { primary: string; action: string };
  /** The icon font for names that the kit's own font lacks. */
  icons?: { glyphMap: Record<string, number>; fontFamily: string; fontFile: string };
};

export type KsUiContextValue = KsUiValue & { themeAwareColors: Colors };

/** The argument of a style factory. */
export type ThemeAwareInput = Pick<KsUiContextValue, 'colors' | 'tenant' | 'themeAwareColors'>;

const defaultValue: KsUiValue = {
  tenant: kestria,
  colors: { primary: colorsRaw['ks-yellow'], action: colorsRaw['ks-science-blue'] },
};

const withColors = (value: KsUiValue) => ({ ...value, themeAwareColors: themeAwareColors(value) });

const KsUiContext = createContext<KsUiContextValue>(withColors(defaultValue));

/** Provides the tenant, its colours and its icon font to the kit. */
export function KsUiProvider({ value = defaultValue, children }: { value?: KsUiValue; children: ReactNode }) {
  return <KsUiContext value={withColors(value)}>{children}</KsUiContext>;
}

export const useKsUiContext = () => useContext(KsUiContext);

type Factory<Styles> = (theme: ThemeAwareInput) => Styles;

/** Nearly every text asks for the same styles, so a factory runs once per context value, not once per component. */
const madeStyles = new WeakMap<KsUiContextValue, WeakMap<Factory<unknown>, unknown>>();

function stylesFor<Styles>(theme: KsUiContextValue, factory: Factory<Styles>) {
  const made = madeStyles.get(theme) ?? new WeakMap();
  madeStyles.set(theme, made);
  if (!made.has(factory)) made.set(factory, factory(theme));
  return made.get(factory) as Styles;
}

/** Creates styles for the current tenant. Define the factory outside the component. */
export function useThemeAwareObject<Styles>(factory: Factory<Styles>) {
  return stylesFor(useKsUiContext(), factory);
}
