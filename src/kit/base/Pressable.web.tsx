import { Pressable as NativePressable, StyleSheet, View } from 'react-native';

import { useHint } from './hint';
import type { PressableProps } from './pressableProps';
import { pressByKey } from './pressByKey';

export type { PressableProps };

/** The browser's body of the pressable. */
export function Pressable({ hint, children, 'aria-selected': isSelected, ...props }: PressableProps) {
  const { hintProps, hintText } = useHint(hint);
  // Only tabs and options can be selected in a browser; a button or link can be the current one.
  const isOption = props.role === 'tab' || props.role === 'option';
  const selection = isOption ? { 'aria-selected': isSelected } : { 'aria-current': isSelected };
  return (
    <NativePressable {...hintProps} {...pressByKey} {...selection} {...props}>
      {(state) => (
        <>
          <View aria-hidden={!!props['aria-label']} style={styles.content}>
            {typeof children === 'function' ? children(state) : children}
          </View>
          {hintText}
        </>
      )}
    </NativePressable>
  );
}

const styles = StyleSheet.create({ content: { display: 'contents' } });
