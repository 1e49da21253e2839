import type { ReactNode } from 'react';
import { View } from 'react-native';

import { FormField } from '@/kit/formField/FormField';
import { InputField } from '@/kit/input/InputField';

import { SecondWizard } from './second';
import { Wizard } from './Wizard';

const Frame = ({ children }: { children: ReactNode }) => <View style={{ height: 480 }}>{children}</View>;

const form = ['Voornaam', 'Achternaam', 'E-mailadres', 'Telefoonnummer', 'Opmerking'].map((label) => (
  <FormField key={label} label={label}>
    <InputField accessibilityLabel={label} />
  </FormField>
));

export default [
  {
    title: 'Stap van een formulier',
    render: () => (
      <Frame>
        <SecondWizard currentStep={5} amountOfSteps={6} headerLabel="Uw gegevens" buttonOnPress={() => {}}>
          {form.slice(0, 2)}
        </SecondWizard>
      </Frame>
    ),
  },
  {
    title: 'Met de knop steeds onderaan, bezig',
    render: () => (
      <Frame>
        <Wizard
          currentStep={2}
          amountOfSteps={5}
          headerLabel="Uw gegevens"
          buttonLabel="Bevestigen"
          buttonOnPress={() => {}}
          buttonLoading
        >
          {form}
        </Wizard>
      </Frame>
    ),
  },
];
