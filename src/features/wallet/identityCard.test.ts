import { dataMatrixEidValidation, formatEidBarcode } from './identityCard';

const fields = '1;12345678901;123456789012;20300131;20200131';

test.each([fields, `BE;7;${fields}`])('the fields of %s are its last five', (barcode) => {
  expect(dataMatrixEidValidation(barcode, 'idCard', 'datamatrix')).toBe(true);
  expect(formatEidBarcode(barcode)).toEqual({
    nationalRegisterNumber: '12.34.56-789.01',
    cardNumber: '123-4567890-12',
    validUntil: '31-01-2030',
  });
});

test.each([
  [fields, 'other', 'datamatrix'],
  [fields, 'idCard', 'qrcode'],
  [fields.replace(';', ';0'), 'idCard', 'datamatrix'],
])('%s on a card of type %s as %s has no identity fields', (...card) =>
  expect(dataMatrixEidValidation(...card)).toBe(false),
);
