/*
 * Holds the theme's size tables as constants computed once at module load. Lengths pass through
 * `rem` and come out as plain numbers, while column widths stay percentage strings. The key types
 * are derived from the tables, so renaming an entry also changes which names type-check.
 */
import { REM_BASE } from '@/config/constants';

/** Sizes are written in rem; one rem is ten layout points. */
export const rem = (value: number) => value * REM_BASE;

export const spacing = {
  'ks-spacing-xxsmall': rem(0.5),
  'ks-spacing-xsmall': rem(1),
  'ks-spacing-small': rem(1.5),
  'ks-spacing-normal': rem(2),
  'ks-spacing-medium': rem(3),
  'ks-spacing-large': rem(6),
} as const;

export type Spacing = keyof typeof spacing;

/**
 * The line height skips `rem` because it is a ratio: at the base size it gives 1.6 × 1.6 =
 * 2.56rem.
 */
export const typography = {
  'ks-xxs-font-size': rem(1.2),
  'ks-xs-font-size': rem(1.3),
  'ks-sm-font-size': rem(1.4),
  'ks-base-font-size': rem(1.6),
  'ks-large-font-size': rem(1.8),
  /** A multiplier of the font size. */
  'ks-base-line-height': 1.6,
} as const;

/**
 * Here the line height is already a length, 1.33 times the font size (1.6 × 1.33 = 2.128), so it
 * does not follow when the font size changes.
 */
export const mobile = {
  'ks-base-mobile-font-size': rem(1.6),
  'ks-base-mobile-line-height': rem(2.128),
} as const;

export const form = {
  'ks-form-font-size': rem(1.6),
  'ks-form-font-size-large': rem(1.8),
  'ks-form-input-height': rem(3.5),
  'ks-form-input-height-large': rem(5),
  'ks-form-label-top-padding': rem(0.4),
  'ks-form-label-right-padding': rem(0.7),
  'ks-form-border-radius': rem(0.3),
  'ks-input-padding-sides': rem(1),
  'ks-select-padding-left': rem(1.5),
  'ks-select-padding-right': rem(4),
} as const;

/** From this window width on, grid columns take their wider size. */
export const breakpoints = { 'ks-bp-xsmall': rem(40) } as const;

/**
 * Twelfths of the full width, rounded to two decimals: 5/12 becomes 41.67%.
 */
export const column = {
  'ks-col--1-12': '8.33%',
  'ks-col--2-12': '16.67%',
  'ks-col--3-12': '25%',
  'ks-col--4-12': '33.33%',
  'ks-col--5-12': '41.67%',
  'ks-col--6-12': '50%',
  'ks-col--7-12': '58.33%',
  'ks-col--8-12': '66.67%',
  'ks-col--9-12': '75%',
  'ks-col--10-12': '83.33%',
  'ks-col--11-12': '91.67%',
  'ks-col--12-12': '100%',
} as const;

/**
 * Repeats the fractions of `column` under its own keys, so edits to one table do not reach the
 * other.
 */
export const formColumn = {
  'ks-form-col--1-12': '8.33%',
  'ks-form-col--2-12': '16.67%',
  'ks-form-col--3-12': '25%',
  'ks-form-col--4-12': '33.33%',
  'ks-form-col--5-12': '41.67%',
  'ks-form-col--6-12': '50%',
  'ks-form-col--7-12': '58.33%',
  'ks-form-col--8-12': '66.67%',
  'ks-form-col--9-12': '75%',
  'ks-form-col--10-12': '83.33%',
  'ks-form-col--11-12': '91.67%',
  'ks-form-col--12-12': '100%',
} as const;

export type Column = keyof typeof column;
export type FormColumn = keyof typeof formColumn;
