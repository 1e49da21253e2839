import { type FormRules, rules, validate } from '@/components';
import { translate } from '@/i18n';
import type { PersonalInfo } from '@/store';

import { isRequired, isShown, type PersonalField } from './requiredFields';

const fields = 'appointments:stepFive.form.fields';

/** The format rules for non-empty values. */
const formatRules = (): Required<FormRules<PersonalInfo>> => ({
  firstName: [],
  lastName: [],
  email: [rules.trimmed(rules.email(translate(`${fields}.email.invalid`)))],
  phoneNumber: [rules.phoneNumber(translate(`${fields}.phoneNumber.invalid`))],
  address: [rules.maxLength(64, translate(`${fields}.address.invalid`))],
  streetName: [rules.maxLength(64, translate(`${fields}.streetName.invalid`))],
  houseNumber: [rules.maxLength(64, translate(`${fields}.houseNumber.invalid`))],
  city: [rules.maxLength(80, translate(`${fields}.city.invalid`))],
  postalCode: [rules.postalCode(translate(`${fields}.postalCode.invalid`))],
  ssn: [
    rules.registerNumberFormat(translate(`${fields}.ssn.noMatch`)),
    rules.registerNumber(translate(`${fields}.ssn.invalid`)),
  ],
  sex: [],
  dateOfBirth: [],
  remarks: [],
});

/** The rules of the fields that are shown: a hidden field can't be corrected, so it must not block the form. */
export function personalRules(listed: string[]) {
  const formats = formatRules();
  const shown: FormRules<PersonalInfo> = {};
  for (const field of Object.keys(formats) as PersonalField[]) {
    if (!isShown(field, listed)) continue;
    const required =
      isRequired(field, listed) && rules.trimmed(rules.required(translate(`${fields}.${field}.required`)));
    shown[field] = [...formats[field], required];
  }
  return shown;
}

/** Values typed for an earlier product are sent with the booking, unless they are invalid. */
export function withoutInvalidValues(info: PersonalInfo = {}): PersonalInfo {
  const errors = validate(info, formatRules());
  return Object.fromEntries(Object.entries(info).filter(([field]) => !(field in errors)));
}
