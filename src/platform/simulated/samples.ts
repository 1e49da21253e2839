import type { PickedFile } from '../pickers/types';

const pdf = `%PDF-1.4
1 0 obj <</Type /Catalog /Pages 2 0 R>> endobj
2 0 obj <</Type /Pages /Kids [3 0 R] /Count 1>> endobj
3 0 obj <</Type /Page /Parent 2 0 R /MediaBox [0 0 300 400] /Contents 4 0 R /Resources <</Font <</F 5 0 R>>>>>> endobj
4 0 obj <</Length 41>> stream
BT /F 24 Tf 90 200 Td (Voorbeeld) Tj ET

endstream endobj
5 0 obj <</Type /Font /Subtype /Type1 /BaseFont /Helvetica>> endobj
trailer <</Root 1 0 R>>`;

/** Sample files for the pickers and for incoming shares. */
export const file: PickedFile = {
  uri: `data:application/pdf;base64,${btoa(pdf)}`,
  name: 'voorbeeld.pdf',
  size: pdf.length,
  mimeType: 'application/pdf',
};

const street = `<svg xmlns="http://www.w3.org/2000/svg" width="1600" height="1200" viewBox="0 0 160 120">
<path d="M0 0h160v120H0z" fill="#bfe3f5"/><circle cx="132" cy="22" r="10" fill="#ffd866"/>
<path d="M0 68q40-24 82-6t78-8v40H0z" fill="#8fc27a"/>
<path d="M22 50h34v36H22z" fill="#c9694a"/><path d="M18 51l21-19 21 19z" fill="#5b4a4a"/>
<path d="M62 56h32v30H62z" fill="#f1e3c6"/><path d="M59 57l19-16 19 16z" fill="#a8503c"/>
<path d="M27 57h9v9h-9zm15 0h9v9h-9zm39 7h9v9h-9z" fill="#e6f4fb"/>
<path d="M35 72h8v14h-8zm32-2h8v16h-8zm53-4h4v20h-4z" fill="#5b4a4a"/><circle cx="122" cy="58" r="14" fill="#4f9255"/>
<path d="M0 86h160v7H0z" fill="#d5d5d0"/><path d="M0 93h160v27H0z" fill="#62676d"/>
<path d="M6 107h160" stroke="#fff" stroke-width="1.5" stroke-dasharray="14 12"/></svg>`;

/** A street of 1600 by 1200 pixels. The pickers convert it to "straat.jpg". */
export const picture = { uri: `data:image/svg+xml;base64,${btoa(street)}`, name: 'straat.svg' };

/** What the camera can scan, by the label of its choice. */
export const codes = {
  Streepjescode: { type: 'ean13', data: '5412345678908' },
  'QR-code': { type: 'qr', data: 'LID-2048-7731' },
  Identiteitskaart: { type: 'datamatrix', data: '1;88000000104;592000000157;20330131;20230131' },
};
