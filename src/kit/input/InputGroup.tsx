/*
 * Places a field next to an icon box or a button and makes the two look like one control. The
 * props named in `InputGroup` go to the addon or steer the layout; the remaining ones go to
 * `InputField`. `size` reaches the field and the icon box alike, so the two stay in proportion.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/kit/button/Button';
import type { IconName } from '@/kit/icon';
import { tID } from '@/shared/testId';

import { InputAddon, type InputAddonProps } from './InputAddon';
import { InputField, type InputFieldProps } from './InputField';

type Props = InputFieldProps & {
  /** Puts the addon on the right instead of the left. */
  modReversed?: boolean;
  /** The addon is an icon instead of a button. */
  modIcon?: boolean;
  /**
   * Only matters with `modIcon`; the other kind of addon is a button anyway.
   */
  modIconPressable?: boolean;
  /**
   * Tints a pressable icon box. If the addon is on the right, the field also drops its own right
   * border.
   */
  modAddonAlt?: boolean;
  iconName?: IconName;
  buttonLabel?: string;
  /** The button shows only its icon. */
  modMessageHidden?: boolean;
  onPressAddon?: InputAddonProps['onPress'];
  /** The addon's accessibility label. The field's own is `aria-label`. */
  accessibilityLabel?: string;
};

/** A field joined to a button or icon. */
export function InputGroup({
  modReversed,
  modIcon,
  modIconPressable,
  modAddonAlt,
  iconName,
  buttonLabel,
  modMessageHidden,
  onPressAddon,
  accessibilityLabel,
  testID,
  ...field
}: Props) {
  // Given to the addon and the field alike; `InputAddon` and `InputField` each pass the id on
  // under a name of their own.
  const ids = tID('input-group', { testID });
  // Overlaps the two adjacent borders.
  const overlap = modIcon ? -1 : -2;
  // The addon comes first in the tree and `row-reverse` moves it to the right, so the reading
  // order in the tree stays the same. The corner flags are mirrored: an addon on the left rounds
  // its left corners while the field rounds its right ones. The negative margin has to be on the
  // side of the addon, so a reversed icon gives `marginRight` -1 and a button on the left
  // `marginLeft` -2.
  return (
    <View style={[styles.group, modReversed && styles.reversed]}>
      {modIcon ? (
        <InputAddon
          icon={iconName}
          iconSize={field.size === 'large' ? 20 : 18}
          size={field.size}
          modPressable={modIconPressable}
          modAlt={modAddonAlt}
          modBorderLeftRadius={!modReversed}
          modBorderRightRadius={modReversed}
          accessibilityLabel={accessibilityLabel}
          onPress={onPressAddon}
          {...ids}
        />
      ) : (
        <View style={styles.button}>
          <Button
            icon={iconName}
            modMessageHidden={modMessageHidden}
            accessibilityLabel={accessibilityLabel}
            onPress={onPressAddon}
            {...ids}
          >
            {buttonLabel}
          </Button>
        </View>
      )}
      <View style={[styles.field, modReversed ? { marginRight: overlap } : { marginLeft: overlap }]}>
        <InputField
          {...field}
          modBorderLeftRadius={modReversed}
          modBorderRightRadius={!modReversed}
          style={modAddonAlt && modReversed && styles.openRight}
          {...ids}
        />
      </View>
    </View>
  );
}

/**
 * `field` takes the width that the addon leaves over.
 */
const styles = StyleSheet.create({
  group: { flexDirection: 'row' },
  reversed: { flexDirection: 'row-reverse' },
  button: { justifyContent: 'center' },
  field: { flex: 1 },
  openRight: { borderRightWidth: 0 },
});
