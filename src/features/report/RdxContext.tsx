import { createContext, type ReactNode, useContext, useState } from 'react';

import { emptyRdxReport, rdxActions, type RdxReportState } from './state';

const RdxContext = createContext<(ReturnType<typeof rdxActions> & { state: RdxReportState }) | null>(null);

type Props = { children: ReactNode; initialState?: RdxReportState };

/** Holds the road report that is being made. */
export function RdxContextProvider({ children, initialState = emptyRdxReport }: Props) {
  const [state, setState] = useState(initialState);
  const [actions] = useState(() => rdxActions(setState));
  return <RdxContext value={{ ...actions, state }}>{children}</RdxContext>;
}

export function useRdxContext() {
  const report = useContext(RdxContext);
  if (!report) throw new Error('No RdxContextProvider');
  return report;
}
