import { ScrollView, type ScrollViewProps } from 'react-native';

/** Browsers scroll to the field in use by themselves. */
export const KeyboardAwareScrollView = ({
  bottomOffset,
  ...props
}: ScrollViewProps & { bottomOffset: number }) => <ScrollView {...props} />;
