import { StyleSheet } from 'react-native';

import { useExternalHint } from '@/kit/base/externalHint';
import { type SecondLinkProps, useLinkProps } from '@/kit/link/second';

import { Alert, type AlertProps } from './Alert';

type Props = Omit<AlertProps, 'linkProps' | 'modShadow' | 'boxStyle' | 'closeA11yLabel'> & {
  linkProps?: SecondLinkProps;
  modHideShadow?: boolean;
};

/** Adds a shadow, and removes the inset of a naked alert. */
export function SecondAlert({ modHideShadow, modNaked, buttonProps, linkProps, ...props }: Props) {
  const accessibilityHint = useExternalHint(buttonProps ?? {});
  const link = useLinkProps(linkProps ?? {});
  return (
    <Alert
      {...props}
      modShadow={!modHideShadow}
      boxStyle={modNaked && styles.naked}
      linkProps={linkProps && link}
      buttonProps={buttonProps && { textFont: 'regular', ...buttonProps, accessibilityHint }}
    />
  );
}

const styles = StyleSheet.create({
  naked: { borderWidth: 0, padding: 0, backgroundColor: 'transparent' },
});
