import { type FormRules, rules } from '@/components';
import { translate } from '@/i18n';

import { type ContactDetails, type ContactField, emptyContact } from './contact';

const fields = [...Object.keys(emptyContact), 'rrn'] as ContactField[];

/** The listed fields are required; an e-mail address or phone number that is given must be valid. */
export function contactRules(required: readonly string[]) {
  const formats: FormRules<ContactDetails> = {
    email: [rules.trimmed(rules.email(translate('report:personalDetails.form.fields.email.incorrect')))],
    phone: [rules.phoneNumber(translate('report:personalDetails.form.fields.phone.invalid'))],
  };
  const rulesOf = (name: ContactField) => [
    required.includes(name) &&
      rules.trimmed(rules.required(translate(`report:personalDetails.form.fields.${name}.required`))),
    ...(formats[name] ?? []),
  ];
  return Object.fromEntries(fields.map((name) => [name, rulesOf(name)])) as FormRules<ContactDetails>;
}
