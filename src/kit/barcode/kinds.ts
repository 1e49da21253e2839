/** The symbologies that the app scans and draws, by stored name. `scannerName` is the camera's name for it. */
export const barcodeKinds = {
  code128: { scannerName: 'code128', isSquare: false },
  code39: { scannerName: 'code39', isSquare: false },
  ean8: { scannerName: 'ean8', isSquare: false },
  ean13: { scannerName: 'ean13', isSquare: false },
  datamatrix: { scannerName: 'datamatrix', isSquare: true },
  qrcode: { scannerName: 'qr', isSquare: true },
} as const;

export type BarcodeKind = keyof typeof barcodeKinds;

export const isBarcodeKind = (name: string): name is BarcodeKind => Object.hasOwn(barcodeKinds, name);
