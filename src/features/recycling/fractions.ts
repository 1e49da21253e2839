/*
 * Decides which icon and colour represent a fraction. Fractions with a colour of their own bring
 * their own icon name too, and the others are looked up in a fixed table by logo. The table also
 * supplies the fallback colour when a fraction's own is not a usable hex value.
 */
import type { IconName } from '@/components';
import type { WasteFraction } from '@/shared/records/recycling';

import type { Fraction } from './api';

/**
 * Tests for the key, not its value: a fraction with an empty `color` still counts as a waste
 * fraction.
 */
export const isWasteFraction = (fraction: Fraction): fraction is WasteFraction => 'color' in fraction;

/** By the `logo` of a fraction that has no colour of its own. */
export const fractionIcons = {
  default: { icon: 'recycle-placeholder', color: '#16465B' },
  tires: { icon: 'recycle-banden', color: '#687483' },
  batteries: { icon: 'recycle-batterijen', color: '#A3CC00' },
  glass: { icon: 'recycle-glas', color: '#16465B' },
  bulk: { icon: 'recycle-grofvuil', color: '#9F5804' },
  metal: { icon: 'recycle-metaal', color: '#16465B' },
  greens: { icon: 'recycle-gft', color: '#009E47' },
  christmas: { icon: 'recycle-kerstboom', color: '#007A37' },
  small: { icon: 'recycle-kga', color: '#B32535' },
  paper: { icon: 'recycle-papier', color: '#E67300' },
  plastic: { icon: 'recycle-pmd', color: '#149CD7' },
  residual: { icon: 'recycle-rest', color: '#8695A8' },
  prunings: { icon: 'recycle-snoeihout', color: '#009E47' },
  textile: { icon: 'recycle-textiel', color: '#E67300' },
  garden: { icon: 'recycle-tuinafval', color: '#009E47' },
  exception: { icon: 'recycle-ophaling-afwijking', color: '#E67300' },
  repairCafe: { icon: 'recycle-repair-cafe', color: '#0546A5' },
  recyclePark: { icon: 'recycle-recyclagepark', color: '#009E47' },
  recycleParkClosed: { icon: 'recycle-recyclagepark-gesloten', color: '#D2373C' },
} satisfies Record<string, { icon: IconName; color: string }>;

/**
 * Searches the table's own entries instead of indexing with `logo`. Indexing would find inherited
 * members, so a logo such as 'constructor' would return a function instead of the default row.
 */
const tableRow = (logo: string) =>
  Object.entries(fractionIcons).find(([key]) => key === logo)?.[1] ?? fractionIcons.default;

/**
 * Accepts 3, 4, 6 or 8 digits after a required #: '#e67' passes, '#e6730' does not.
 */
const isHexColor = (color: string) => /^#([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.test(color);

/** The icon and colour of a fraction's badge. The colour is also that of its calendar bullet. */
export function fractionLook(fraction: Fraction): { icon: string; color: string } {
  const row = tableRow(fraction.logo);
  if (!isWasteFraction(fraction)) return row;
  // A waste fraction with logo 'paper' and colour 'orange' keeps 'paper' as its icon and gets
  // #E67300 from the table.
  return { icon: fraction.logo, color: isHexColor(fraction.color) ? fraction.color : row.color };
}
