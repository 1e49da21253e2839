import type { ScrollViewProps as NativeProps } from 'react-native';

import { tID } from '@/shared/testId';

import { KeyboardScrollView, pageContent, ScrollView, type ScrollViewProps } from './ScrollView';

type Props = Pick<NativeProps, 'children' | 'contentContainerStyle'> & {
  /** Extra scroll view props, which take precedence over the others. */
  props?: NativeProps;
};

/** Merges the content style with the default. */
export const SecondScrollView = ({
  contentContainerStyle,
  testID,
  props,
  ...rest
}: Props & Pick<ScrollViewProps, 'testID' | 'ref'>) => (
  <ScrollView
    contentContainerStyle={[pageContent, contentContainerStyle]}
    {...tID('scrollView', { testID })}
    {...rest}
    {...props}
  />
);

export const SecondKeyboardScrollView = ({ contentContainerStyle, props, ...rest }: Props) => (
  <KeyboardScrollView contentContainerStyle={[pageContent, contentContainerStyle]} {...rest} {...props} />
);
