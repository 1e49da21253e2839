import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import type { ChoiceState } from '@/kit/base/fieldColors';
import { SpokenText } from '@/kit/base/SpokenText';
import { useHyphen } from '@/kit/base/useHyphen';
import { Checkbox, type CheckboxProps } from '@/kit/checkbox/Checkbox';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Radio, type RadioProps } from '@/kit/radio/Radio';
import { Text } from '@/platform/text';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';
import type { Colors } from '@/theme';

const { colorsRaw, spacing, textStyles } = ksUiTheme;

type TileProps = {
  title?: string;
  subtitle?: string;
  /** May contain controls, which is why only the checkbox or radio is pressable. */
  footer?: ReactNode;
  /** "px" gives the tile a thin border in its default state. */
  borderWidth?: 'default' | 'px' | number;
  testID?: string;
};

/** A bordered tile around a checkbox or radio. */
function ControlTile(props: ChoiceState & TileProps & { control: ReactNode }) {
  const { title, subtitle, footer, modDisabled, testID } = props;
  const colors = useKsUiContext().themeAwareColors;
  const text = useThemeAwareObject(textStyles);
  // Large text wraps instead of being cut.
  const numberOfLines = useFontSizeMultiplier() > 1 ? undefined : 1;
  const hyphen = useHyphen(12);
  const disabledColor = modDisabled && { color: colorsRaw['ks-pale-sky'] };
  return (
    <View style={[styles.tile, border(props, colors)]} {...tID('checkbox-tile.container', { testID })}>
      {props.control}
      <View style={styles.content}>
        {title && (
          <SpokenText label={title} numberOfLines={numberOfLines} style={[text['body-small'], disabledColor]}>
            {hyphen(title)}
          </SpokenText>
        )}
        {subtitle && (
          <Text numberOfLines={numberOfLines} style={[text['body-xsmall'], styles.subtitle]}>
            {subtitle}
          </Text>
        )}
        {!!footer && <View style={styles.footer}>{footer}</View>}
      </View>
    </View>
  );
}

function border({ checked, borderWidth = 'default', ...state }: ChoiceState & TileProps, colors: Colors) {
  const isPlain = !checked && !state.modSuccess && !state.modError;
  const isThin = borderWidth === 'px' && isPlain;
  const width = typeof borderWidth === 'number' ? borderWidth : isThin ? 1 : 2;
  const frame = { borderWidth: width, padding: spacing['ks-spacing-small'] + (isThin ? 1 : 0) };
  if (state.modDisabled || isPlain) return { ...frame, borderColor: colorsRaw['ks-mischka'] };
  if (state.modError) return { ...frame, borderColor: colors['ks-error-color'] };
  return { ...frame, borderColor: colors[state.modSuccess ? 'ks-success-color' : 'ks-action-color'] };
}

export const CheckboxTile = (props: TileProps & Omit<CheckboxProps, 'label'>) => (
  <ControlTile
    {...props}
    control={<Checkbox accessibilityLabel={props.title} {...props} testID={undefined} />}
  />
);

export const RadioTile = (props: TileProps & RadioProps) => (
  <ControlTile
    {...props}
    control={<Radio accessibilityLabel={props.title} {...props} testID={undefined} />}
  />
);

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', borderRadius: 4, backgroundColor: colorsRaw['ks-white'] },
  content: { flex: 1, paddingLeft: spacing['ks-spacing-small'] },
  subtitle: { color: colorsRaw['ks-pale-sky'] },
  footer: { marginTop: spacing['ks-spacing-small'] },
});
