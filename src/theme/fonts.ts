type Weight =
  | 'thin'
  | 'light'
  | 'regular'
  | 'medium'
  | 'condensed-light'
  | 'condensed-regular'
  | 'condensed-bold'
  | 'bold'
  | 'black';

export type Fonts = {
  normal: Record<Weight, string>;
  italic: Record<Weight, string>;
  /** The regular and italic font names, for the HTML renderer. */
  normalNames: string[];
  italicNames: string[];
};

export const kestriaArtSans: Fonts = {
  normal: {
    thin: 'KestriaArtSans-Thin',
    light: 'KestriaArtSans-Light',
    regular: 'KestriaArtSans-Regular',
    medium: 'KestriaArtSans-Medium',
    'condensed-light': 'KestriaArtSans-CondensedLight',
    'condensed-regular': 'KestriaArtSans-CondensedRegular',
    'condensed-bold': 'KestriaArtSans-CondensedBold',
    bold: 'KestriaArtSans-Bold',
    black: 'KestriaArtSans-Black',
  },
  italic: {
    thin: 'KestriaArtSans-ThinItalic',
    light: 'KestriaArtSans-LightItalic',
    regular: 'KestriaArtSans-Italic',
    medium: 'KestriaArtSans-MediumItalic',
    'condensed-light': 'KestriaArtSans-CondensedLightItalic',
    'condensed-regular': 'KestriaArtSans-CondensedItalic',
    'condensed-bold': 'KestriaArtSans-CondensedBoldItalic',
    bold: 'KestriaArtSans-BoldItalic',
    black: 'KestriaArtSans-BlackItalic',
  },
  normalNames: [
    'KestriaArtSans-Thin',
    'KestriaArtSans-Regular',
    'KestriaArtSans-Medium',
    'KestriaArtSans-Light',
    'KestriaArtSans-CondensedRegular',
    'KestriaArtSans-CondensedLight',
    'KestriaArtSans-CondensedBold',
    'KestriaArtSans-Bold',
    'KestriaArtSans-Black',
  ],
  italicNames: [
    'KestriaArtSans-BlackItalic',
    'KestriaArtSans-BoldItalic',
    'KestriaArtSans-CondensedBoldItalic',
    'KestriaArtSans-CondensedItalic',
    'KestriaArtSans-CondensedLightItalic',
    'KestriaArtSans-Italic',
    'KestriaArtSans-LightItalic',
    'KestriaArtSans-MediumItalic',
    'KestriaArtSans-ThinItalic',
  ],
};

/** This family has no condensed faces, so the regular ones are used. */
export const sourceSansPro: Fonts = {
  normal: {
    thin: 'SourceSansPro-ExtraLight',
    light: 'SourceSansPro-Light',
    regular: 'SourceSansPro-Regular',
    medium: 'SourceSansPro-SemiBold',
    'condensed-light': 'SourceSansPro-Light',
    'condensed-regular': 'SourceSansPro-Regular',
    'condensed-bold': 'SourceSansPro-Bold',
    bold: 'SourceSansPro-Bold',
    black: 'SourceSansPro-Black',
  },
  italic: {
    thin: 'SourceSansPro-ExtraLightItalic',
    light: 'SourceSansPro-LightItalic',
    regular: 'SourceSansPro-Italic',
    medium: 'SourceSansPro-SemiBoldItalic',
    'condensed-light': 'SourceSansPro-LightItalic',
    'condensed-regular': 'SourceSansPro-Italic',
    'condensed-bold': 'SourceSansPro-BoldItalic',
    bold: 'SourceSansPro-BoldItalic',
    black: 'SourceSansPro-BlackItalic',
  },
  normalNames: [
    'SourceSansPro-Black',
    'SourceSansPro-Bold',
    'SourceSansPro-ExtraLight',
    'SourceSansPro-Light',
    'SourceSansPro-Regular',
    'SourceSansPro-SemiBold',
  ],
  italicNames: [
    'SourceSansPro-BlackItalic',
    'SourceSansPro-BoldItalic',
    'SourceSansPro-ExtraLightItalic',
    'SourceSansPro-LightItalic',
    'SourceSansPro-Italic',
    'SourceSansPro-RegularItalic',
    'SourceSansPro-SemiBoldItalic',
  ],
};
