import type { UitPasCard } from '@/shared/records/wallet';

import { WalletLogger } from '../logger';

/** Cards without a number only add their region to the first card that has one. */
export function shownCards(cards: UitPasCard[]) {
  const [first, ...others] = cards.filter(({ number }) => number);
  const unnumbered = cards.filter(({ number }) => !number);
  if (!first || unnumbered.length === 0) return cards;
  return [
    { ...first, region: [first, ...unnumbered].map(({ region }) => region ?? '').join('\r\n') },
    ...others,
  ];
}

export const isBlocked = ({ status }: UitPasCard) => status === 'BLOCKED';

/** The card's reduced tariff has ended. A date without a time means 00:00 UTC. */
export const isExpired = ({ validUntil }: UitPasCard, now: Date) =>
  !!validUntil && new Date(validUntil) <= now;

/** In groups of 4, 3, 3 and 3; undefined for a number of another length. */
export function cardNumberFormatUitPas(number?: string) {
  if (number?.length !== 13) return undefined;
  if (/\D/.test(number)) WalletLogger.error('Invalid regex formatting for uitpas cardnumber');
  return number.replace(/(.{4})(...)(...)/, '$1 $2 $3 ');
}
