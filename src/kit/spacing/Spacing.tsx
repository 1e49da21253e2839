import { View } from 'react-native';

import { ksUiTheme } from '@/kit/context';
import { tID } from '@/shared/testId';

export type SpacingSize = 'xxsmall' | 'xsmall' | 'small' | 'normal' | 'medium' | 'large';

export type SpacingProps = { size?: SpacingSize; direction?: 'vertical' | 'horizontal'; testID?: string };

export function Spacing({ size, direction = 'vertical', testID }: SpacingProps) {
  const length = size && ksUiTheme.spacing[`ks-spacing-${size}`];
  return (
    <View
      style={direction === 'vertical' ? { height: length } : { width: length }}
      {...tID('spacing', { testID })}
    />
  );
}
