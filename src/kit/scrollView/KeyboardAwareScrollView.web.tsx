import { ScrollView, type ScrollViewProps, type ViewStyle } from 'react-native';

/** Otherwise the browser captures horizontal swipes, and they never reach a surrounding gesture handler. */
const verticalOnly = { touchAction: 'pan-y pinch-zoom' } as ViewStyle;

/** Browsers scroll the focused field into view natively. */
export const KeyboardAwareScrollView = ({
  bottomOffset,
  style,
  ...props
}: ScrollViewProps & { bottomOffset: number }) => <ScrollView {...props} style={[verticalOnly, style]} />;
