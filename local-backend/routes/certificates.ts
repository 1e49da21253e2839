/*
 * Serves two sample lists, attests and admissions, both through `ofTheme`, which applies the
 * sign-in, the setting and the optional theme filter. The attests are built once at load, with ids
 * and product ids derived from their position, so inserting a row renumbers those after it. The
 * admissions are built per request because their dates are relative to today.
 */
import type { Admission, Certificate } from '@/features/certificates/api';

import { day } from '../clock.ts';
import { type Call, routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { signedIn } from '../world/citizens.ts';

/**
 * This extends only the type; `addSettings` below supplies the value, and the two have to stay in
 * step.
 */
declare module '../settings.ts' {
  interface Settings {
    /** Attests and admissions. */
    hasCertificates: boolean;
  }
}
addSettings({ hasCertificates: true });

const civil = 'Attesten burgerlijke stand';

// prettier-ignore
const attests = ([
  ['Attest van gezinssamenstelling', civil, 'U & uw gezin', 'T01'],
  ['Attest van woonst', civil, 'U & uw gezin', 'T02'],
  ['Uittreksel uit de geboorteakte', civil, 'U & uw gezin', 'T01'],
  ['Attest van leven', civil, 'U & uw gezin', 'T01'],
  ['Uittreksel uit het strafregister', civil, 'Strafregister', 'T08'],
  ['Visverlof', 'Vergunningen', 'Vrije tijd', 'T06'],
  ['Leurkaart', 'Vergunningen', 'Ondernemen'],
  ['Fiscaal attest kinderopvang', 'Fiscale attesten', 'U & uw gezin', 'T01'],
  ['Fiscaal attest dienstencheques', 'Fiscale attesten', 'Werk', 'T04'],
  ['Diploma secundair onderwijs', 'Vorming en kwalificaties', 'Onderwijs', 'T05'],
] as const).map(([name, parentName, category, code], index): Certificate => ({
  id: `attest-${index + 1}`,
  productId: `P${1002 + index * 100}`,
  name,
  parentName,
  category: { name: category },
  lumexTheme: code && { code },
}));

/** In days from today. */
const validity = (start: number, renewal: number, end: number) => ({
  startDate: day(start),
  renewalDate: day(renewal),
  endDate: day(end),
});

/**
 * The three numbers are start, renewal and end. The first permit began 700 days ago, has today as
 * its renewal date and ends in 30 days; the fishing licence ended 400 days ago. The last one has
 * no status or theme.
 */
const admissions = (): Admission[] => [
  { id: 'T-2041', title: 'Parkeervergunning bewoners', lumexThemeCode: 'T03', status: validity(-700, 0, 30) },
  {
    id: 'T-2187',
    title: 'Omgevingsvergunning veranda',
    lumexThemeCode: 'T02',
    status: validity(-300, 366, 430),
  },
  { id: 'T-1755', title: 'Visverlof', lumexThemeCode: 'T06', status: validity(-765, -430, -400) },
  {
    id: 'T-2203',
    title: 'Toegang tot de lage-emissiezone',
    lumexThemeCode: 'T03',
    status: validity(-60, 975, 1035),
  },
  { id: 'T-0912', title: 'Erkenning als onthaalouder' },
];

function ofTheme<Item>(call: Call, items: Item[], themeOf: (item: Item) => string | undefined) {
  // The result is unused because the lists are the same for every citizen.
  signedIn(call);
  const theme = call.query.get('lumex-theme');
  // Without a theme everything passes, including items that have no code. With one, those items
  // drop out, as undefined equals no theme. Switching the setting off gives an empty list, not an
  // error.
  return settings.hasCertificates ? items.filter((item) => !theme || themeOf(item) === theme) : [];
}

export const certificates = routes({
  'GET /certificates': (call) => ofTheme(call, attests, ({ lumexTheme }) => lumexTheme?.code),
  'GET /fyler/admissions': (call) => ofTheme(call, admissions(), ({ lumexThemeCode }) => lumexThemeCode),
});
