import { useEffect } from 'react';

import { createLogger } from '@/platform/log';
import { useAppointment } from '@/store';

import { useLazyGetAvailabilitiesQuery } from './api';
import { productIdsOf } from './products';
import { daysOfMonth, type Month, weeksOfMonth } from './times';

const AppointmentsLogger = createLogger('APPOINTMENTS');

/** The days with a free slot. Those of the previous month stay until the response arrives. */
export function useAvailableDays({ month, year }: Month) {
  const { products, location } = useAppointment();
  const locationId = location?.locationID;
  const [getAvailabilities, { data, isError, isFetching }] = useLazyGetAvailabilitiesQuery();

  useEffect(() => {
    const productIds = productIdsOf(products);
    const request = getAvailabilities({ productIds, locationId, ...weeksOfMonth({ month, year }) });
    let isAborted = false;
    // Only the status: the error also has the response's body.
    request.unwrap().catch(({ status }: { status?: unknown }) => {
      if (!isAborted) AppointmentsLogger.error('Error fetching availabilities', status);
    });
    return () => {
      isAborted = true;
      request.abort();
    };
  }, [getAvailabilities, products, locationId, month, year]);

  // On purpose only the month's own days. The ones around it stay unavailable until another month has been viewed.
  const retry = () =>
    getAvailabilities({ productIds: productIdsOf(products), locationId, ...daysOfMonth({ month, year }) });

  return { days: data, hasFailed: isError && !isFetching, isFetching, retry };
}
