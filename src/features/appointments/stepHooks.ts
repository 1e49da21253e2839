import { useState } from 'react';

import { useAppointmentsNavigation } from '@/routes/navigation';
import type { AppointmentsRouteParams } from '@/routes/params/appointments';
import { useOnFocus } from '@/shared/hooks/useOnFocus';

export type StepRoute = keyof AppointmentsRouteParams;

/** For a step that needs one choice. Its button is disabled without it, but a swipe still tries to go on. */
export function useRequiredChoice(choice: unknown, nextStep: StepRoute) {
  const navigation = useAppointmentsNavigation();
  const [hasTried, setHasTried] = useState(false);
  useOnFocus(() => setHasTried(false));

  const buttonOnPress = () => {
    setHasTried(true);
    if (choice) navigation.navigate(nextStep);
  };
  return { isMissing: hasTried && !choice, nextButton: { buttonDisabled: !choice, buttonOnPress } };
}
