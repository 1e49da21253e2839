/** An identity card's data matrix ends in five fields. Other text may precede them. */
const DATA_MATRIX_EID_REGEX = /\d;(\d{11});(\d{12});(\d{8});\d{8}$/;

const nationalRegisterNumberFormat = (digits: string) => digits.replace(/(..)(..)(..)(...)/, '$1.$2.$3-$4.');
const cardNumberFormat = (digits: string) => digits.replace(/(...)(.{7})/, '$1-$2-');
const validUntilFormat = (digits: string) => digits.replace(/(....)(..)(..)/, '$3-$2-$1');

export const isEidDataMatrix = (cardType?: string, format?: string) =>
  cardType === 'idCard' && format === 'datamatrix';

const isValidEidBarcode = (barcode: string) => DATA_MATRIX_EID_REGEX.test(barcode);

export const dataMatrixEidValidation = (barcode = '', cardType?: string, format?: string) =>
  isEidDataMatrix(cardType, format) && isValidEidBarcode(barcode);

export function formatEidBarcode(barcode: string) {
  const [, registerNumber = '', cardNumber = '', validUntil = ''] = DATA_MATRIX_EID_REGEX.exec(barcode) ?? [];
  return {
    nationalRegisterNumber: nationalRegisterNumberFormat(registerNumber),
    cardNumber: cardNumberFormat(cardNumber),
    validUntil: validUntilFormat(validUntil),
  };
}
