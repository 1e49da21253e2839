import { StyleSheet, type TextProps } from 'react-native';

import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';

import { useHyphen } from './useHyphen';

/** The label beside a checkbox or radio. */
export function ChoiceLabel({ modDisabled, children, ...props }: TextProps & { modDisabled?: boolean }) {
  const colors = useKsUiContext().themeAwareColors;
  const { fontRegular } = useThemeAwareObject(ksUiTheme.textStyles);
  const color = colors[modDisabled ? 'ks-disabled-text-color' : 'ks-alt-text-color'];
  const hyphen = useHyphen(13);
  return (
    <Text {...props} style={[fontRegular, styles.label, { color }]}>
      {hyphen(children)}
    </Text>
  );
}

const styles = StyleSheet.create({
  label: { flexShrink: 1, minWidth: 0, marginLeft: 7, fontSize: ksUiTheme.typography['ks-base-font-size'] },
});
