import type { ScrollViewProps as NativeProps } from 'react-native';

import { tID } from '@/shared/testId';

import { KeyboardScrollView, pageContent, ScrollView, type ScrollViewProps } from './ScrollView';

type Props = Pick<NativeProps, 'children' | 'contentContainerStyle'> & {
  /** What else the scroll view should know. It goes before all other properties. */
  props?: NativeProps;
};

/** Adds the content style to the page's own. */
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
