import { useEffectEvent, useLayoutEffect, useRef } from 'react';
import { View, type ViewInstance, type ViewProps } from 'react-native';

type Props = Omit<ViewProps, 'onLayout'> & { onHeight: (height: number) => void };

/** Reports its height before it is first painted, so that what depends on it doesn't move. `onLayout` comes later. */
export function MeasuredView({ onHeight, ...props }: Props) {
  const view = useRef<ViewInstance>(null);
  const measure = useEffectEvent(() => onHeight(view.current!.offsetHeight));
  useLayoutEffect(() => measure(), []);
  return <View {...props} ref={view} onLayout={(event) => onHeight(event.nativeEvent.layout.height)} />;
}
