import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';

type Props = ViewProps & { index: number; ref?: Ref<View> };

/**
 * The frame of a row in a browser. Keyboards and screen readers follow the order in the page, where a used row
 * would keep its old place. So each row moves to its new place, between its neighbours.
 */
export function ListCell({ index, ref, ...props }: Props) {
  const cell = useRef<View>(null);
  useImperativeHandle(ref, () => cell.current as View);
  useLayoutEffect(() => putInOrder(cell.current as unknown as HTMLElement, index), [index]);
  return <View ref={cell} {...props} />;
}

function putInOrder(row: HTMLElement, index: number) {
  row.dataset.index = `${index}`;
  const rows = [...(row.parentElement?.children ?? [])] as HTMLElement[];
  const next = rows.find((other) => Number(other.dataset.index) > index) ?? null;
  if (next !== row.nextElementSibling) row.parentElement?.insertBefore(row, next);
}
