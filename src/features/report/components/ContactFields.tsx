import { Platform, type TextInputProps } from 'react-native';

import { type Form, FormTextField } from '@/components';
import { useTranslation } from '@/i18n';
import { tID } from '@/shared/testId';

import type { ContactDetails, ContactField } from '../contact';

const properName = { autoCapitalize: 'words', autoCorrect: false } as const;

/** In the order in which they show. */
const inputs: Record<ContactField, TextInputProps> = {
  firstName: { ...properName, autoComplete: 'given-name', textContentType: 'givenName' },
  lastName: { ...properName, autoComplete: 'family-name', textContentType: 'familyName' },
  rrn: properName,
  email: { keyboardType: 'email-address', autoComplete: 'email', textContentType: 'emailAddress' },
  // iOS adds a return key to the phone pad only for "done".
  phone: {
    keyboardType: 'phone-pad',
    autoComplete: 'tel',
    textContentType: 'telephoneNumber',
    returnKeyType: 'done',
  },
  street: { ...properName, autoComplete: 'street-address', textContentType: 'streetAddressLine1' },
  houseNumber: { keyboardType: 'number-pad', enablesReturnKeyAutomatically: false },
  index: { autoCorrect: false, textContentType: 'streetAddressLine2', enablesReturnKeyAutomatically: false },
  postalCode: { keyboardType: 'number-pad', autoComplete: 'postal-code', textContentType: 'postalCode' },
  municipality: {
    ...properName,
    autoComplete: Platform.select({ android: 'postal-address-locality' }),
    textContentType: 'addressCity',
    returnKeyType: 'done',
  },
};

type Props<Values extends ContactDetails> = {
  form: Form<Values>;
  required: readonly string[];
  locked?: readonly ContactField[];
};

/** The contact inputs of both reports. The national register number is asked only where it is required. */
export function ContactFields<Values extends ContactDetails>({ form, required, locked = [] }: Props<Values>) {
  const { t } = useTranslation('report');
  const names = (Object.keys(inputs) as ContactField[]).filter(
    (name) => name !== 'rrn' || required.includes(name),
  );
  return names.map((name, position) => (
    <FormTextField
      key={name}
      form={form}
      name={name}
      next={names.slice(position + 1).find((next) => !locked.includes(next))}
      label={t(`personalDetails.form.fields.${name}.label`)}
      addon={required.includes(name) ? t('required') : undefined}
      pattern={name === 'rrn' ? 'rrn' : undefined}
      modDisabled={locked.includes(name)}
      enablesReturnKeyAutomatically
      {...inputs[name]}
      fieldTestID={tID(`personalDetails.${name}.field`).testID}
      {...tID(`personalDetails.${name}.input`)}
    />
  ));
}
