import { isAnyOf } from '@reduxjs/toolkit';
import { useStore } from 'react-redux';

import { useToast } from '@/components';
import { useTranslation } from '@/i18n';
import { createValue, useValue } from '@/platform/observable';
import { closeFlows, useFlow } from '@/routes/flow';
import type { AppointmentProduct } from '@/shared/records/appointments';
import {
  isSessionEnd,
  onNext,
  resetAppointment,
  type RootState,
  setCurrentStep,
  useAppointment,
} from '@/store';

import { addToCalendar } from './addToCalendar';
import { useCreateAppointmentMutation } from './api';
import { isTimeUnavailable, toBooking } from './booking';

/** The booking that is being sent. */
const running = createValue<{ flowKey: string; products: AppointmentProduct[] } | undefined>(undefined);

/** Whether this flow is being booked, or these choices are, by a flow that the citizen has left. */
export function useIsBooking() {
  const flow = useFlow();
  const { products } = useAppointment();
  const booking = useValue(running);
  return !!booking && (booking.flowKey === flow.key || booking.products === products);
}

/** Of the last attempt, which can have been made before the citizen left the flow and opened it again. */
let errorToast = '';

/** Books the appointment in progress and closes the flow. A refusal leaves every choice as it is. */
export function useBooking() {
  const { t } = useTranslation('appointments');
  const toast = useToast();
  const flow = useFlow();
  const { dispatch, getState } = useStore<RootState>();
  const choices = useAppointment();
  const [createAppointment] = useCreateAppointmentMutation();
  const isBooking = useIsBooking();

  const book = async () => {
    if (isBooking) return;
    // An old error would contradict a success.
    toast.hide(errorToast);
    const booking = { flowKey: flow.key, products: choices.products };
    running.set(booking);
    const { error } = await createAppointment(toBooking(choices));
    // By now, the next appointment can be on its way.
    if (running.get() === booking) running.set(undefined);
    if (error) {
      const message = isTimeUnavailable(error) ? t('stepSix.error.dateTime') : t('stepSix.error.general');
      errorToast = toast.show(message, { type: 'error', placement: 'top' });
      return;
    }
    flow.close();
    // The citizen can have left the flow in the meantime, and have opened it again or begun another appointment.
    if (getState().appointment.products === choices.products) {
      closeFlows(({ name }) => name === 'appointments');
      dispatch(resetAppointment());
    }
    const notice = toast.show(t('stepSix.success'), {
      type: 'success',
      action: {
        type: 'text',
        label: t('addToCalendar.a11yLabel'),
        onPress: () => addToCalendar(choices, confirmCalendarEntry),
      },
    });
    const confirmCalendarEntry = () => {
      toast.hide(notice);
      toast.show(t('calendarConfirmed.title'), { type: 'success' });
    };
    // The next citizen on this phone must not add it to the calendar, and the next booking must not look made.
    onNext(isAnyOf(isSessionEnd, setCurrentStep), () => toast.hide(notice));
  };

  return { book, isBooking };
}
