import { StyleSheet, View } from 'react-native';

import { Pressable } from '@/kit/base/Pressable';
import { ksUiTheme, useKsUiContext, useThemeAwareObject } from '@/kit/context';
import { Divider } from '@/kit/divider/Divider';
import { KsUiIcon } from '@/kit/icon';
import { useFieldStyle } from '@/kit/input/fieldStyle';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';

import type { EditFieldProps } from './EditField';
import { EditFieldTitle } from './EditFieldTitle';

type Props = Omit<EditFieldProps, 'ref'> & { label: string; onPress: () => void };

/** The read-only value with an edit icon. */
export function ValueRow(props: Props) {
  const { title, optionalTitle, value, label, modDisabled, modCompact, testID } = props;
  const action = useKsUiContext().themeAwareColors['ks-action-color'];
  const text = useThemeAwareObject(ksUiTheme.textStyles);
  const boxStyle = useFieldStyle({}, ksUiTheme.colorsRaw['ks-pale-sky']);
  return (
    <Pressable
      role="button"
      aria-label={[label, value].filter(Boolean).join(', ')}
      disabled={modDisabled}
      onPress={props.onPress}
      style={({ pressed }) => [styles.row, modCompact && styles.compact, pressed && styles.pressed]}
      {...tID('edit-input-field', { testID })}
    >
      <View style={[styles.content, { alignItems: props.alignItems ?? 'center' }]}>
        <View style={styles.texts}>
          <EditFieldTitle {...{ title, optionalTitle, testID }} />
          {!!value && (
            <Text
              style={[text['body-small'], styles.value]}
              {...tID('edit-input-field.subSection', { testID })}
            >
              {value}
            </Text>
          )}
          {!value && props.modEmptyBox && <Text style={[boxStyle, styles.emptyBox]} />}
        </View>
        {!!value && !modDisabled && (
          <View style={styles.pencil}>
            <KsUiIcon name="edit" size={16} color={action} {...tID('edit-input-field.edit', { testID })} />
          </View>
        )}
      </View>
      {!!value && !modCompact && <Divider />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { rowGap: 15, paddingVertical: 15 },
  compact: { paddingVertical: 5 },
  pressed: { opacity: 0.8 },
  content: { flexDirection: 'row' },
  texts: { flex: 1 },
  value: { paddingVertical: 12 },
  pencil: { minWidth: 38 },
  emptyBox: { minHeight: 50 },
});
