import type { Mask, Position } from './applyMask';

const digit = /\d/;
const hex = /[\da-f]/i;
const repeat = (position: Position, times: number): Position[] => Array(times).fill(position);

/** Groups of typed characters with separators: `[2, '.', 2]`. */
const groups = (position: Position, ...parts: (number | string)[]) =>
  parts.flatMap((part) => (typeof part === 'number' ? repeat(position, part) : part));

export const RRN_MASK = groups(digit, 2, '.', 2, '.', 2, '-', 3, '.', 2);
export const IBAN_MASK = groups(digit, 4, ' ', 4, ' ', 4, ' ', 4);
export const BE_PHONE_MASK = groups(digit, 1, ' ', 3, ' ', 2, ' ', 2);
export const UUID_MASK = groups(hex, 8, '-', 4, '-', 4, '-', 4, '-', 12);

/** Refuses the day 0 or 32 and the month 0 or 13, whatever the month or year. */
export function DATE_MASK(text = ''): Position[] {
  const [dayTens, , monthTens] = text.replace(/\D/g, '');
  const after = (tens: string | undefined, last: string, lastUnits: RegExp) =>
    tens === last ? lastUnits : tens === '0' ? /[1-9]/ : digit;
  return [
    /[0-3]/,
    after(dayTens, '3', /[01]/),
    '.',
    /[01]/,
    after(monthTens, '1', /[0-2]/),
    '.',
    ...repeat(digit, 4),
  ];
}

/** € 1.234,56: the last two digits are the cents. */
export function EURO_CURRENCY_MASK(text: string): Position[] {
  const digits = text.replace(/\D/g, '').length;
  const amount: Position[] = [];
  for (let left = digits; left > 0; left--) {
    const wholeLeft = left - 2;
    if (left < digits && wholeLeft === 0) amount.push(',');
    if (left < digits && wholeLeft > 0 && wholeLeft % 3 === 0) amount.push('.');
    amount.push(digit);
  }
  return ['€', ' ', ...amount];
}

export const formatMapping = {
  iban: { format: IBAN_MASK, prefix: 'BE' },
  rrn: { format: RRN_MASK },
  date: { format: DATE_MASK },
  phone: { format: BE_PHONE_MASK, prefix: '+32' },
  uuid: { format: UUID_MASK },
  price: { format: EURO_CURRENCY_MASK },
} satisfies Record<string, { format: Mask; prefix?: string }>;

export type PatternType = keyof typeof formatMapping;
