import { StyleSheet, View } from 'react-native';

import type { PressableProps } from '@/kit/base/Pressable';
import { useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { tID } from '@/shared/testId';
import { rem, spacing } from '@/theme';

import { BarButton, BarButtonText } from './BarButton';

export type BackButtonProps = Pick<PressableProps, 'role' | 'onPress'> & {
  label?: string;
  /** The accessibility label when there is no visible label. */
  fallbackLabel?: string;
  textSize?: number;
  modOneLine?: boolean;
  /** Uses the action colour instead of the brand's contrast colour. */
  modTextColorAction?: boolean;
  testID?: string;
};

export function BackButton(props: BackButtonProps) {
  const {
    role = 'link',
    onPress,
    label,
    fallbackLabel,
    textSize,
    modOneLine,
    modTextColorAction,
    testID,
  } = props;
  const colors = useKsUiContext().themeAwareColors;
  const color = colors[modTextColorAction ? 'ks-action-color' : 'ks-accent-text-color'];
  return (
    <View style={styles.row}>
      <BarButton
        role={role}
        aria-label={label || fallbackLabel}
        onPress={onPress}
        style={styles.button}
        testID={testID}
      >
        <KsUiIcon name="nav-left" size={rem(1.2)} color={color} />
        <BarButtonText
          numberOfLines={modOneLine ? 1 : undefined}
          adjustsFontSizeToFit
          minimumFontScale={0.8}
          size={textSize}
          color={color}
          {...tID('title', { testID })}
        >
          {label}
        </BarButtonText>
      </BarButton>
    </View>
  );
}

const styles = StyleSheet.create({
  // On a narrow phone the label needs the space up to the title.
  row: { flexDirection: 'row', marginRight: -spacing['ks-spacing-small'] },
  button: { flexShrink: 1 },
});
