import { KsUiButton } from '@/kit/second';

import { FormDateField, FormRadioField, FormTextField } from './fields';
import { email, phoneNumber, registerNumber, required } from './rules';
import { useForm } from './useForm';

const addon = '(verplicht)';
const sexes = [
  { label: 'Man', value: 'M' },
  { label: 'Vrouw', value: 'F' },
];

function Example() {
  const form = useForm(
    { name: '', email: '', phone: '', ssn: '', sex: '', dateOfBirth: '', remarks: '' },
    {
      name: [required('Naam is verplicht')],
      email: [email('E-mailadres is geen geldig formaat')],
      phone: [phoneNumber('Telefoonnummer is ongeldig')],
      ssn: [registerNumber('Rijksregisternummer is ongeldig')],
      sex: [required('Geslacht is verplicht')],
      dateOfBirth: [required('Geboortedatum is verplicht')],
    },
  );
  return (
    <>
      <FormTextField form={form} name="name" label="Naam" addon={addon} next="email" />
      <FormTextField form={form} name="email" label="E-mailadres" keyboardType="email-address" next="phone" />
      <FormTextField form={form} name="phone" label="Telefoonnummer" keyboardType="phone-pad" next="ssn" />
      <FormTextField form={form} name="ssn" label="Rijksregisternummer" pattern="rrn" next="dateOfBirth" />
      <FormRadioField form={form} name="sex" label="Geslacht" addon={addon} options={sexes} />
      <FormDateField form={form} name="dateOfBirth" label="Geboortedatum" addon={addon} />
      <FormTextField form={form} name="remarks" label="Opmerkingen" modTextarea />
      <KsUiButton modBlock modLarge onPress={() => form.submit(() => {})}>
        Volgende
      </KsUiButton>
    </>
  );
}

export default [{ title: 'Velden met regels', render: () => <Example /> }];
