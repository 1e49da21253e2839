import { StyleSheet } from 'react-native';

import { useExternalHint } from '@/kit/base/externalHint';

import { Alert, type AlertProps } from './Alert';

type Props = Omit<AlertProps, 'modShadow' | 'boxStyle' | 'closeA11yLabel'> & { modHideShadow?: boolean };

/** Adds a shadow, and removes the inset of a naked alert. */
export function SecondAlert({ modHideShadow, modNaked, buttonProps, ...props }: Props) {
  const accessibilityHint = useExternalHint(buttonProps ?? {});
  return (
    <Alert
      {...props}
      modShadow={!modHideShadow}
      boxStyle={modNaked && styles.naked}
      buttonProps={buttonProps && { textFont: 'regular', ...buttonProps, accessibilityHint }}
    />
  );
}

const styles = StyleSheet.create({
  naked: { borderWidth: 0, padding: 0, backgroundColor: 'transparent' },
});
