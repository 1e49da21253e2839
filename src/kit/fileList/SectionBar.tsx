import { StyleSheet, View } from 'react-native';

import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { SectionTitle, type SectionTitleProps } from '@/kit/title/SectionTitle';

const { spacing } = ksUiTheme;

export function SectionBar(props: SectionTitleProps) {
  const colors = useKsUiContext().themeAwareColors;
  const borderColor = colors['ks-input-border-color-alt'];
  return (
    <View style={[styles.bar, { borderColor, backgroundColor: colors['ks-alt-bg'] }]}>
      <SectionTitle idPart="label" {...props} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    borderTopWidth: 1,
    borderBottomWidth: 1,
    padding: spacing['ks-spacing-small'],
    paddingBottom: spacing['ks-spacing-xsmall'],
  },
});
