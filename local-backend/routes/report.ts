/*
 * Takes general reports and reports about regional roads, and serves the data needed to fill them
 * in. The configuration sent to the app is also the one a general report is checked against, so a
 * changed setting affects both together. Both kinds of report end in accept, which checks the
 * parts and photos and answers with a number from a shared counter.
 */
import type { ReportConfiguration } from '@/features/report/api';
import type { RdxTheme } from '@/shared/records/report';

import { type Call, json, Refusal, routes } from '../routing.ts';
import { addSettings, settings } from '../settings.ts';
import { remembered } from '../state.ts';
import { distance, streets } from '../world/addresses.ts';
import { signedIn } from '../world/citizens.ts';
import { reportCategories, roadThemes, singleCategory } from '../world/reports.ts';

declare module '../settings.ts' {
  interface Settings {
    /** Replaces fields of the report configuration, such as `{"contactType": ["authenticated"]}`. */
    reportConfiguration: Partial<ReportConfiguration>;
    hasSingleReportCategory: boolean;
  }
}
addSettings({ reportConfiguration: {}, hasSingleReportCategory: false });

/** Metres from a house on a regional road within which a place counts as near it. */
const roadReach = 40;

/**
 * The settings are spread last, so a field given there replaces the default as a whole: a list
 * with one kind of contact leaves just that kind. Built on each call, so that changes apply to the
 * next request.
 */
const configuration = () => ({
  categories: settings.hasSingleReportCategory ? singleCategory : reportCategories,
  contactType: ['userInput', 'anonymous'],
  allowAnonymous: true,
  requiredContactProperties: ['firstName', 'lastName', 'email', 'update'],
  requiredRootProperties: ['description', 'location'],
  attachment: { maxNumberOfFiles: 3 },
  ...settings.reportConfiguration,
});

/** The part of the general report that carries each property of the configuration. */
const partOf: Record<string, string> = {
  description: 'description',
  location: 'location[coordinates][lat]',
  firstName: 'contact[firstname]',
  lastName: 'contact[lastname]',
  rrn: 'contact[rrn]',
  email: 'contact[email]',
  phone: 'contact[phone]',
  street: 'contact[address][street]',
  houseNumber: 'contact[address][number]',
  index: 'contact[address][box]',
  postalCode: 'contact[address][zipcode]',
  municipality: 'contact[address][city]',
};

const received = remembered(() => ({ count: 0 }));

/**
 * The counter goes up only after all checks, so a refused report uses no number. Names of parts
 * are literal keys of the body, in which case matters: general reports have "contact[firstname]",
 * road reports "contact[firstName]". A part that is present but empty counts as missing.
 */
function accept({ body, files }: Call, requiredParts: string[], mostPhotos: number) {
  const missing = requiredParts.filter((name) => !body[name]);
  if (missing.length) throw new Refusal(400, `Missing: ${missing.join(', ')}`);
  if (files.length > mostPhotos) throw new Refusal(400, `At most ${mostPhotos} photos`);
  if (
    files.some(
      ({ field, type, bytes }) => field !== 'images[]' || !type.startsWith('image/') || !bytes.length,
    )
  ) {
    throw new Refusal(400, 'Only photos can be attached');
  }
  return json({ id: ++received().count }, 201);
}

export const reports = routes({
  'GET /v2/report/configuration': (): ReportConfiguration => configuration(),

  'POST /v2/report': (call) => {
    const { categories, contactType, allowAnonymous, attachment, ...required } = configuration();
    const kind = String(call.body.contactType);
    const isAnonymous = kind === 'anonymous';
    // Anonymous reports pass if either field allows them, so refusing them takes both a
    // contactType without "anonymous" and allowAnonymous set to false.
    if (!contactType.includes(kind) && !(isAnonymous && allowAnonymous)) {
      throw new Refusal(400, 'This kind of contact is not accepted');
    }
    // Called only for its check; the citizen is not used.
    if (kind === 'authenticated') signedIn(call);
    if (!categories.some(({ id }) => String(id) === call.body.mainCategoryId)) {
      throw new Refusal(400, 'Unknown category');
    }
    const properties = [
      ...required.requiredRootProperties,
      ...(isAnonymous ? [] : required.requiredContactProperties),
    ];
    // A required property without an entry in partOf, such as "update", adds nothing to the list
    // and is therefore not demanded. A maximum of 0 photos counts as not set and becomes 5.
    return accept(
      call,
      properties.flatMap((property) => partOf[property] ?? []),
      attachment.maxNumberOfFiles || 5,
    );
  },

  'GET /rdx/themes': (): RdxTheme[] => roadThemes,

  'GET /rdx/is-nearby-road': ({ query }) => {
    // A missing coordinate becomes 0, not an error, since Number(null) is 0.
    const place = { lat: Number(query.get('latitude')), lng: Number(query.get('longitude')) };
    // Distance is measured to the houses and not to the road itself, so a stretch without houses
    // within reach does not count as near.
    const houses = streets.filter(({ isRegionalRoad }) => isRegionalRoad).flatMap((road) => road.houses);
    return { result: houses.some(({ point }) => distance(place, point) <= roadReach) };
  },

  'POST /rdx': (call) =>
    accept(
      call,
      ['description', 'categories[]', 'contact[firstName]', 'contact[lastName]', 'contact[email]'],
      5,
    ),
});
