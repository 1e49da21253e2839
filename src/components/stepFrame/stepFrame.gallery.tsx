/*
 * Walks through a three-step appointment flow in the gallery, with the step number in local state
 * that next, back and cancel change.
 */
import { useState } from 'react';

import { ExampleScreen } from '@/kit/topBar/ExampleScreen';

import { StepFrame } from './StepFrame';

const labels = ['Onderwerp', 'Locatie', 'Datum'];

function Steps() {
  // Counts from 1, so step 2 shows labels[1], "Locatie". Next stops at 3, and step 1 passes no
  // onBack.
  const [step, setStep] = useState(1);
  return (
    <StepFrame
      headerTitle="Afspraak maken"
      headerLabel={labels[step - 1]}
      currentStep={step}
      amountOfSteps={labels.length}
      buttonOnPress={() => setStep(Math.min(step + 1, labels.length))}
      onBack={step > 1 ? () => setStep(step - 1) : undefined}
      cancelQuestion={{
        title: 'Afspraak annuleren',
        message: 'Alle ingevulde gegevens gaan verloren.',
        confirm: 'Afspraak annuleren',
      }}
      onCancel={() => setStep(1)}
      swipeable
    />
  );
}

export default [
  {
    title: 'Stappen, ook met vegen',
    render: () => (
      <ExampleScreen height={360}>
        <Steps />
      </ExampleScreen>
    ),
  },
];
