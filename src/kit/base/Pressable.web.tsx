import { Pressable as NativePressable, StyleSheet, View } from 'react-native';

import { oncePerTap } from './doubleTap';
import { useHint } from './hint';
import type { PressableProps } from './pressableProps';
import { pressByKey } from './pressByKey';

export type { PressableProps };

export function Pressable({
  hint,
  mayRepeat,
  onPress,
  children,
  'aria-selected': isSelected,
  ...props
}: PressableProps) {
  const { hintProps, hintText } = useHint(hint);
  // Browsers allow `aria-selected` only on tabs and options; a button or link gets `aria-current`.
  const isOption = props.role === 'tab' || props.role === 'option';
  const selection = isOption ? { 'aria-selected': isSelected } : { 'aria-current': isSelected };
  return (
    <NativePressable
      {...hintProps}
      {...pressByKey}
      {...selection}
      onPress={oncePerTap(onPress, mayRepeat)}
      {...props}
    >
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
