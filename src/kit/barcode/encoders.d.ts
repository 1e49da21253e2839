// scripts/build-barcode-encoders.js bundles these exports into encoders.js, which git ignores.
export { code128, code39, datamatrix, drawingSVG, ean13, ean8, qrcode } from 'bwip-js/generic';
