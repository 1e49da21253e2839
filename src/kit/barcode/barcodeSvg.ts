import * as encoders from './encoders';
import { type BarcodeKind, barcodeKinds } from './kinds';

/** The barcode with the quiet zone that scanners need; undefined for a text that the kind can't encode. */
export function barcodeSvg(kind: BarcodeKind, text: string) {
  // A `height` would stretch the square kinds.
  const shape = barcodeKinds[kind].isSquare ? { padding: 4 } : { height: 12, paddingwidth: 10 };
  try {
    return encoders[kind]({ bcid: kind, text, scale: 2, ...shape }, encoders.drawingSVG());
  } catch {
    return undefined;
  }
}
