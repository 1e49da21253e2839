import { StyleSheet, View } from 'react-native';

import { Spoken } from '@/kit/base/Spoken';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { rem, spacing, typography } from '@/theme';

const colorNames = {
  accent: 'ks-accent-color',
  default: 'ks-annotation-color',
  action: 'ks-action-color',
  disabled: 'ks-disabled-bg-color',
  success: 'ks-success-color',
  warning: 'ks-warning-color',
  error: 'ks-error-color',
} as const;

export type StepMarkerProps = {
  variant?: keyof typeof colorNames;
  /** A date such as "12 januari", shown as the day and the abbreviated month. */
  date?: string;
  number?: number | string;
  modRounded?: boolean;
};

/** A step's marker; small when it has neither date nor number. */
export function StepMarker({ variant = 'accent', date, number, modRounded }: StepMarkerProps) {
  const colors = useKsUiContext().themeAwareColors;
  const backgroundColor = colors[colorNames[variant]];
  const { 'body-xxsmall': small, fontBold, textCenter } = useThemeAwareObject(ksUiTheme.textStyles);
  const width = rem(3.5) * useFontSizeMultiplier();
  const centred = [textCenter, { color: colors['ks-accent-text-color'] }];
  const [day, month = ''] = date?.split(' ') ?? [];

  if (!date && !number) {
    return <View style={[styles.empty, modRounded && styles.rounded, { backgroundColor }]} />;
  }
  return (
    <View
      style={[
        styles.marker,
        { width, backgroundColor },
        modRounded && [styles.rounded, { minHeight: width }],
      ]}
    >
      <Spoken>{[date, number].filter(Boolean).join(', ')}</Spoken>
      <View aria-hidden>
        {date && (
          <>
            <Text style={[small, fontBold, centred]}>{day}</Text>
            <Text style={[small, centred]}>{month.slice(0, 3)}</Text>
          </>
        )}
        {number ? <Text style={[fontBold, styles.number, centred]}>{number}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  marker: { justifyContent: 'center', padding: spacing['ks-spacing-xxsmall'] },
  empty: { width: rem(1.8), height: rem(1.8) },
  rounded: { borderRadius: rem(10) },
  number: { fontSize: typography['ks-sm-font-size'], lineHeight: rem(2.5) },
});
