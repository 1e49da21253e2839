import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

import { useTranslation } from '@/i18n';
import { Pressable } from '@/kit/base/Pressable';
import { KsUiIcon } from '@/kit/icon';

type Props = {
  onPress: () => void;
  label?: string;
  icon?: 'close' | 'cross';
  color?: ColorValue;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A small close icon with a full-size touch target. */
export function CloseButton({ onPress, label, icon = 'close', color, style, testID }: Props) {
  const { t } = useTranslation();
  return (
    <Pressable
      role="button"
      aria-label={label || t('general.alert.close')}
      onPress={onPress}
      style={[{ padding: 15 }, style]}
      testID={testID}
    >
      <KsUiIcon name={icon} size={14} color={color} />
    </Pressable>
  );
}
