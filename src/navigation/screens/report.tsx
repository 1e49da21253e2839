import { SafeAreaProvider } from 'react-native-safe-area-context';

import { LeaveQuestion } from '@/features/report/components/LeaveQuestion';
import { RdxContextProvider } from '@/features/report/RdxContext';
import { ReportContextProvider } from '@/features/report/ReportContext';
import { MainCategoryView } from '@/features/report/screens/MainCategoryView';
import { RdxDetails } from '@/features/report/screens/RdxDetails';
import { RdxFaqArticle } from '@/features/report/screens/RdxFaqArticle';
import { RdxFaqOverview } from '@/features/report/screens/RdxFaqOverview';
import { RdxFaqThemeOverview } from '@/features/report/screens/RdxFaqThemeOverview';
import { RdxLocationView } from '@/features/report/screens/RdxLocationView';
import { RdxOverview } from '@/features/report/screens/RdxOverview';
import { RdxPersonalDetails } from '@/features/report/screens/RdxPersonalDetails';
import { ReportDetail } from '@/features/report/screens/ReportDetail';
import { ReportOverview } from '@/features/report/screens/ReportOverview';
import { ReportPersonalDetails } from '@/features/report/screens/ReportPersonalDetails';
import { SubCategoryView } from '@/features/report/screens/SubCategoryView';
import { ScreenWindow } from '@/platform/windows';
import { useAppNavigation } from '@/routes/navigation';
import type { ReportRouteParams } from '@/routes/params/report';

import { backToOverview, noHeader, type Screens, Stack } from '../Stack';

const reportScreens: Screens<keyof ReportRouteParams> = {
  'report-main-category': { getComponent: () => MainCategoryView, options: backToOverview },
  'report-sub-category': { getComponent: () => SubCategoryView },
  'report-detail': { getComponent: () => ReportDetail },
  'report-personal-details': { getComponent: () => ReportPersonalDetails },
  'report-overview': { getComponent: () => ReportOverview },
  'rdx-location': { getComponent: () => RdxLocationView },
  'rdx-details': { getComponent: () => RdxDetails },
  'rdx-personal-details': { getComponent: () => RdxPersonalDetails },
  'rdx-overview': { getComponent: () => RdxOverview },
  'rdx-faq-overview': { getComponent: () => RdxFaqOverview },
  'rdx-faq-theme-overview': { getComponent: () => RdxFaqThemeOverview },
  'rdx-faq-article': { getComponent: () => RdxFaqArticle },
};

function RdxStackNavigation() {
  // Asked twice, it doesn't close the step below too.
  const { goBack } = useAppNavigation();
  // A sheet has its own insets: on iOS it starts below the status bar.
  return (
    <SafeAreaProvider>
      <ScreenWindow onRequestClose={goBack}>
        <Stack name="rdx-faq" testID="rdx-faq-stack" screens={reportScreens} options={noHeader} />
      </ScreenWindow>
    </SafeAreaProvider>
  );
}

// Not a "formSheet", which can't hold a nested stack on Android. On an iPhone both look the same.
const faqSheet: Screens<'rdx-faq'> = {
  'rdx-faq': { getComponent: () => RdxStackNavigation, options: { ...noHeader, presentation: 'modal' } },
};

/** A report exists for as long as this stack does. */
export function ReportNavigation() {
  return (
    <ReportContextProvider>
      <RdxContextProvider>
        <LeaveQuestion />
        <Stack name="reports" testID="overview-stack" screens={{ ...reportScreens, ...faqSheet }} />
      </RdxContextProvider>
    </ReportContextProvider>
  );
}
