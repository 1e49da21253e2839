import type { Ref } from 'react';
import {
  ScrollView as NativeScrollView,
  type ScrollViewInstance,
  type ScrollViewProps as NativeProps,
} from 'react-native';

import { ksUiTheme } from '@/kit/context';
import { tID } from '@/shared/testId';

import { KeyboardAwareScrollView } from './KeyboardAwareScrollView';
import { PageBackground } from './PageBackground';

/** The default content style. A caller's style replaces it, so include this one where needed. */
export const pageContent = { flexGrow: 1, backgroundColor: ksUiTheme.colorsRaw['ks-athens-gray-blue'] };

export type ScrollViewProps = NativeProps & { ref?: Ref<ScrollViewInstance> };

export const ScrollView = ({ contentContainerStyle = pageContent, testID, ...props }: ScrollViewProps) => (
  <PageBackground>
    <NativeScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentContainerStyle}
      {...(testID ? { testID } : tID('scrollView'))}
      {...props}
    />
  </PageBackground>
);

export type KeyboardScrollViewProps = NativeProps & {
  backgroundColor?: string;
  /** The gap between the focused field and the keyboard. */
  bottomOffset?: number;
  /** Added below the content while the keyboard is open. */
  extraKeyboardSpace?: number;
};

/** A scroll view for forms, which keeps the focused field above the keyboard. */
export const KeyboardScrollView = ({
  contentContainerStyle = pageContent,
  backgroundColor,
  ...props
}: KeyboardScrollViewProps) => (
  <PageBackground bandColor={backgroundColor}>
    <KeyboardAwareScrollView
      bottomOffset={ksUiTheme.spacing['ks-spacing-normal']}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={contentContainerStyle}
      {...props}
    />
  </PageBackground>
);
