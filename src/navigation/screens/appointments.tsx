import { AppointmentsOverview } from '@/features/appointments/screens/AppointmentsOverview';
import { AppointmentStepFive } from '@/features/appointments/screens/AppointmentStepFive';
import { AppointmentStepFour } from '@/features/appointments/screens/AppointmentStepFour';
import { AppointmentStepSix } from '@/features/appointments/screens/AppointmentStepSix';
import { AppointmentStepThree } from '@/features/appointments/screens/AppointmentStepThree';
import { AppointmentStepTwo } from '@/features/appointments/screens/AppointmentStepTwo';
import type { AppointmentsRouteParams } from '@/routes/params/appointments';

import { noBackButton, type Screens, Stack } from '../Stack';

const appointmentsScreens: Screens<keyof AppointmentsRouteParams> = {
  'step-one': { getComponent: () => AppointmentsOverview, options: noBackButton },
  'step-two': { getComponent: () => AppointmentStepTwo },
  'step-three': { getComponent: () => AppointmentStepThree },
  'step-four': { getComponent: () => AppointmentStepFour },
  'step-five': { getComponent: () => AppointmentStepFive },
  'step-six': { getComponent: () => AppointmentStepSix },
};

export function AppointmentNavigation() {
  return <Stack name="appointments" testID="appointment-stack" screens={appointmentsScreens} />;
}
