/*
 * Serves a citizen's dossiers, and the service requests that apply to chosen municipalities.
 * Dossiers are kept as compact rows and become full records on each request, with dates worked out
 * from the clock, so that they keep their distance to the current year. The signed-in citizen, the
 * theme in the query and a setting decide which rows are served.
 */
import type { ServiceRequest } from '@/features/open-files/api';
import type { Dossier } from '@/features/open-files/dossiers';
import type { DossierActionStatus } from '@/shared/enums';

import { now } from '../clock.ts';
import { routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { citizens, signedIn } from '../world/citizens.ts';
import { serviceRequests } from '../world/serviceRequests.ts';

declare module '../settings.ts' {
  interface Settings {
    hasDossiers: boolean;
  }
}
addSettings({ hasDossiers: true });

type Sample = [
  yearsAgo: number,
  theme: string,
  name: string,
  product: string,
  code: DossierActionStatus,
  label: string,
  action?: true,
];

// Newest first. Anna has none of two years ago.
// prettier-ignore
const ofAnna: Sample[] = [
  [0, 'T02', 'Dakisolatie Lindelaan 12', 'Renovatiepremie', 'InBehandeling', 'In behandeling', true],
  [0, 'T05', 'Schooltoelage voor Lotte', 'Schooltoelage', 'DossierOnvolledig', 'Dossier onvolledig'],
  [0, 'T02', 'Tuinhuis plaatsen', 'Omgevingsvergunning', 'KlaarVoorBeslissing', 'Klaar voor beslissing'],
  [0, 'T03', 'Bewonerskaart tweede wagen', 'Parkeerkaart voor bewoners', 'Aangevraagd', 'Aangevraagd'],
  [0, 'T06', 'Buurtfeest Lindelaan', 'Straatfeest organiseren', 'Ingediend', 'Ingediend'],
  [1, 'T04', 'Loopbaanbegeleiding', 'Loopbaancheque', 'Goedgekeurd', 'Goedgekeurd'],
  [1, 'T02', 'Thuisbatterij', 'Energiepremie', 'Geweigerd', 'Geweigerd'],
  [1, 'T01', 'Opvang voor Mats', 'Kinderopvangtoeslag', 'DossierVolledig', 'Dossier volledig'],
  [1, 'T02', 'Bezwaar onroerende voorheffing', 'Bezwaarschrift', 'Ontvankelijk', 'Ontvankelijk'],
  [1, 'T04', 'Opleiding boekhouden', 'Opleidingsverlof', 'Geinitieerd', 'Opgestart'],
  [3, 'T01', 'Geboorte van Mats', 'Startbedrag', 'Uitgevoerd', 'Uitgevoerd'],
  [3, 'T03', 'Verkeersbelasting gezinswagen', 'Verkeersbelasting', 'DefinitiefVastgesteld', 'Definitief vastgesteld'],
  [3, 'T03', 'Elektrische bakfiets', 'Fietspremie', 'OnOntvankelijk', 'Onontvankelijk'],
  [3, 'T02', 'Zonneboiler', 'Energiepremie', 'InWacht', 'In wacht'],
  [3, 'T06', 'Sportkamp van Lotte', 'Vrijetijdstoelage', 'Beslist', 'Beslist'],
  [3, 'T02', 'Regenwaterput', 'Waterpremie', 'DeelsGoedgekeurd', 'Deels goedgekeurd'],
  [3, 'T03', 'Laadpaal aan huis', 'Laadpaalpremie', 'Stopgezet', 'Stopgezet'],
  [3, 'T02', 'Groendak op de garage', 'Groendakpremie', 'Stopzetting', 'Stopzetting'],
  [3, 'T07', 'Mantelzorg voor moeder', 'Mantelzorgpremie', 'KlaarVoorBetaling', 'Klaar voor betaling'],
  [3, 'T04', 'Avondcursus Frans', 'Opleidingscheque', 'Betaald', 'Betaald'],
  [3, 'T02', 'Nieuwe ramen', 'Renovatiepremie', 'DeelsUitbetaald', 'Deels uitbetaald'],
  [3, 'T01', 'Onthaalouder worden', 'Erkenning kinderopvang', 'ErkendVergund', 'Vergund'],
  [3, 'T02', 'Asbest ophalen', 'Ophaling aan huis', 'Gepland', 'Gepland'],
  [3, 'T02', 'Boom vellen', 'Omgevingsvergunning', 'VoorlopigVastgesteld', 'Voorlopig vastgesteld'],
  [3, 'T03', 'Verhuislift', 'Inname openbaar domein', 'InOpenbaarOnderzoek', 'In openbaar onderzoek'],
  [3, 'T06', 'Rommelmarkt', 'Standplaats', 'GerechtelijkIngeleid', 'Gerechtelijk ingeleid'],
  [3, 'T02', 'Geveltuin', 'Groenpremie', 'Aktename', 'Aktename'],
];
/**
 * Also served to any other citizen who is neither Anna nor Jonas.
 */
const ofMaria: Sample[] = [[0, 'T07', 'Traplift', 'Aanpassingspremie', 'InBehandeling', 'In behandeling']];

function toDossier([yearsAgo, , name, title, code, label, action]: Sample, index: number): Dossier {
  // Spread over the part of the year that has passed, so that each stays in its year whatever today is.
  const year = now().getUTCFullYear();
  // The first row lands at 95% of this span and each next one 3% earlier. With 200 days passed,
  // index 0 falls 190 days after 1 January and index 4 falls 166 days after it. From index 32 on
  // the factor is negative and the date would slip into the year before, so a longer list needs a
  // smaller step.
  const passed = now().getTime() - Date.UTC(year, 0);
  // The id is derived from the name, so it stays the same between requests, but two dossiers with
  // the same name would share it. Base64 can contain a slash, which would split a URL path, hence
  // the replacement.
  return {
    id: Buffer.from(name).toString('base64').replaceAll('/', '_'),
    name,
    createdAt: new Date(Date.UTC(year - yearsAgo, 0) + passed * (0.95 - index * 0.03)).toISOString(),
    products: [{ title }],
    status: { action: !!action, code, label },
  };
}

export const openFiles = routes({
  'GET /dossiers': (call): Dossier[] => {
    const citizen = signedIn(call);
    const theme = call.query.get('lumex-theme');
    // Citizens are compared by identity, so this relies on signedIn returning the very objects
    // held in citizens.
    if (!settings.hasDossiers || citizen === citizens.jonas) return [];
    // An empty array adds nothing to the result, so flatMap filters and converts in one pass. The
    // index counts the unfiltered rows, which keeps a dossier's date the same with or without a
    // theme.
    return (citizen === citizens.anna ? ofAnna : ofMaria).flatMap((sample, index) =>
      !theme || sample[1] === theme ? toDossier(sample, index) : [],
    );
  },

  'GET /service-requests': (call): ServiceRequest[] => {
    signedIn(call);
    // Without this parameter every service request is returned. With it, those without codes of
    // their own still apply everywhere. An empty value gives one empty code, not an absent filter.
    const asked = call.query.get('nisCodes')?.split(',');
    return serviceRequests.filter(
      ({ nisCodes }) => !asked || !nisCodes?.length || nisCodes.some((code) => asked.includes(code)),
    );
  },
});
