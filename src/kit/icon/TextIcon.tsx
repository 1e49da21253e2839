import { Platform } from 'react-native';

import { KsUiIcon, type KsUiIconProps } from './KsUiIcon';

/** Phones put an inline icon on the baseline; lowering it by this fraction of its size aligns it with the text. */
const depthBelowLine = Platform.select({ android: 0.215, ios: 0.1, default: 0 });

/** An icon inside a line of text. */
export const TextIcon = ({ size = 14, style, ...props }: KsUiIconProps) => (
  <KsUiIcon {...props} size={size} style={[{ top: size * depthBelowLine }, style]} />
);
