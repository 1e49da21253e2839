import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useState } from 'react';
import { View } from 'react-native';

import { KsUiTopBar } from '@/kit/second';

import { StepFrame } from './StepFrame';

const Stack = createNativeStackNavigator();
const labels = ['Onderwerp', 'Locatie', 'Datum'];

function Steps() {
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
      <View style={{ height: 360 }}>
        <NavigationIndependentTree>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <Stack.Navigator screenOptions={{ header: (props) => <KsUiTopBar {...props} /> }}>
              <Stack.Screen name="steps" component={Steps} />
            </Stack.Navigator>
          </NavigationContainer>
        </NavigationIndependentTree>
      </View>
    ),
  },
];
