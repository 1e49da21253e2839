import type { Ref } from 'react';
import { ScrollView as NativeScrollView, type ScrollViewProps as NativeProps } from 'react-native';

import { ksUiTheme } from '@/kit/context';
import { tID } from '@/shared/testId';

import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { PageGround } from './PageGround';

/** The page's own content style. A caller's takes its place: add what it still needs. */
export const pageContent = { flexGrow: 1, backgroundColor: ksUiTheme.colorsRaw['ks-athens-gray-blue'] };

export type ScrollViewProps = NativeProps & { ref?: Ref<NativeScrollView> };

/** A page that scrolls. */
export const ScrollView = ({ contentContainerStyle = pageContent, testID, ...props }: ScrollViewProps) => (
  <PageGround>
    <NativeScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentContainerStyle}
      {...(testID ? { testID } : tID('scrollView'))}
      {...props}
    />
  </PageGround>
);

export type KeyboardScrollViewProps = NativeProps & {
  backgroundColor?: string;
  /** Room between the focused field and the keyboard. */
  bottomOffset?: number;
  /** Added below the content while the keyboard is open. */
  extraKeyboardSpace?: number;
};

/** A page with a form: the field in use stays in view above the keyboard. */
export const KeyboardScrollView = ({
  contentContainerStyle = pageContent,
  backgroundColor,
  ...props
}: KeyboardScrollViewProps) => (
  <PageGround bandColor={backgroundColor}>
    <KeyboardAwareScrollView
      bottomOffset={ksUiTheme.spacing['ks-spacing-normal']}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
      {...props}
    />
  </PageGround>
);
