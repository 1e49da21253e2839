import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { SpokenText } from '@/kit/base/SpokenText';
import { isKestria, ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { type IconName, KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';

import { pillColors, type PillStatus } from './pillColors';

const { form, textStyles, typography } = ksUiTheme;

export type PillFrameProps = {
  title?: string;
  status?: PillStatus;
  fontSize?: 'xxs' | 'xs' | 'sm' | 'base' | 'large';
  accessibilityLabel?: string;
  /** After the title. */
  icon?: IconName;
  modEllipsis?: boolean;
  /** A border in the title's colour. */
  modOutlined?: boolean;
  testID?: string;
};

type Props = PillFrameProps & {
  textColor?: string;
  isGrey?: boolean;
  /** The element at the left or right end, covering the border. */
  start?: ReactNode;
  end?: ReactNode;
};

export function PillFrame({ status = 'default', fontSize = 'sm', start, end, ...props }: Props) {
  const { title, accessibilityLabel, icon, modEllipsis, isGrey, testID } = props;
  const { tenant, themeAwareColors } = useKsUiContext();
  const { fontMedium } = useThemeAwareObject(textStyles);
  const colors = useThemeAwareObject(pillColors)[status];
  const multiplier = useFontSizeMultiplier();
  const color = props.textColor ?? colors.text;
  const size = typography[`ks-${fontSize}-font-size`];

  return (
    <View
      testID={testID}
      style={[
        styles.pill,
        { backgroundColor: colors.background, borderColor: props.modOutlined ? color : colors.border },
        isGrey && {
          backgroundColor: themeAwareColors['ks-disabled-bg-color'],
          borderColor: themeAwareColors['ks-disabled-text-color'],
        },
        {
          minHeight: (size + 10) * multiplier,
          borderRadius: isKestria(tenant) ? form['ks-form-border-radius'] * multiplier : 0,
        },
      ]}
    >
      {start}
      <View style={styles.content}>
        <View style={styles.title}>
          <SpokenText
            label={accessibilityLabel}
            numberOfLines={modEllipsis ? 1 : undefined}
            style={[fontMedium, { fontSize: size, color }]}
          >
            {title}
          </SpokenText>
        </View>
        {icon && <KsUiIcon name={icon} size={size} color={color} />}
      </View>
      {end}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderWidth: 1,
  },
  content: {
    flexShrink: 1,
    flexDirection: 'row',
    alignItems: 'center',
    columnGap: 5,
    paddingHorizontal: 7,
    paddingVertical: 2,
  },
  title: { flexShrink: 1 },
});
