import type { CSSProperties } from 'react';
import { View } from 'react-native';

import type { OptionPickerProps } from './types';

export type { Option } from './types';

export function OptionPicker<Value>({ options, selected, label, ...props }: OptionPickerProps<Value>) {
  const selectedIndex = options.findIndex(({ value }) => value === selected);
  const select = (index: number) => {
    const chosen = options[index];
    if (chosen) props.onSelect?.(chosen.value);
  };
  return (
    <View>
      <View aria-hidden>{props.children}</View>
      <select
        aria-label={label}
        disabled={props.disabled}
        value={selectedIndex}
        onChange={(event) => select(Number(event.target.value))}
        onFocus={props.onOpen}
        onBlur={props.onClose}
        style={{ ...cover, outline: props.onOpen && 'none' }}
        data-testid={props.testID}
      >
        {/* Without an empty option the browser would select the first one. */}
        {selectedIndex < 0 && <option hidden value={selectedIndex} />}
        {options.map((option, index) => (
          <option key={index} value={index} style={props.isDark ? darkOption : { color: 'black' }}>
            {option.label}
          </option>
        ))}
      </select>
    </View>
  );
}

const darkOption: CSSProperties = { color: 'white', backgroundColor: 'black' };

/** The select is invisible except for its focus outline, unless the parent draws its own. */
const cover: CSSProperties = {
  position: 'absolute',
  inset: 0,
  width: '100%',
  appearance: 'none',
  color: 'transparent',
  backgroundColor: 'transparent',
  border: 'none',
  borderRadius: 3,
  cursor: 'pointer',
};
