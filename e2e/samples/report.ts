import type { ScreenName } from '@/routes/params';
import type { ReportRouteParams } from '@/routes/params/report';

import { reportCategories, roadThemes } from '../../local-backend/world/reports.ts';
import type { Samples, Step } from './types.ts';

const theme = roadThemes[0]!;
const press = (name: string): Step => ({ role: 'button', name });
const fill = (name: string, text: string): Step => ({ role: 'textbox', name, text });
const search = (text: string): Step => ({ role: 'searchbox', name: '', text });
const next = press('Volgende');

const detail = [
  ...['Afval en netheid', 'Sluikstort', 'Grofvuil', 'Locatie toevoegen'].map(press),
  search('Lindelaan 12'),
  press('Lindelaan 12, Korvaal'),
  press('Locatie bevestigen'),
  fill('Beschrijving', 'Er staat al een week een oude zetel op de stoep.'),
];
const general = (...steps: Step[]) => ({ road: { from: 'report-main-category', steps } as const });

const roadLocation = [press('Geef de locatie in'), search('Kerkstraat 4 Lindemeer'), press('Kerkstraat 4')];
const roadDetails: Step[] = [
  { role: 'checkbox', name: 'Fietsers' },
  fill('Beschrijving', 'Diepe put in het fietspad, ter hoogte van de bushalte.'),
];
const onRoads = (from: ScreenName, ...steps: Step[]) => ({ road: { from, steps } });

export const report: Samples<keyof ReportRouteParams> = {
  'report-sub-category': { params: { category: reportCategories[0]!, categoryLevel: 'sub' } },
  'report-detail': general(...detail),
  'report-personal-details': general(...detail, next),
  'report-overview': general(...detail, next, next),
  'rdx-location': onRoads('rdx-location', ...roadLocation),
  'rdx-details': onRoads('rdx-details', ...roadDetails),
  'rdx-overview': onRoads('rdx-location', ...roadLocation, next, ...roadDetails, next, next),
  'rdx-faq-theme-overview': { params: { title: theme.title, data: theme.questions } },
  'rdx-faq-article': { params: { data: theme.questions[0]! } },
};
