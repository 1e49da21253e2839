import { StepFrame, type StepFrameProps } from '@/components';
import { useTranslation } from '@/i18n';
import { useAppointmentsNavigation } from '@/routes/navigation';
import { useOnFocus } from '@/shared/hooks/useOnFocus';
import { resetAppointment, setCurrentStep, useAppDispatch, useAppointment } from '@/store';

import type { StepRoute } from '../stepHooks';
import { useIsBooking } from '../useBooking';

type Props = Omit<StepFrameProps, 'headerTitle' | 'cancelQuestion' | 'onCancel' | 'onBack'> & {
  previousStep?: StepRoute;
};

export function AppointmentStepWrapper({ previousStep, ...step }: Props) {
  const { t } = useTranslation('appointments');
  const { steps } = useAppointment();
  const dispatch = useAppDispatch();
  const navigation = useAppointmentsNavigation();
  const isBooking = useIsBooking();
  useOnFocus(() => dispatch(setCurrentStep(step.currentStep)));

  const cancel = () => {
    navigation.getParent('BaseNavigator')?.goBack();
    dispatch(resetAppointment());
  };

  return (
    <StepFrame
      {...step}
      swipeable
      amountOfSteps={steps}
      headerTitle={t('header.title.value')}
      cancelQuestion={{
        title: t('cancelAppointment.title'),
        message: t('cancelAppointment.description'),
        confirm: t('cancelAppointment.confirm'),
      }}
      // Cancelling promises that no appointment is made.
      onCancel={isBooking ? undefined : cancel}
      onBack={previousStep && (() => navigation.navigate(previousStep))}
    />
  );
}
