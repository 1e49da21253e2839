import { StyleSheet, View } from 'react-native';

import { isKestria, ksUiTheme, useKsUiContext } from '@/kit/context';
import { KsUiIcon } from '@/kit/icon';
import { useFontSizeMultiplier } from '@/shared/hooks/useFontSizeMultiplier';

const { colorsRaw, form } = ksUiTheme;

/** The close button at the right end of a pill, covering the pill's border. */
export function CloseBox({ pressed, disabled }: { pressed: boolean; disabled?: boolean }) {
  const { tenant, themeAwareColors: colors } = useKsUiContext();
  const width = 24 * useFontSizeMultiplier();
  const radius = isKestria(tenant) ? form['ks-form-border-radius'] : 0;
  const look = {
    backgroundColor: colorsRaw['ks-white'],
    borderColor: colors['ks-input-border-color'],
    ...(pressed && {
      backgroundColor: colors['ks-input-hover-background-color'],
      borderColor: colors['ks-action-color'],
    }),
    ...(disabled && {
      backgroundColor: colors['ks-disabled-bg-color'],
      borderColor: colors['ks-action-disabled-text-color'],
    }),
  };
  return (
    <View
      style={[styles.box, look, { width, borderTopRightRadius: radius, borderBottomRightRadius: radius }]}
    >
      <KsUiIcon
        name="close"
        size={10}
        color={colors[disabled ? 'ks-action-disabled-text-color' : 'ks-action-color']}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 1,
    alignSelf: 'stretch',
    margin: -1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
  },
});
