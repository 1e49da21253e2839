import { colord } from 'colord';

const channels = (color: string) => {
  const digits = color.replace(/^#/, '');
  return [0, 2, 4].map((at) => parseInt(digits.slice(at, at + 2), 16));
};

/** Converts a six-digit hex colour to `rgb(…)`, or to `rgba(…)` when an alpha is given. */
export const rgba = (color: string, alpha?: number) =>
  alpha ? `rgba(${[...channels(color), alpha].join(', ')})` : `rgb(${channels(color).join(', ')})`;

/** Blends two six-digit hexadecimal colours; `weight` is the share of the first, in per cent. */
export function mix(first: string, second: string, weight = 50) {
  const share = weight / 100;
  const other = channels(second);
  const blended = channels(first).map((value, i) => Math.floor(other[i]! + (value - other[i]!) * share));
  return `#${blended.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

export const isLight = (color: string) => colord(color).isLight();
export const lighten = (color: string, by: number) => colord(color).lighten(by).toHex();
export const darken = (color: string, by: number) => colord(color).darken(by).toHex();
