import { Platform } from 'react-native';

import { KsUiIcon, type KsUiIconProps } from './KsUiIcon';

/** A phone stands an icon on the line of the text; lowered by this share of its size it is level with the letters. */
const depthBelowLine = Platform.select({ android: 0.215, ios: 0.1, default: 0 });

/** An icon among the words of a text. */
export const TextIcon = ({ size = 14, style, ...props }: KsUiIconProps) => (
  <KsUiIcon {...props} size={size} style={[{ top: size * depthBelowLine }, style]} />
);
