import { StyleSheet, View } from 'react-native';

import type { PressableProps } from '@/kit/base/Pressable';
import { useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { tID } from '@/shared/testId';
import { rem, spacing } from '@/theme';

import { BarButton, BarButtonText } from './BarButton';

export type BackButtonProps = Pick<PressableProps, 'role' | 'onPress'> & {
  label?: string;
  /** What screen readers say when there is no label to see. */
  fallbackLabel?: string;
  textSize?: number;
  modOneLine?: boolean;
  /** In the action colour instead of the one that reads on the brand colour. */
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
  // The label may come close to the title: on a narrow phone it needs the room.
  row: { flexDirection: 'row', marginRight: -spacing['ks-spacing-small'] },
  button: { flexShrink: 1 },
});
