import * as encoders from './encoders';
import { type BarcodeKind, barcodeKinds } from './kinds';

/**
 * Names the charset of a contact card. Otherwise phones guess it, and some read "Zoë" as "Zo禱". Any other code stays as
 * it was scanned, because an old reader at a till may refuse the name.
 */
function contentOf(kind: BarcodeKind, text: string) {
  if (kind !== 'qrcode' || !/^BEGIN:VCARD[^]*[\u0080-\uffff]/.test(text)) return { text };
  return { text: `^ECI000026${text.replaceAll('^', '^^')}`, parsefnc: true };
}

/** The barcode with the quiet zone that scanners need; undefined for a text that the kind can't encode. */
export function barcodeSvg(kind: BarcodeKind, text: string) {
  // A `height` would stretch the square kinds.
  const shape = barcodeKinds[kind].isSquare ? { padding: 4 } : { height: 12, paddingwidth: 10 };
  try {
    const content = contentOf(kind, text);
    return encoders[kind]({ bcid: kind, ...content, scale: 2, ...shape }, encoders.drawingSVG());
  } catch {
    return undefined;
  }
}
