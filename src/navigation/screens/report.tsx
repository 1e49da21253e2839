import type { ReportRouteParams } from '@/routes/params/report';

import { backToOverview, noHeader, type Screens, Stack } from '../Stack';
import { standIn } from '../StandIn';

export const reportScreens: Screens<keyof ReportRouteParams> = {
  'report-main-category': { getComponent: standIn('Melding doen'), options: backToOverview },
  'report-sub-category': { getComponent: standIn('Melding: soort') },
  'report-detail': { getComponent: standIn('Melding: beschrijving') },
  'report-personal-details': { getComponent: standIn('Melding: uw gegevens') },
  'report-overview': { getComponent: standIn('Melding: overzicht') },
  'rdx-location': { getComponent: standIn('Melding over een weg: plaats') },
  'rdx-details': { getComponent: standIn('Melding over een weg: beschrijving') },
  'rdx-personal-details': { getComponent: standIn('Melding over een weg: uw gegevens') },
  'rdx-overview': { getComponent: standIn('Melding over een weg: overzicht') },
  'rdx-faq-overview': { getComponent: standIn('Veelgestelde vragen') },
  'rdx-faq-theme-overview': { getComponent: standIn('Veelgestelde vragen over een thema') },
  'rdx-faq-article': { getComponent: standIn('Veelgestelde vraag') },
};

function RdxStackNavigation() {
  return <Stack name="rdx-faq" testID="rdx-faq-stack" screens={reportScreens} options={noHeader} />;
}

const faqSheet: Screens<'rdx-faq'> = {
  'rdx-faq': { getComponent: () => RdxStackNavigation, options: { ...noHeader, presentation: 'formSheet' } },
};

export function ReportNavigation() {
  return <Stack name="reports" testID="overview-stack" screens={{ ...reportScreens, ...faqSheet }} />;
}
