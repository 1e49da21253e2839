import { createContext, type ReactNode, useContext, useState } from 'react';

import { ContactProperties } from '@/shared/enums';
import { useUser } from '@/store';

import { type ReportConfiguration, useGetReportConfigurationQuery } from './api';
import { findCategory } from './categories';
import { defaultContactType, prefillFrom } from './contact';
import { emptyReport, reportActions, type ReportState } from './state';

type Report = ReturnType<typeof reportActions> & {
  state: ReportState;
  /** The citizen has been at the step for the personal details. Until then, they are those that the session knows. */
  hasDetails: boolean;
};

const ReportContext = createContext<Report | null>(null);

const asksRrn = (configuration?: ReportConfiguration) =>
  configuration?.requiredContactProperties?.includes(ContactProperties.RRN);

type Props = { children: ReactNode; initialState?: ReportState };

/** Holds the general report that is being made. */
export function ReportContextProvider({ children, initialState = emptyReport }: Props) {
  const { person } = useUser();
  const { data: configuration } = useGetReportConfigurationQuery();
  const [state, setState] = useState(initialState);
  const [actions] = useState(() => reportActions(setState));

  // The citizen can sign in during the flow. When their session ends in it, the report stays theirs.
  const [reporter, setReporter] = useState(person);
  if (person && person !== reporter) setReporter(person);

  const hasDetails = state.personalDetails !== initialState.personalDetails;
  const rrn = (asksRrn(configuration) && reporter?.registration?.id) || '';
  const personalDetails = hasDetails
    ? state.personalDetails
    : { ...state.personalDetails, ...prefillFrom(reporter), rrn };
  const contactType = state.contactType ?? defaultContactType(configuration);
  return (
    <ReportContext value={{ ...actions, state: { ...state, contactType, personalDetails }, hasDetails }}>
      {children}
    </ReportContext>
  );
}

export function useReportContext() {
  const report = useContext(ReportContext);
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
