import { useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { useAppointmentsNavigation } from '@/routes/navigation';
import { resetAppointment, useAppDispatch, useAppointment } from '@/store';

import { addToCalendar } from './addToCalendar';
import { useCreateAppointmentMutation } from './api';
import { isTimeUnavailable, toBooking } from './booking';

/** Books the appointment in progress and closes the flow. A refusal leaves every choice as it is. */
export function useBooking() {
  const { t } = useTranslation('appointments');
  const toast = useToast();
  const dispatch = useAppDispatch();
  const navigation = useAppointmentsNavigation();
  const root = navigation.getParent('BaseNavigator');
  const choices = useAppointment();
  // With a fixed key, a summary that is left and opened again still knows that a booking is running.
  const [createAppointment, { isLoading }] = useCreateAppointmentMutation({ fixedCacheKey: 'booking' });

  const confirmCalendarEntry = () => void toast.show(t('calendarConfirmed.title'), { type: 'success' });

  const book = async () => {
    if (isLoading) return;
    const { error } = await createAppointment(toBooking(choices));
    if (error) {
      const message = isTimeUnavailable(error) ? t('stepSix.error.dateTime') : t('stepSix.error.general');
      toast.show(message, { type: 'error', placement: 'top' });
      return;
    }
    // A citizen who has closed the flow in the meantime stays where they are.
    if (root?.getState().routes.some(({ name }) => name === 'appointments')) navigation.navigate('user');
    toast.show(t('stepSix.success'), {
      type: 'success',
      action: {
        type: 'text',
        label: t('addToCalendar.a11yLabel'),
        onPress: () => addToCalendar(choices, confirmCalendarEntry),
      },
    });
    dispatch(resetAppointment());
  };

  return { book, isBooking: isLoading };
}
