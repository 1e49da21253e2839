import { createContext, type ReactNode, useContext, useState } from 'react';

import { useUser } from '@/store';

import { prefillFrom } from './contact';
import { emptyRdxReport, rdxActions, type RdxReportState } from './state';

const RdxContext = createContext<(ReturnType<typeof rdxActions> & { state: RdxReportState }) | null>(null);

type Props = { children: ReactNode; initialState?: RdxReportState };

/** Holds the road report that is being made. Its contact details are prefilled once. */
export function RdxContextProvider({ children, initialState = emptyRdxReport }: Props) {
  const { person } = useUser();
  const [state, setState] = useState<RdxReportState>({
    ...initialState,
    personalDetails: { ...initialState.personalDetails, ...prefillFrom(person) },
  });
  const [actions] = useState(() => rdxActions(setState));
  return <RdxContext value={{ ...actions, state }}>{children}</RdxContext>;
}

export function useRdxContext() {
  const report = useContext(RdxContext);
  if (!report) throw new Error('No RdxContextProvider');
  return report;
}
