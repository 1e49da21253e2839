import { Pressable as NativePressable, StyleSheet, View } from 'react-native';

import { useHint } from './hint';
import type { PressableProps } from './pressableProps';
import { pressByKey } from './pressByKey';

export type { PressableProps };

/** The browser's body of the pressable. */
export function Pressable({ hint, children, ...props }: PressableProps) {
  const { hintProps, hintText } = useHint(hint);
  return (
    <NativePressable {...hintProps} {...pressByKey} {...props}>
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
