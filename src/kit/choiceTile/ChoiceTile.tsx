import { StyleSheet, View } from 'react-native';

import type { ChoiceState } from '@/kit/base/fieldColors';
import { useFieldError } from '@/kit/base/fieldError';
import { FocusRing } from '@/kit/base/FocusRing';
import { Pressable, type PressableProps } from '@/kit/base/Pressable';
import { useHyphen } from '@/kit/base/useHyphen';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';

import { tileColors } from './tileColors';
import { TileMark } from './TileMark';

const { colorsRaw, spacing, textStyles, typography } = ksUiTheme;

export type ChoiceTileProps = ChoiceState & {
  title?: string;
  info?: string;
  onPress?: PressableProps['onPress'];
  /** Defaults to the title and the info. */
  accessibilityLabel?: string;
  /** Without the coloured panel. */
  modSimple?: boolean;
  testID?: string;
};

/** A selectable tile; the whole tile is pressable. */
function ChoiceTile({ role, ...props }: ChoiceTileProps & { role: 'radio' | 'checkbox' }) {
  const { title, info, checked = false, modSimple, testID } = props;
  const colors = useKsUiContext().themeAwareColors;
  const { fontBold, fontMedium, fontRegular } = useThemeAwareObject(textStyles);
  const { main, tint, mark } = tileColors(props, colors);
  const hyphen = useHyphen(12);
  const fieldError = useFieldError();
  const infoColor = modSimple ? colors['ks-text-color'] : colorsRaw['ks-pale-sky'];
  return (
    <Pressable
      role={role}
      aria-label={props.accessibilityLabel ?? [title, info].filter(Boolean).join(' ')}
      aria-checked={checked}
      disabled={props.modDisabled}
      onPress={props.onPress}
      {...fieldError}
      style={[
        styles.tile,
        { borderColor: main },
        modSimple && [styles.simple, checked && styles.simpleChecked],
      ]}
      {...tID(role, { testID })}
    >
      {({ pressed }) => (
        <>
          <View style={[styles.panel, modSimple ? styles.simplePanel : { backgroundColor: main }]}>
            <FocusRing isOn={pressed} style={role === 'radio' && styles.roundRing}>
              <TileMark {...{ role, checked, modSimple, tint, color: mark, testID }} />
            </FocusRing>
          </View>
          <View style={[styles.content, { backgroundColor: tint }, modSimple && styles.simpleContent]}>
            <Text
              style={[
                role === 'radio' && !modSimple ? fontBold : fontMedium,
                styles.title,
                { color: colors['ks-text-color'] },
              ]}
            >
              {hyphen(title)}
            </Text>
            {!!info && <Text style={[fontRegular, styles.info, { color: infoColor }]}>{info}</Text>}
          </View>
        </>
      )}
    </Pressable>
  );
}

export const ChoiceTileRadio = (props: ChoiceTileProps) => <ChoiceTile {...props} role="radio" />;
export const ChoiceTileCheckbox = (props: ChoiceTileProps) => <ChoiceTile {...props} role="checkbox" />;

const styles = StyleSheet.create({
  tile: { flexDirection: 'row', borderWidth: 1, borderRadius: 3 },
  simple: { columnGap: 16, paddingHorizontal: 16, paddingVertical: 24 },
  // The border grows inwards, so that the content doesn't shift.
  simpleChecked: { borderWidth: 2, paddingHorizontal: 15, paddingVertical: 23 },
  panel: {
    justifyContent: 'center',
    paddingHorizontal: spacing['ks-spacing-xxsmall'],
    paddingVertical: spacing['ks-spacing-small'],
  },
  simplePanel: { padding: 0 },
  roundRing: { borderRadius: 100 },
  content: { flex: 1, justifyContent: 'center', rowGap: 4, padding: spacing['ks-spacing-xsmall'] },
  simpleContent: { padding: 0 },
  title: { fontSize: typography['ks-base-font-size'] },
  info: { fontSize: typography['ks-sm-font-size'] },
});
