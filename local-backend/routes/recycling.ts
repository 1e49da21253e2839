/*
 * Lists the waste collections in a street over a period, worked out day by day. The street is
 * checked first, then whether its municipality has waste data, then the period.
 */
import type { RecyclingCollection } from '@/features/recycling/api';

import { Refusal, routes } from '../routing.ts';
import { streets } from '../world/addresses.ts';
import { collectionsOn, toDayNumber } from '../world/collections.ts';

/** Demostad is the demo tenant; Heidebroek can be chosen in the regional edition. */
const withoutWasteData = ['Demostad', 'Heidebroek'];
/**
 * Unlike the municipalities above, these answer with an empty list instead of an error.
 */
const withoutCollections = ['Wilgenhove'];
const maxDays = 400;

export const recycling = routes({
  'GET /recycling/collections': ({ query }): RecyclingCollection[] => {
    const street = streets.find(
      ({ id, municipality }) =>
        id === query.get('streetId') && municipality.nisCode === query.get('municipalityId'),
    );
    if (!street) throw new Refusal(404, 'No such street');
    if (withoutWasteData.includes(street.municipality.name)) {
      throw new Refusal(400, 'This feature is not available for this tenant');
    }

    const from = toDayNumber(query.get('fromDate') ?? '');
    // Both end days count: from day 10 until day 12 gives 3 days.
    const length = toDayNumber(query.get('untilDate') ?? '') - from + 1;
    // The length is tested in this positive form because NaN fails both comparisons and is thus
    // refused too.
    if (!Number.isInteger(from) || !(length > 0 && length <= maxDays))
      throw new Refusal(400, 'Invalid period');
    if (withoutCollections.includes(street.municipality.name)) return [];
    return Array.from({ length }, (_, days) => collectionsOn(street, from + days)).flat();
  },
});
