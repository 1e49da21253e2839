/*
 * Gives a citizen four library memberships, one for each of the statuses active, pending, blocked
 * and expired. A shared card base is filled from the person, and each row overrides what its
 * status needs.
 */
import type { LibraryAccount } from '@/store/endpoints/cultureConnect';

import { day } from '../clock.ts';
import type { Citizen } from './citizens.ts';

/**
 * Both extras follow one flag, so a library offers the two together or neither.
 */
const library = (town: string, hasOffers = false) => ({
  name: `Bibliotheek ${town}`,
  website: `https://${town.toLowerCase()}.example.org/bibliotheek`,
  readingTips: hasOffers,
  movieStreaming: hasOffers,
});

type Membership = { account: LibraryAccount; loans: number; holds: number; fines: number };

/** The citizen's own cards and a child's, covering every status. */
export function memberships({ person }: Citizen): Membership[] {
  // Spread first in each account, so later fields win: the second card replaces the first name and
  // the fourth the expiry date. Missing names become empty text. The id sits inside the barcode,
  // so card 4 gets 99000000000401.
  const card = (id: number) => ({
    id,
    firstName: person.firstNames?.[0] ?? '',
    lastName: person.lastNames?.join(' ') ?? '',
    barcode: `99000000000${id}01`,
    expirationDate: day(200),
  });
  const korvaal = library('Korvaal', true);
  const blockedReason = 'U hebt materialen die meer dan zes weken te laat zijn.';
  // prettier-ignore
  return [
    { account: { ...card(1), status: 'active', library: korvaal }, loans: 3, holds: 1, fines: 2.5 },
    { account: { ...card(2), firstName: 'Lotte', status: 'pending', pendingValidationDate: day(14), library: korvaal }, loans: 0, holds: 0, fines: 0 },
    { account: { ...card(3), status: 'blocked', blockedReason, library: library('Lindemeer') }, loans: 2, holds: 0, fines: 12.5 },
    { account: { ...card(4), status: 'expired', expirationDate: day(-45), library: library('Zavelbeek') }, loans: 0, holds: 0, fines: 0 },
  ];
}
