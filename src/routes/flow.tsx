import { createContext, type ReactNode, useContext } from 'react';

import { navigationRef } from './openRoute';

const FlowContext = createContext('');

/** The `screenLayout` of the root navigator, each of whose screens holds a flow. */
export const flowLayout = ({ route, children }: { route: { key: string }; children: ReactNode }) => (
  <FlowContext value={route.key}>{children}</FlowContext>
);

/** Closes the flows that match. The pages above and below them stay. */
export function closeFlows(matches: (route: { key: string; name: string }) => boolean) {
  const state = navigationRef.getRootState()!;
  const routes = state.routes.filter((route) => !matches(route));
  if (routes.length < state.routes.length) {
    navigationRef.resetRoot({ ...state, routes, index: routes.length - 1 });
  }
}

/**
 * The flow that the caller is part of, such as one report. After a request its functions still mean that flow, also when
 * another page covers it, or when the citizen has left it and begun the next.
 */
export function useFlow() {
  const key = useContext(FlowContext);
  return {
    /** Differs each time that the flow is opened. */
    key,
    isOpen: () => navigationRef.getRootState()!.routes.some((route) => route.key === key),
    /** Does nothing once the flow is closed. */
    close: () => closeFlows((route) => route.key === key),
  };
}
