import { isKestria } from '@/config';

import { fonts } from './index';

const kestriaArtSans = {
  'KestriaArtSans-Black': require('../../assets/fonts/KestriaArtSans-Black.ttf'),
  'KestriaArtSans-BlackItalic': require('../../assets/fonts/KestriaArtSans-BlackItalic.ttf'),
  'KestriaArtSans-Bold': require('../../assets/fonts/KestriaArtSans-Bold.ttf'),
  'KestriaArtSans-BoldItalic': require('../../assets/fonts/KestriaArtSans-BoldItalic.ttf'),
  'KestriaArtSans-CondensedBold': require('../../assets/fonts/KestriaArtSans-CondensedBold.ttf'),
  'KestriaArtSans-CondensedBoldItalic': require('../../assets/fonts/KestriaArtSans-CondensedBoldItalic.ttf'),
  'KestriaArtSans-CondensedItalic': require('../../assets/fonts/KestriaArtSans-CondensedItalic.ttf'),
  'KestriaArtSans-CondensedLight': require('../../assets/fonts/KestriaArtSans-CondensedLight.ttf'),
  'KestriaArtSans-CondensedLightItalic': require('../../assets/fonts/KestriaArtSans-CondensedLightItalic.ttf'),
  'KestriaArtSans-CondensedRegular': require('../../assets/fonts/KestriaArtSans-CondensedRegular.ttf'),
  'KestriaArtSans-Italic': require('../../assets/fonts/KestriaArtSans-Italic.ttf'),
  'KestriaArtSans-Light': require('../../assets/fonts/KestriaArtSans-Light.ttf'),
  'KestriaArtSans-LightItalic': require('../../assets/fonts/KestriaArtSans-LightItalic.ttf'),
  'KestriaArtSans-Medium': require('../../assets/fonts/KestriaArtSans-Medium.ttf'),
  'KestriaArtSans-MediumItalic': require('../../assets/fonts/KestriaArtSans-MediumItalic.ttf'),
  'KestriaArtSans-Regular': require('../../assets/fonts/KestriaArtSans-Regular.ttf'),
  'KestriaArtSans-Thin': require('../../assets/fonts/KestriaArtSans-Thin.ttf'),
  'KestriaArtSans-ThinItalic': require('../../assets/fonts/KestriaArtSans-ThinItalic.ttf'),
};

const sourceSansPro = {
  'SourceSansPro-Black': require('../../assets/fonts/SourceSansPro-Black.ttf'),
  'SourceSansPro-BlackItalic': require('../../assets/fonts/SourceSansPro-BlackItalic.ttf'),
  'SourceSansPro-Bold': require('../../assets/fonts/SourceSansPro-Bold.ttf'),
  'SourceSansPro-BoldItalic': require('../../assets/fonts/SourceSansPro-BoldItalic.ttf'),
  'SourceSansPro-ExtraLight': require('../../assets/fonts/SourceSansPro-ExtraLight.ttf'),
  'SourceSansPro-ExtraLightItalic': require('../../assets/fonts/SourceSansPro-ExtraLightItalic.ttf'),
  'SourceSansPro-Italic': require('../../assets/fonts/SourceSansPro-Italic.ttf'),
  'SourceSansPro-Light': require('../../assets/fonts/SourceSansPro-Light.ttf'),
  'SourceSansPro-LightItalic': require('../../assets/fonts/SourceSansPro-LightItalic.ttf'),
  'SourceSansPro-Regular': require('../../assets/fonts/SourceSansPro-Regular.ttf'),
  'SourceSansPro-SemiBold': require('../../assets/fonts/SourceSansPro-SemiBold.ttf'),
  'SourceSansPro-SemiBoldItalic': require('../../assets/fonts/SourceSansPro-SemiBoldItalic.ttf'),
  // The same face under its other name.
  'SourceSansPro-RegularItalic': require('../../assets/fonts/SourceSansPro-Italic.ttf'),
};

const iconFonts = {
  'kestria-icon': require('../../assets/fonts/kestria-icon.ttf'),
  'cvt-icons': require('../../assets/fonts/cvt-icons.ttf'),
};

/** The icon fonts and the tenant's font family, by the name that styles use. */
export const fontFiles: Record<string, number> = {
  ...iconFonts,
  ...(isKestria() ? kestriaArtSans : sourceSansPro),
};

const { regular, medium, bold } = fonts.normal;

/** The fonts that the first screen waits for. */
export const startFontFiles: Record<string, number> = {
  ...iconFonts,
  ...Object.fromEntries([regular, medium, bold].map((name) => [name, fontFiles[name]])),
};

export const otherFontFiles = Object.fromEntries(
  Object.entries(fontFiles).filter(([name]) => !(name in startFontFiles)),
);
