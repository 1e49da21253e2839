import { isValidPhoneNumber } from 'libphonenumber-js/min';

/** Returns the error message for a value that fails. `values` is the whole form. */
export type Rule<Value, Values = unknown> = (value: Value, values: Values) => string | undefined;

/** The rules per field, in order. Falsy entries are skipped: `[isListed && required(message)]`. */
export type FormRules<Values> = {
  [Name in keyof Values]?: (Rule<Values[Name], Values> | false | undefined)[];
};

export type FormErrors<Values> = { [Name in keyof Values]?: string };

/** The message of the first failing rule of each field. */
export function validate<Values extends object>(values: Values, rules: FormRules<Values>) {
  const errors: FormErrors<Values> = {};
  for (const name of Object.keys(rules) as (keyof Values)[]) {
    const message = rules[name]?.map((rule) => rule && rule(values[name], values)).find(Boolean);
    if (message) errors[name] = message;
  }
  return errors;
}

type Text = string | null | undefined;

const isEmpty = (value: unknown) =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && value.length === 0);

/** Fails on no value, an empty text and an empty list. Blanks pass, unless it is wrapped in `trimmed`. */
export const required =
  (message: string): Rule<unknown> =>
  (value) =>
    isEmpty(value) ? message : undefined;

/** Applies a rule to the text without its surrounding white space. */
export const trimmed =
  <Values>(rule: Rule<Text, Values>): Rule<Text, Values> =>
  (value, values) =>
    rule(value?.trim(), values);

/** An empty string passes: `required` checks that. */
const textRule =
  (isValid: (text: string) => boolean) =>
  (message: string): Rule<Text> =>
  (value) =>
    !value || isValid(value) ? undefined : message;

const emailPattern = /^[\w.!#$%&'*+/=?^`{|}~-]+@(?:[a-z\d](?:[a-z\d-]*[a-z\d])?\.)+[a-z][a-z\d-]*[a-z\d]$/i;

/** The register computes the check number of people born from 2000 on with a 2 before the nine digits. */
function hasRegisterCheckNumber(text: string) {
  const digits = text.replace(/[.-]/g, '');
  if (!/^\d{11}$/.test(digits)) return false;
  const base = digits.slice(0, 9);
  return [base, `2${base}`].some((number) => 97 - (Number(number) % 97) === Number(digits.slice(9)));
}

export const email = textRule((text) => emailPattern.test(text));
/** A number without a country code is read as Belgian. */
export const phoneNumber = textRule((text) => isValidPhoneNumber(text, 'BE'));
export const postalCode = textRule((text) => /^\d{4}$/.test(text));
/** The notation xx.xx.xx-xxx.xx. */
export const registerNumberFormat = textRule((text) => /^\d\d\.\d\d\.\d\d-\d{3}\.\d\d$/.test(text));
export const registerNumber = textRule(hasRegisterCheckNumber);
export const maxLength = (length: number, message: string) =>
  textRule((text) => text.length <= length)(message);

/** Equal to another field, apart from surrounding white space. */
export const sameAs =
  <Name extends string>(other: Name, message: string): Rule<Text, { [Key in Name]?: Text }> =>
  (value, values) =>
    (value ?? '').trim() === (values[other] ?? '').trim() ? undefined : message;
