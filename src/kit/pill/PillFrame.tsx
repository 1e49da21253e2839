import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Spoken } from '@/kit/base/Spoken';
import {
  isKestria,
  ksUiTheme,
  type ThemeAwareInput,
  useKsUiContext,
  useThemeAwareObject,
} from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';
import { useFontSizeMultiplier } from '@/shared/useFontSizeMultiplier';

const { colorsRaw, form, textStyles, typography } = ksUiTheme;

export type PillStatus = keyof ReturnType<typeof pillColors>;

export type PillFrameProps = {
  title?: string;
  status?: PillStatus;
  fontSize?: 'xxs' | 'xs' | 'sm' | 'base' | 'large';
  accessibilityLabel?: string;
  /** After the title. */
  icon?: string;
  modEllipsis?: boolean;
  testID?: string;
};

type Props = PillFrameProps & {
  textColor?: string;
  isGrey?: boolean;
  /** What fills the left or the right end, up to the border. */
  start?: ReactNode;
  end?: ReactNode;
};

/** The bordered box of a pill with its title. */
export function PillFrame({ status = 'default', fontSize = 'sm', start, end, ...props }: Props) {
  const { title, accessibilityLabel, icon, modEllipsis, isGrey, testID } = props;
  const { tenant, themeAwareColors } = useKsUiContext();
  const { fontMedium } = useThemeAwareObject(textStyles);
  const colors = useThemeAwareObject(pillColors)[status];
  const multiplier = useFontSizeMultiplier();
  const color = props.textColor ?? colors.text;
  const size = typography[`ks-${fontSize}-font-size`];
  const isSpoken = !!accessibilityLabel && accessibilityLabel !== title;

  return (
    <View
      style={[
        styles.pill,
        { backgroundColor: colors.ground, borderColor: colors.border },
        isGrey && {
          backgroundColor: themeAwareColors['ks-disabled-bg-color'],
          borderColor: themeAwareColors['ks-disabled-text-color'],
        },
        {
          minHeight: (size + 10) * multiplier,
          borderRadius: isKestria(tenant) ? form['ks-form-border-radius'] * multiplier : 0,
        },
      ]}
      {...tID('pill', { testID })}
    >
      {start}
      <View style={styles.content}>
        {isSpoken && <Spoken>{accessibilityLabel}</Spoken>}
        <View aria-hidden={isSpoken} style={styles.title}>
          <Text numberOfLines={modEllipsis ? 1 : undefined} style={[fontMedium, { fontSize: size, color }]}>
            {title}
          </Text>
        </View>
        {icon && <KsUiIcon name={icon} size={size} color={color} />}
      </View>
      {end}
    </View>
  );
}

const pillColors = ({ themeAwareColors: colors }: ThemeAwareInput) => ({
  default: {
    ground: colorsRaw['ks-white'],
    border: colorsRaw['ks-regent-gray'],
    text: colorsRaw['ks-pale-sky'],
  },
  error: {
    ground: colors['ks-error-fg-color'],
    border: colors['ks-error-border-color'],
    text: colors['ks-error-text-color'],
  },
  warning: {
    ground: colors['ks-warning-fg-color'],
    border: colors['ks-warning-border-color'],
    text: colors['ks-warning-text-color'],
  },
  success: {
    ground: colors['ks-success-fg-color'],
    border: colors['ks-success-border-color'],
    text: colors['ks-success-text-color'],
  },
  alt: {
    ground: colors['ks-alt-bg'],
    border: colors['ks-border-alt-color'],
    text: colors['ks-alt-text-color'],
  },
});

const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderWidth: 1,
  },
  content: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', columnGap: 5, paddingHorizontal: 7 },
  title: { flexShrink: 1 },
});
