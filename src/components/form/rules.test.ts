import { stdnum } from 'stdnum';

import * as rules from './rules';

const message = 'wrong';
const email = rules.email(message);
const phone = rules.phoneNumber(message);
const required = rules.required(message);

test.each<[string, rules.Rule<never>, unknown[], unknown[]]>([
  ['required', required, [' ', ['a'], { lat: 0 }], ['', undefined, null, []]],
  ['trimmed required', rules.trimmed(required), [' a '], [' ', undefined]],
  ['email', email, ['', "an.d'hondt+app@mail.example.be"], ['an', 'an@mail', 'an@mail..be', ' an@mail.be']],
  ['trimmed email', rules.trimmed(email), [' an@mail.be '], ['an @mail.be']],
  ['phone', phone, ['', '0470 12 34 56', '09/225.12.34', '+31 6 12345678'], ['12', 'abc', '0470 12']],
  ['postal code', rules.postalCode(message), ['', '9000'], ['900', '90000', '90a0']],
  ['length', rules.maxLength(3, message), ['abc'], ['abcd']],
  ['register format', rules.registerNumberFormat(message), ['85.07.30-033.28'], ['85073003328']],
])('%s', (_, rule, valid, invalid) => {
  expect([...valid, ...invalid].filter((value) => rule(value as never, {}))).toEqual(invalid);
});

test.each(['85.07.30-033', '04.02.29-118', '17.11.05-002', '00.01.01-001', '72.03.15-040'])(
  'accepts the same check numbers for %s as stdnum',
  (base) => {
    const numbers = Array.from({ length: 100 }, (_, check) => `${base}.${String(check).padStart(2, '0')}`);
    const ours = numbers.filter((number) => !rules.registerNumber(message)(number, {}));
    const theirs = numbers.filter((number) => stdnum.BE!.nn!.validate(number).isValid);
    expect(ours).toHaveLength(2);
    expect(ours).toEqual(expect.arrayContaining(theirs));
    // stdnum also drops the century that would put the birth in the future.
    expect(theirs).toHaveLength(Number(base.slice(0, 2)) < 20 ? 2 : 1);
  },
);

test('a field gets the message of its first failing rule', () => {
  const errors = rules.validate(
    { email: ' an@mail.be', same: 'an@mail.be ', other: 'x', optional: '' },
    {
      same: [rules.sameAs('email', 'differs')],
      other: [required, rules.sameAs('email', 'differs'), email],
      optional: [false, email],
    },
  );
  expect(errors).toEqual({ other: 'differs' });
});
