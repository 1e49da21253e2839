import type { ScreenName } from '@/routes/params';
import type { ReportRouteParams } from '@/routes/params/report';

import { reportCategories, roadThemes } from '../../local-backend/world/reports.ts';
import type { Samples, Step } from './types.ts';

const theme = roadThemes[0]!;
const press = (name: string): Step => ({ role: 'button', name });
const fill = (name: string, text: string): Step => ({ role: 'textbox', name, text });
const search = (text: string): Step => ({ role: 'searchbox', name: 'Geef de locatie in', text });
const next = press('Volgende');

// The flow requests its configuration on every screen, but only the first one can't do without it.
const later = { worksWithoutData: true };

const detail = [
  ...['Afval en netheid', 'Sluikstort', 'Grofvuil', 'Locatie toevoegen'].map(press),
  search('Lindelaan 12'),
  press('Lindelaan 12, Korvaal'),
  press('Locatie bevestigen'),
  fill('Beschrijving', 'Er staat al een week een oude zetel op de stoep.'),
];
const general = (...steps: Step[]) => ({
  ...later,
  reachedBy: { from: 'report-main-category', steps } as const,
});

const roadLocation = [press('Geef de locatie in'), search('Kerkstraat 4 Lindemeer'), press('Kerkstraat 4')];
const roadDetails: Step[] = [
  { role: 'checkbox', name: 'Fietsers' },
  fill('Beschrijving', 'Diepe put in het fietspad, ter hoogte van de bushalte.'),
];
const onRoads = (from: ScreenName, ...steps: Step[]) => ({ ...later, reachedBy: { from, steps } });

export const report: Samples<keyof ReportRouteParams> = {
  'report-sub-category': { ...later, params: { category: reportCategories[0]!, categoryLevel: 'sub' } },
  'report-detail': general(...detail),
  'report-personal-details': general(...detail, next),
  'report-overview': general(...detail, next, next),
  'rdx-location': onRoads('rdx-location', ...roadLocation),
  'rdx-details': onRoads('rdx-details', ...roadDetails),
  'rdx-personal-details': later,
  'rdx-overview': onRoads('rdx-location', ...roadLocation, next, ...roadDetails, next, next),
  'rdx-faq-theme-overview': { ...later, params: { title: theme.title, data: theme.questions } },
  'rdx-faq-article': { ...later, params: { data: theme.questions[0]! } },
};
