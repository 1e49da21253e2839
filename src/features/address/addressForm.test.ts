import {
  applyChoice,
  emptyAddress,
  formatNumberAndIndex,
  formatPostalCodeAndMunicipality,
  parseNumberAndIndex,
} from './addressForm';

const home = {
  street: 'Lindelaan',
  number: '12',
  index: 'B',
  postalCode: '9995',
  municipality: 'Korvaal',
  municipalityId: '49001',
  streetId: '1001',
};

test.each([
  ['the same municipality', { postalCode: '9995', municipality: 'Korvaal' }, home],
  ['another postal code', { postalCode: '9996', municipality: 'Korvaal' }, emptyAddress],
  ['another municipality', { postalCode: '9995', municipality: 'Zavelbeek' }, emptyAddress],
  ['another street', { street: 'Markt', number: '', index: '' }, home],
])('choosing %s', (_, choice, kept) => {
  expect(applyChoice(home, choice)).toEqual({ ...kept, ...choice });
});

test.each([
  ['NOORD-OOST', '9995 - Noord-Oost'],
  ['DE BRUG', '9995 - De brug'],
])('the municipality %s reads %s', (municipality, text) => {
  expect(formatPostalCodeAndMunicipality({ postalCode: '9995', municipality })).toBe(text);
});

test.each([
  ['12', '12', undefined, '12'],
  ['12 B', '12', 'B', '12 B '],
  [' 12  B achteraan', '12', 'B', '12 B '],
])('the house number "%s" is parsed and formatted', (typed, number, index, text) => {
  expect(parseNumberAndIndex(typed)).toEqual({ number, index });
  expect(formatNumberAndIndex(number, index)).toBe(text);
});
