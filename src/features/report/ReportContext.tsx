import { createContext, type ReactNode, useContext, useState } from 'react';

import { ContactProperties } from '@/shared/enums';

import { useGetReportConfigurationQuery } from './api';
import { findCategory } from './categories';
import { defaultContactType } from './contact';
import { emptyReport, reportActions, type ReportState } from './state';

type Report = ReturnType<typeof reportActions> & { state: ReportState };

const ReportContext = createContext<Report | null>(null);

type Props = { children: ReactNode; initialState?: ReportState };

/** Holds the general report that is being made. */
export function ReportContextProvider({ children, initialState = emptyReport }: Props) {
  const { data: configuration } = useGetReportConfigurationQuery();
  const [state, setState] = useState(initialState);
  const [actions] = useState(() => reportActions(setState));
  const contactType = state.contactType ?? defaultContactType(configuration);
  return <ReportContext value={{ ...actions, state: { ...state, contactType } }}>{children}</ReportContext>;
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
    usesRrn: configuration?.requiredContactProperties?.includes(ContactProperties.RRN),
    attachment: configuration?.attachment,
  };
}
