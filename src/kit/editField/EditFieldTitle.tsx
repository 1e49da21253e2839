import { StyleSheet, View } from 'react-native';

import { ksUiTheme, useThemeAwareObject } from '@/kit/context';
import { Text } from '@/platform/text';
import { tID } from '@/shared/testId';

type Props = { title?: string; optionalTitle?: string; testID?: string };

/** Hidden from screen readers: the control below has the same label. */
export function EditFieldTitle({ title, optionalTitle, testID }: Props) {
  const text = useThemeAwareObject(ksUiTheme.textStyles);
  return (
    <View aria-hidden style={styles.row}>
      {title && optionalTitle && (
        <Text style={[text['body-small'], styles.main]} {...tID('edit-input-field.subSection', { testID })}>
          {title}
        </Text>
      )}
      <Text style={[text.fontRegular, styles.light]} {...tID('edit-input-field.title', { testID })}>
        {optionalTitle || title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  main: { marginTop: 5 },
  light: { color: ksUiTheme.colorsRaw['ks-pale-sky'], fontSize: 16, lineHeight: 19.2, marginBottom: 5 },
});
