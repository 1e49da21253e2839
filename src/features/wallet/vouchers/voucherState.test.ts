/*
 * Table tests that pin the order of the checks in `voucherState` and the wording of
 * `balanceTexts`. Each state row pairs a customer query with a balance query. A text row builds
 * its products from a list of type names, with one voucher in every product.
 */
import { balanceTexts, voucherState } from './voucherState';

const balance = { data: { totaalBeschikbaar: 1 } };
const failed = { error: { status: 500 } };
const customer = (status: string) => ({ data: { status } });

test.each([
  [customer('actief'), balance, 'active'],
  [customer('actief'), { ...balance, isFetching: true }, 'loading'],
  [{ ...customer('actief'), error: { status: 404 } }, failed, 'noContract'],
  [customer('geblokkeerd'), balance, 'blocked'],
  [customer('opgeschort'), failed, 'frozen'],
  [customer('onbekend'), balance, 'error'],
  [customer('actief'), failed, 'error'],
  [failed, balance, 'error'],
])('%j with %j is %s', (first, second, state) => expect(voucherState(first, second)).toBe(state));

test.each([
  [0, [], '0 dienstencheques', undefined],
  [1, ['moederschapshulp'], '1 dienstencheque moederschapshulp', undefined],
  [5, ['standaard', 'moederschapshulp'], '5 dienstencheques', 'waarvan 1 cheque voor moederschapshulp'],
])('a balance of %d in %j reads %s', (totaalBeschikbaar, types, title, subtitle) => {
  const producten = types.map((productType) => ({ productType, totaalBeschikbaar: 1 }));
  // `toEqual` ignores keys that are undefined, so the absent `expiry` needs no mention here.
  expect(balanceTexts({ totaalBeschikbaar, producten })).toEqual({ title, subtitle });
});
