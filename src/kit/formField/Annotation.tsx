import { StyleSheet, type TextProps, View } from 'react-native';

import { Spoken } from '@/kit/base/Spoken';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';

const { spacing, textStyles, typography } = ksUiTheme;

type Props = Pick<TextProps, 'children' | 'testID'> & {
  icon?: IconName;
  /** Screen readers read this instead of the text. */
  a11yLabel?: string;
  textProps?: TextProps;
};

/** A small grey helper text. */
export function Annotation({ children, icon, a11yLabel, textProps, testID }: Props) {
  const color = useKsUiContext().themeAwareColors['ks-sub-text-color'];
  const { fontRegular } = useThemeAwareObject(textStyles);
  return (
    <View style={styles.row} {...tID('annotation', { testID })}>
      {!!a11yLabel && <Spoken>{a11yLabel}</Spoken>}
      {icon && (
        <View style={styles.icon}>
          <KsUiIcon name={icon} size={typography['ks-sm-font-size']} color={color} style={styles.line} />
        </View>
      )}
      <Text
        aria-hidden={!!a11yLabel}
        style={[fontRegular, styles.text, styles.line, { color }]}
        {...textProps}
      >
        {children}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  icon: { marginRight: 10 },
  text: {
    flex: 1,
    minWidth: 0,
    marginRight: spacing['ks-spacing-xxsmall'],
    marginBottom: spacing['ks-spacing-xxsmall'],
    fontSize: typography['ks-sm-font-size'],
  },
  line: { lineHeight: 20 },
});
