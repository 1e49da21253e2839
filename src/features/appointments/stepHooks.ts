import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';

import { useAppointmentsNavigation } from '@/routes/navigation';
import type { AppointmentsRouteParams } from '@/routes/params/appointments';

export type StepRoute = keyof AppointmentsRouteParams;

/** Calls back when the step opens and on each return to it. */
export function useOnFocus(callback: () => unknown) {
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(callback);
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
}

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
