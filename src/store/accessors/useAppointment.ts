import { useAppSelector } from '../hooks';

/** The booking in progress. */
export const useAppointment = () => useAppSelector(({ appointment }) => appointment);
