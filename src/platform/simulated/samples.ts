import type { PickedFile, PickedPicture } from '../pickers/types';

const pdf = `%PDF-1.4
1 0 obj <</Type /Catalog /Pages 2 0 R>> endobj
2 0 obj <</Type /Pages /Kids [3 0 R] /Count 1>> endobj
3 0 obj <</Type /Page /Parent 2 0 R /MediaBox [0 0 300 400] /Contents 4 0 R /Resources <</Font <</F 5 0 R>>>>>> endobj
4 0 obj <</Length 41>> stream
BT /F 24 Tf 90 200 Td (Voorbeeld) Tj ET

endstream endobj
5 0 obj <</Type /Font /Subtype /Type1 /BaseFont /Helvetica>> endobj
trailer <</Root 1 0 R>>`;

/** What lies among the phone's files. */
export const file: PickedFile = {
  uri: `data:application/pdf;base64,${btoa(pdf)}`,
  name: 'voorbeeld.pdf',
  size: pdf.length,
  mimeType: 'application/pdf',
};

/** What lies in its library: a hill under the sun, a few pixels large. */
export const picture: PickedPicture = {
  uri: 'data:image/png;base64,iVBORw0KGgoAAAANSUhEUgAAAAwAAAAJCAIAAACJ2loDAAAAW0lEQVR42mNo2vmQIGLo3fcIF/r/qALCYJhx+DFWBFQBQUA2w+ITT3AhoAoIg2H92WcEEcOuS88hyKciCoLgInDEcPT6C4+iKEwEEQeSQMTgkhNFEDE4pEURRAC8KMu1Kgk7bAAAAABJRU5ErkJggg==',
  width: 12,
  height: 9,
  fileName: 'heuvel.png',
  fileSize: 148,
  mimeType: 'image/png',
};
