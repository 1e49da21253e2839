import { useEffect, useRef, useState } from 'react';

import { useFailureToast } from '@/components';
import type { MapPoint } from '@/platform/map';
import { useLazyReverseGeocodeQuery } from '@/store';

import { type ReportLocation, toMapPoint } from './location';
import { ReportLogger } from './logger';

/**
 * Turns a chosen point into a location with its address. The marker is at the point while that is looked up, and
 * returns to `location` when it fails. Only the newest point counts.
 */
export function usePointLookup(
  location: ReportLocation | undefined,
  onFound: (found: ReportLocation) => void,
) {
  const showFailure = useFailureToast();
  const [reverseGeocode] = useLazyReverseGeocodeQuery();
  const [pendingPoint, setPendingPoint] = useState<MapPoint>();
  const newest = useRef(0);
  useEffect(() => () => void (newest.current += 1), []);

  const cancel = () => {
    newest.current += 1;
    setPendingPoint(undefined);
  };

  const choose = async ({ latitude: lat, longitude: lng }: MapPoint) => {
    newest.current += 1;
    const request = newest.current;
    setPendingPoint(toMapPoint({ lat, lng }));
    const { data: address } = await reverseGeocode({ lat, lng });
    if (request !== newest.current) return;
    setPendingPoint(undefined);
    if (address) onFound({ lat, lng, address });
    else showFailure();
  };

  /** For the phone's position, which can take seconds: it is dropped if another choice was made meanwhile. */
  const chooseWhenKnown = async (point: Promise<MapPoint>) => {
    const before = newest.current;
    const known = await point.catch((error: unknown) => ReportLogger.error(error));
    if (before !== newest.current) return;
    if (known) await choose(known);
    else showFailure();
  };

  return {
    marker: pendingPoint ?? (location && toMapPoint(location)),
    isBusy: !!pendingPoint,
    choose,
    chooseWhenKnown,
    cancel,
  };
}
