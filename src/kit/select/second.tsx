import { StyleSheet, View } from 'react-native';

import { KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { colorsRaw, rem, spacing, textStyles } from '@/theme';

import { type PickerProps, SelectPicker } from './SelectPicker';

const inset = spacing['ks-spacing-small'];
const iconSize = rem(1.6);

/** A select without error and success styles. */
export function SecondSelect<Value>(props: PickerProps<Value>) {
  const paddingRight = 2 * inset + iconSize * useFontSizeMultiplier();
  return (
    <SelectPicker
      {...props}
      textStyle={[textStyles.paragraph, styles.text, { paddingRight }]}
      icon={
        <View style={styles.icon}>
          <KsUiIcon name="nav-down" size={iconSize} color={colorsRaw['ks-pale-sky']} />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({
  text: {
    paddingVertical: 11,
    paddingLeft: inset,
    borderWidth: 1,
    borderColor: colorsRaw['ks-heather'],
    borderRadius: 5,
    backgroundColor: colorsRaw['ks-white'],
    lineHeight: 20,
  },
  icon: { position: 'absolute', top: 0, right: inset, bottom: 0, justifyContent: 'center' },
});
