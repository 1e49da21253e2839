import { createContext, type ReactNode, use, useEffect, useEffectEvent, useState } from 'react';

import { ContactProperties } from '@/shared/enums';
import { useUser } from '@/store';

import { type ReportConfiguration, useGetReportConfigurationQuery } from './api';
import { findCategory } from './categories';
import { defaultContactType, prefillFrom } from './contact';
import { emptyReport, reportActions, type ReportState } from './state';

const ReportContext = createContext<(ReturnType<typeof reportActions> & { state: ReportState }) | null>(null);

const asksRrn = (configuration?: ReportConfiguration) =>
  configuration?.requiredContactProperties?.includes(ContactProperties.RRN);

type Props = { children: ReactNode; initialState?: ReportState };

/** Holds the general report that is being made. */
export function ReportContextProvider({ children, initialState = emptyReport }: Props) {
  const { person } = useUser();
  const { data: configuration } = useGetReportConfigurationQuery();
  const rrn = (asksRrn(configuration) && person?.registration?.id) || '';
  const prefilled = { ...emptyReport.personalDetails, ...prefillFrom(person), rrn };
  const [state, setState] = useState<ReportState>({ ...initialState, personalDetails: prefilled });
  const [actions] = useState(() => reportActions(setState));

  // The citizen can sign in during the flow. A reload of the same person must not undo what was typed.
  const prefill = useEffectEvent(() => actions.updatePersonalDetails(prefilled));
  useEffect(() => prefill(), [rrn, person?.registration?.id, prefilled.firstName, prefilled.lastName]);

  const contactType = state.contactType ?? defaultContactType(configuration);
  return <ReportContext value={{ ...actions, state: { ...state, contactType } }}>{children}</ReportContext>;
}

export function useReportContext() {
  const report = use(ReportContext);
  if (!report) throw new Error('No ReportContextProvider');
  return report;
}

/** The chosen categories, looked up in the configuration. `title` is that of the steps' header. */
export function useReport() {
  const { state } = useReportContext();
  const { data: configuration } = useGetReportConfigurationQuery();
  const mainCategory = findCategory(configuration?.categories, state.mainCategoryId);
  const subCategory = findCategory(mainCategory?.subCategories, state.subCategoryId);
  const subSubCategory = findCategory(subCategory?.subCategories, state.subSubCategoryId);
  return {
    mainCategory,
    subCategory,
    subSubCategory,
    title: (subSubCategory ?? subCategory)?.name ?? '',
    usesRrn: asksRrn(configuration),
    attachment: configuration?.attachment,
  };
}
