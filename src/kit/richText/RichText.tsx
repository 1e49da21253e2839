import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';

import { Html } from './Html';

export type RichTextProps = {
  /** Plain text; takes precedence over `source`. */
  children?: ReactNode;
  source?: { html?: string };
  /** HTML as the lead of an article: larger and grey. */
  modIntro?: boolean;
  /** Applies to plain text only. */
  style?: StyleProp<TextStyle>;
  align?: TextStyle['textAlign'];
  testID?: string;
};

/** Body text, plain or from HTML. */
export function RichText({ children, source, modIntro, style, align, testID }: RichTextProps) {
  const { paragraph } = useThemeAwareObject(ksUiTheme.textStyles);
  const id = tID('typography', { testID });
  if (children) {
    return (
      <Text style={[paragraph, { lineHeight: 24 }, style, align && { textAlign: align }]} {...id}>
        {children}
      </Text>
    );
  }
  if (!source?.html) {
    // eslint-disable-next-line no-console -- meant for developers, and the logger prints only errors
    console.warn('You should provide a html source to use this component.');
    return null;
  }
  return <Html html={source.html} isIntro={modIntro} {...id} />;
}
