import { setTimeout as wait } from 'node:timers/promises';

import { StyleSheet } from 'react-native';
import type { ReactTestRendererJSON, ReactTestRendererNode } from 'react-test-renderer';

const nativeStyles = jest.requireActual<{ default: object }>(
  'react-native/Libraries/Components/View/ReactNativeStyleAttributes',
).default;

type Tree = ReactTestRendererNode | ReactTestRendererNode[] | null;

function elementFaults({ type, props }: ReactTestRendererJSON) {
  const style: Record<string, unknown> = StyleSheet.flatten(props.style) ?? {};
  const faults = Object.keys(style)
    .filter((key) => !(key in nativeStyles || `experimental_${key}` in style))
    .map((key) => `phones have no style ${key}`);
  if (/^[a-z]/.test(type)) faults.push(`<${type}> exists only in browsers`);

  const { fontFiles } = jest.requireActual<typeof import('@/theme/fontFiles')>('@/theme/fontFiles');
  const font = style.fontFamily;
  if (typeof font === 'string' && !/^(monospace|Menlo)$/.test(font) && !(font in fontFiles)) {
    faults.push(`the font ${font} is not loaded`);
  }
  return faults;
}

/** What a browser renders without complaint, and a phone drops or crashes on. */
export function nativeFaults(node: Tree, isInText = false): string[] {
  if (!node) return [];
  if (Array.isArray(node)) return node.flatMap((child) => nativeFaults(child, isInText));
  if (typeof node === 'string') return isInText ? [] : [`"${node}" is outside a Text`];
  return [...elementFaults(node), ...nativeFaults(node.children, node.type.includes('Text'))];
}

/**
 * Waits until React stops rendering, and returns false if it doesn't: endless rendering drains the battery. React reads
 * the clock for each unit of work, so the number of reads shows how busy it is.
 */
export async function comesToRest() {
  const clock = jest.mocked(performance.now);
  let quietTurns = 0;
  for (let turn = 0; turn < 120 && quietTurns < 3; turn++) {
    clock.mockClear();
    await wait(25);
    quietTurns = clock.mock.calls.length < 200 ? quietTurns + 1 : 0;
  }
  return quietTurns === 3;
}
