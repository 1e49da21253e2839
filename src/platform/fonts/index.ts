import { loadAsync } from 'expo-font';

import type { Fonts } from './types';

export const loadFonts: Fonts['loadFonts'] = (files) => loadAsync(files);

// Not postponed: native code does the work, and a text drawn before its font is there keeps the system font.
export const loadFontsInBackground: Fonts['loadFontsInBackground'] = loadFonts;
