import { InputField } from '@/kit/input/InputField';

import { Annotation } from './Annotation';
import { FormField } from './FormField';
import { FormMessage } from './FormMessage';

export default [
  {
    title: 'Veld met label',
    render: () => (
      <FormField label="E-mailadres" addon="(verplicht)" annotation="We sturen je een bevestiging.">
        <InputField accessibilityLabel="E-mailadres" keyboardType="email-address" />
      </FormField>
    ),
  },
  {
    title: 'Fout',
    render: () => (
      <FormField label="E-mailadres" modError errorMessage="Vul een geldig e-mailadres in">
        <InputField accessibilityLabel="E-mailadres" value="ada.peeters" modError />
      </FormField>
    ),
  },
  {
    title: 'Op één regel',
    render: () => (
      <FormField label="Postbus" modInline>
        <InputField accessibilityLabel="Postbus" modSmall value="12" />
      </FormField>
    ),
  },
  {
    title: 'Bericht en toelichting',
    render: () => (
      <>
        <FormMessage variant="success">Je adres is bewaard</FormMessage>
        <Annotation icon="calendar">Gepubliceerd op 12 december 2026</Annotation>
        <Annotation icon="info-circle" a11yLabel="Voltijds">
          38 u/week, van maandag tot en met vrijdag, met af en toe een zaterdag
        </Annotation>
      </>
    ),
  },
];
