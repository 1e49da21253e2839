import { StyleSheet, View } from 'react-native';

import { circle } from '@/kit/base/circle';
import { ksUiTheme, useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';
import { tID } from '@/shared/testId';

const { colorsRaw } = ksUiTheme;

type Props = {
  role: 'radio' | 'checkbox';
  checked: boolean;
  modSimple?: boolean;
  tint: string;
  color: string;
  testID?: string;
};

/** A tile's radio or checkbox mark. On the coloured panel a selected one has a white border. */
export function TileMark({ role, checked, modSimple, tint, color, testID }: Props) {
  const action = useKsUiContext().themeAwareColors['ks-action-color'];
  const multiplier = useFontSizeMultiplier();
  const isRadio = role === 'radio';
  const chosen = modSimple
    ? { borderColor: action, backgroundColor: action }
    : { borderColor: colorsRaw['ks-white'], backgroundColor: tint };
  return (
    <View
      style={[styles.box, circle(18 * multiplier), !isRadio && styles.square, checked && chosen]}
      {...(!isRadio && tID('checkbox.inner', { testID }))}
    >
      {checked && isRadio && (
        <View
          style={[circle(6 * multiplier), { backgroundColor: color }]}
          {...tID('radio.inner', { testID })}
        />
      )}
      {checked && !isRadio && (
        <KsUiIcon name="check" size={10} color={color} {...tID('checkbox.icon', { testID })} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: colorsRaw['ks-regent-gray'],
    backgroundColor: colorsRaw['ks-white'],
  },
  square: { borderRadius: 3 },
});
