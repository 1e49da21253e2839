import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

import { putInOrder, settle } from './rowOrder';

type Props = ViewProps & { index: number; ref?: Ref<View> };

/** The frame of a row. */
function Row({ index, ref, ...props }: Props) {
  const row = useRef<View>(null);
  useImperativeHandle(ref, () => row.current as View);
  useLayoutEffect(() => putInOrder(row.current as unknown as HTMLElement, index), [index]);
  return <View ref={row} onFocus={settle} {...props} />;
}

/** Drawing a few rows at once, further ahead, costs a browser less than one by one. */
export const platformProps = { CellRendererComponent: Row, drawDistance: 500, scrollEventThrottle: 50 };
