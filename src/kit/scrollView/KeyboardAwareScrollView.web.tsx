import { ScrollView, type ScrollViewProps, type ViewStyle } from 'react-native';

/** Without it the browser claims a sideways swipe, which then never reaches a gesture around the page. */
const verticalOnly = { touchAction: 'pan-y pinch-zoom' } as ViewStyle;

/** Browsers scroll to the field in use by themselves. */
export const KeyboardAwareScrollView = ({
  bottomOffset,
  style,
  ...props
}: ScrollViewProps & { bottomOffset: number }) => <ScrollView {...props} style={[verticalOnly, style]} />;
