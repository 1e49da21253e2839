import type { AppointmentsRouteParams } from '@/routes/params/appointments';

import { type Screens, Stack } from '../Stack';
import { standIn } from '../StandIn';

export const appointmentsScreens: Screens<keyof AppointmentsRouteParams> = {
  'step-one': { getComponent: standIn('Afspraak maken: onderwerp') },
  'step-two': { getComponent: standIn('Afspraak maken: locatie') },
  'step-three': { getComponent: standIn('Afspraak maken: datum') },
  'step-four': { getComponent: standIn('Afspraak maken: tijdstip') },
  'step-five': { getComponent: standIn('Afspraak maken: uw gegevens') },
  'step-six': { getComponent: standIn('Afspraak maken: overzicht') },
};

export function AppointmentNavigation() {
  return <Stack name="appointments" testID="appointment-stack" screens={appointmentsScreens} />;
}
