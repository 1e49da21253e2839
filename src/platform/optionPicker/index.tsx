import { Picker } from '@react-native-picker/picker';
import { ActionSheetIOS, Platform, Pressable, StyleSheet, View } from 'react-native';

import { inSystemWindow } from '../windows';
import type { OptionPickerProps } from './types';

export type { Option } from './types';

export const OptionPicker = Platform.OS === 'ios' ? SheetPicker : DialogPicker;

const nameOf = (...parts: (string | undefined)[]) => parts.filter(Boolean).join(', ');

function SheetPicker<Value>({ options, selected, label, cancelLabel, ...props }: OptionPickerProps<Value>) {
  const open = async () => {
    props.onOpen?.();
    const labels = options.map(({ label, value }) => (value === selected ? `✓ ${label}` : label));
    const sheet = {
      title: label,
      options: [...labels, cancelLabel],
      cancelButtonIndex: options.length,
      userInterfaceStyle: props.isDark ? ('dark' as const) : undefined,
    };
    const index = await inSystemWindow(
      () => new Promise<number>((choose) => ActionSheetIOS.showActionSheetWithOptions(sheet, choose)),
    );
    props.onClose?.();
    const chosen = options[index];
    if (chosen && chosen.value !== selected) props.onSelect?.(chosen.value);
  };
  return (
    <Pressable
      role="button"
      aria-label={nameOf(options.find(({ value }) => value === selected)?.label, label)}
      disabled={props.disabled}
      onPress={open}
      testID={props.testID}
    >
      {props.children}
    </Pressable>
  );
}

function DialogPicker<Value>({ options, selected, label, ...props }: OptionPickerProps<Value>) {
  const selectedIndex = options.findIndex(({ value }) => value === selected);
  const select = (index: number) => {
    const chosen = options[index];
    // The native picker also fires for the option that was already selected.
    if (chosen && index !== selectedIndex) props.onSelect?.(chosen.value);
  };
  return (
    <View>
      <View aria-hidden>{props.children}</View>
      <Picker
        accessibilityLabel={nameOf(options[selectedIndex]?.label, label)}
        enabled={!props.disabled}
        mode="dialog"
        prompt={label}
        selectedValue={selectedIndex}
        onValueChange={select}
        onFocus={props.onOpen}
        onBlur={props.onClose}
        style={styles.cover}
        testID={props.testID}
      >
        {options.map((option, index) => (
          <Picker.Item key={index} label={option.label} value={index} />
        ))}
      </Picker>
    </View>
  );
}

const styles = StyleSheet.create({
  // Screen readers skip fully transparent views.
  cover: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0, opacity: 0.01 },
});
