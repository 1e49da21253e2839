import type { RecyclingCollection } from '@/features/recycling/api';

import type { Street } from './addresses.ts';

export const fractions = {
  residual: {
    name: 'Restafval',
    logo: 'recycle-rest',
    color: '#687483',
    description:
      'Zet de grijze zak of container buiten vóór 6 uur, ten vroegste de avond voordien om 18 uur.',
  },
  greens: {
    name: 'GFT',
    logo: 'recycle-gft',
    color: '#009E47',
    description: 'Groente-, fruit- en klein tuinafval, los in de groene container.',
  },
  plastic: {
    name: 'PMD',
    logo: 'recycle-pmd',
    color: '#149CD7',
    description: 'Lege plastic en metalen verpakkingen en drankkartons, in de blauwe zak.',
    additionalInformationLink: 'afval.example.org/pmd',
  },
  paper: {
    name: 'Papier en karton',
    logo: 'recycle-papier',
    color: '#FFC515',
    description: 'Proper en droog, samengebonden of in een kartonnen doos van hoogstens 15 kg.',
  },
  glass: { name: 'Glas', logo: 'recycle-glas', color: '#16465B' },
  bulk: {
    name: 'Grofvuil',
    logo: 'recycle-grofvuil',
    color: '#9F5804',
    onRequest: true,
    description:
      'Wat te groot is voor de restafvalzak. Vraag de ophaling minstens drie werkdagen vooraf aan.',
    additionalInformationLink: 'https://afval.example.org/grofvuil',
    requestPhone: '+32 2 000 12 34',
    requestUrl: 'https://afval.example.org/aanvragen',
  },
  christmas: { name: 'Kerstbomen', logo: 'recycle-kerstboom', color: '#007A37' },
  repairCafe: { name: 'Repair Café', logo: 'repairCafe' },
  parkClosed: { name: 'Recyclagepark gesloten', logo: 'recycleParkClosed' },
} satisfies Record<string, RecyclingCollection['fraction']>;

/** By month and day. */
const holidays: Record<string, string> = {
  '01-01': 'Nieuwjaar',
  '05-01': 'de Dag van de Arbeid',
  '07-21': 'de nationale feestdag',
  '08-15': 'Onze-Lieve-Vrouw-Hemelvaart',
  '11-01': 'Allerheiligen',
  '11-11': 'Wapenstilstand',
  '12-25': 'Kerstmis',
};

const dayLength = 24 * 60 * 60 * 1000;

/** Days are counted from Monday 5 January 1970, so that the remainder by 7 is the weekday. */
export const toDayNumber = (date: string) => Date.parse(date) / dayLength - 4;
const toDate = (day: number) => new Date((day + 4) * dayLength).toISOString().slice(0, 10);
const holidayOn = (day: number) => holidays[toDate(day).slice(5)];

/** Each street has two rounds a week, two days apart. */
function usualRound(street: Street, day: number) {
  const week = Math.floor(day / 7);
  const daysAfterFirstRound = (day % 7) - (Number(street.id) % 3);
  const isTreeWeek = toDate(day).slice(5) >= '01-08' && toDate(day).slice(5) <= '01-14';
  if (daysAfterFirstRound === 0) return [week % 2 ? fractions.greens : fractions.residual, fractions.plastic];
  if (daysAfterFirstRound !== 2) return [];
  const monthly = [fractions.paper, fractions.glass, fractions.paper, fractions.bulk][week % 4]!;
  return isTreeWeek ? [monthly, fractions.christmas] : [monthly];
}

/** Why the day's round is a day late, if it is. */
function delayOn(day: number) {
  const holiday = holidayOn(day);
  if (holiday) return `Wegens ${holiday} komt de ophaalwagen een dag later.`;
  const hasRoadworks = Math.floor(day / 7) % 5 === 0 && day % 7 <= 2;
  return hasRoadworks ? 'Door wegenwerken komt de ophaalwagen een dag later.' : undefined;
}

export function collectionsOn(street: Street, day: number): RecyclingCollection[] {
  const remark = delayOn(day - 1);
  const delayed = remark ? usualRound(street, day - 1) : [];
  const usual = [
    ...(delayOn(day) ? [] : usualRound(street, day)),
    ...(holidayOn(day) ? [fractions.parkClosed] : []),
    ...(day % 28 === 12 ? [fractions.repairCafe] : []),
  ];
  return [
    ...delayed.map((fraction) => ({ fraction, exceptional: true, remark })),
    ...usual.map((fraction) => ({ fraction, exceptional: false })),
  ].map((collection, index) => ({
    ...collection,
    id: `${street.id}-${day}-${index}`,
    timestamp: `${toDate(day)}T06:00:00.000Z`,
  }));
}
