import { StyleSheet } from 'react-native';

import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { tID } from '@/shared/testId';

import { CheckBox } from './CheckBox';
import { CloseBox } from './CloseBox';
import { pillColors } from './pillColors';
import { PillFrame, type PillFrameProps } from './PillFrame';

export type PillProps = PillFrameProps & {
  status?: keyof ReturnType<typeof pillColors>;
  variant?: 'default' | 'closable' | 'checkable';
  /** Handles the close button or the checkbox; without it neither is rendered. */
  onPress?: PressableProps['onPress'];
  checked?: boolean;
  closeButtonAccessibilityLabel?: string;
  accessibilityHint?: string;
  modDisabled?: boolean;
};

/** A small label. Only its close button or checkbox is pressable. */
export function Pill({ variant = 'default', status = 'default', onPress, modDisabled, ...props }: PillProps) {
  const frame = { ...props, ...tID('pill', props) };
  const colors = useThemeAwareObject(pillColors)[status];
  const { themeAwareColors } = useKsUiContext();

  if (variant === 'closable') {
    const cross = onPress && (
      <Pressable
        role="button"
        aria-label={props.closeButtonAccessibilityLabel || 'Sluiten'}
        hint={props.accessibilityHint}
        disabled={modDisabled}
        onPress={onPress}
        style={styles.cross}
      >
        {({ pressed }) => <CloseBox pressed={pressed} disabled={modDisabled} />}
      </Pressable>
    );
    return <PillFrame {...frame} colors={colors} end={cross} />;
  }
  const grey = modDisabled && {
    background: themeAwareColors['ks-disabled-bg-color'],
    border: themeAwareColors['ks-disabled-text-color'],
  };
  if (variant === 'checkable') {
    const checkbox = onPress && (
      <CheckBox
        checked={props.checked}
        borderColor={colors.border}
        aria-label={props.accessibilityLabel || props.title}
        disabled={modDisabled}
        onPress={onPress}
      />
    );
    const text = themeAwareColors['ks-action-color'];
    return <PillFrame {...frame} colors={{ ...colors, ...grey, text }} start={checkbox} />;
  }
  return <PillFrame {...frame} colors={{ ...colors, ...grey }} />;
}

const styles = StyleSheet.create({ cross: { alignSelf: 'stretch' } });
