import { StyleSheet } from 'react-native';

import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { Checkbox } from '@/kit/checkbox/Checkbox';
import { useKsUiContext } from '@/kit/context';
import { useFontSizeMultiplier } from '@/shared/useFontSizeMultiplier';

import { CloseBox } from './CloseBox';
import { PillFrame, type PillFrameProps } from './PillFrame';

export type PillProps = PillFrameProps & {
  variant?: 'default' | 'closable' | 'checkable';
  /** Of the cross or the checkbox; without it there is none. */
  onPress?: PressableProps['onPress'];
  checked?: boolean;
  closeButtonAccessibilityLabel?: string;
  accessibilityHint?: string;
  modDisabled?: boolean;
};

/** A small label. Its cross or its checkbox answers presses, not the label itself. */
export function Pill({ variant = 'default', onPress, checked, modDisabled, ...props }: PillProps) {
  const { closeButtonAccessibilityLabel, accessibilityHint, ...frame } = props;
  const action = useKsUiContext().themeAwareColors['ks-action-color'];
  const multiplier = useFontSizeMultiplier();

  if (variant === 'closable') {
    const cross = onPress && (
      <Pressable
        role="button"
        aria-label={closeButtonAccessibilityLabel || 'Sluiten'}
        hint={accessibilityHint}
        disabled={modDisabled}
        onPress={onPress}
        style={styles.end}
      >
        {({ pressed }) => <CloseBox pressed={pressed} disabled={modDisabled} />}
      </Pressable>
    );
    return <PillFrame {...frame} end={cross} />;
  }
  if (variant === 'checkable') {
    const checkbox = onPress && (
      <Checkbox
        checked={checked}
        accessibilityLabel={props.accessibilityLabel || props.title}
        modDisabled={modDisabled}
        onPress={onPress}
        checkboxStyles={[styles.checkbox, { width: 24 * multiplier, height: 24 * multiplier }]}
      />
    );
    return <PillFrame {...frame} isGrey={modDisabled} textColor={action} start={checkbox} />;
  }
  return <PillFrame {...frame} isGrey={modDisabled} />;
}

const styles = StyleSheet.create({
  end: { alignSelf: 'stretch', margin: -1, marginLeft: 0 },
  checkbox: {},
});
