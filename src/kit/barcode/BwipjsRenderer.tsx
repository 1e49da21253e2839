import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';

import { barcodeSvg } from './barcodeSvg';
import { barcodeKinds, isBarcodeKind } from './kinds';

export type BwipjsRendererProps = {
  text: string;
  /** One of `barcodeKinds`. */
  bcid: string;
  /** For full-screen views. */
  modLarge?: boolean;
  /** Overrides the height of the kind. */
  height?: number;
  /** Without it screen readers skip the barcode. */
  accessibilityLabel?: string;
  /** Rendered in place of a text that the kind can't encode. */
  fallback?: ReactNode;
  testID?: string;
};

/**
 * A barcode in black on a transparent background, as wide as its parent. It shrinks where its parent is too low, and
 * renders nothing for an unknown kind or a text that the kind can't encode.
 */
export function BwipjsRenderer({
  text,
  bcid,
  modLarge,
  height,
  accessibilityLabel,
  fallback = null,
  testID,
}: BwipjsRendererProps) {
  if (!isBarcodeKind(bcid)) return null;
  const svg = barcodeSvg(bcid, text);
  if (!svg) return fallback;

  const { isSquare } = barcodeKinds[bcid];
  const defaultHeight = (isSquare ? 140 : 80) * (modLarge ? 2 : 1);
  return (
    <View
      {...(accessibilityLabel
        ? { accessible: true, role: 'img', 'aria-label': accessibilityLabel }
        : { 'aria-hidden': true })}
      style={[styles.frame, { height: height ?? defaultHeight }]}
      testID={testID}
    >
      <SvgXml xml={svg} width="100%" height="100%" preserveAspectRatio={isSquare ? 'xMidYMid' : 'none'} />
    </View>
  );
}

const styles = StyleSheet.create({ frame: { alignSelf: 'stretch', flexShrink: 1 } });
