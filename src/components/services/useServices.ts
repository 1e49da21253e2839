import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useErrorHandlingRedux } from '@/components/hooks';
import config, { isFeatureEnabled } from '@/config';
import { useAppNavigation } from '@/routes/navigation';
import { BaseRoutes } from '@/routes/routes';
import { useConnectionContext } from '@/shared/connection';
import { FeatureFlags } from '@/shared/enums';
import { openOutside } from '@/shared/openOutside';

import { useGetAppointmentsRedirectQuery, useGetReportsRedirectQuery } from './api';
import { findPlace, type Places, type Service } from './findPlace';
import type { Target } from './tiles';

/** Resolves where the tenant takes appointments and reports, and opens a tile's target. Use it inside a screen. */
export function useServices() {
  const navigation = useAppNavigation();
  const { handleError } = useErrorHandlingRedux();
  const appointments = useGetAppointmentsRedirectQuery(undefined, {
    skip: !isFeatureEnabled(FeatureFlags.APPOINTMENT),
  });
  const reports = useGetReportsRedirectQuery(undefined, { skip: !isFeatureEnabled(FeatureFlags.REPORT) });
  // Single fields, because a result as a whole is new at each step of its request: all tiles would render again.
  const places: Places = {
    appointments: findPlace('appointments', config.features, {
      data: appointments.data,
      isLoading: appointments.isLoading,
      error: appointments.error,
    }),
    reports: findPlace('reports', config.features, {
      data: reports.data,
      isLoading: reports.isLoading,
      error: reports.error,
    }),
  };
  const refetch = { appointments: appointments.refetch, reports: reports.refetch };
  useReturnOfNetwork(() => {
    if (!appointments.isUninitialized) void appointments.refetch();
    if (!reports.isUninitialized) void reports.refetch();
  });

  function openService(service: Service) {
    const place = places[service];
    if (place.kind === 'app') navigation.navigate(BaseRoutes[service]);
    if (place.kind === 'outside') void openOutside(place.url);
    if (place.kind === 'unknown') {
      handleError(place.error, service);
      void refetch[service]();
    }
  }

  function open(target: Target) {
    if (typeof target === 'string') openService(target);
    else if ('url' in target) void openOutside(target.url);
    else navigation.navigate(target.page, target.params);
  }

  return { places, open };
}

/** Calls back on the focused screen after a reconnect. */
function useReturnOfNetwork(callBack: () => void) {
  const run = useEffectEvent(callBack);
  const isInView = useIsFocused();
  const { offline, prevOfflineState: wasOffline } = useConnectionContext();
  useEffect(() => {
    if (isInView && wasOffline && !offline) run();
  }, [isInView, wasOffline, offline]);
}
