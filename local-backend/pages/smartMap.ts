/*
 * Builds a self-contained HTML street map of one town as inline SVG. Street lines, numbered pins
 * and link buttons are computed once at load, and `smartMapPage` only joins them into the page.
 * Streets are projected from latitude and longitude to the metre grid that `places` already uses,
 * so both fit the same `viewBox`.
 */
import { page } from '../routing.ts';
import { municipalities, type Point, streets } from '../world/addresses.ts';

/**
 * This exact object is compared by identity when the streets are filtered, so it has to come from
 * the same `municipalities` list.
 */
const town = municipalities.find(({ name }) => name === 'Lindemeer')!;

/** `x` and `y` are roughly metres east and south of the centre. */
const places = [
  { name: 'Stadhuis', path: 'stadhuis', x: -10, y: -50 },
  { name: 'Bibliotheek', path: 'bibliotheek', x: 300, y: 75 },
  { name: 'Sporthal', path: 'sporthal', x: -330, y: -220 },
];

/**
 * SVG's y grows downwards, so latitude is subtracted from the centre's and longitude is not. A
 * point 0.001 degrees east and north of the centre becomes "70,-111".
 */
const toXY = ({ lat, lng }: Point) =>
  `${Math.round((lng - town.centre.lng) * 70_300)},${Math.round((town.centre.lat - lat) * 111_320)}`;

const roads = streets
  .filter(({ municipality }) => municipality === town)
  .map(({ path }) => `<polyline points="${path.map(toXY).join(' ')}"/>`);

/**
 * The array order gives the numbers, which `links` repeats. The text baseline sits 15 below the
 * circle's centre to put the digit in the middle: -35 for a pin at -50.
 */
const pins = places.map(
  ({ x, y }, index) => `<circle cx="${x}" cy="${y}" r="36"/><text x="${x}" y="${y + 15}">${index + 1}</text>`,
);

const links = places.map(
  ({ name, path }, index) =>
    `<button onclick="send({ url: 'https://lindemeer.example.org/${path}' })">${index + 1}. ${name}</button>`,
);

/** A map as a tenant embeds it in an iframe: it asks its parent to open links and to close it. */
export const smartMapPage = () =>
  page(`<!doctype html>
<html lang="nl">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Kaart van ${town.name}</title>
<style>
  body { display: flex; flex-direction: column; height: 100vh; margin: 0; font: 1rem system-ui, sans-serif }
  svg { flex: 1; min-height: 8rem; background: #e3ecdc }
  polyline { fill: none; stroke: #fff; stroke-width: 22; stroke-linecap: round; stroke-linejoin: round }
  circle { fill: #003a72; stroke: #fff; stroke-width: 6 }
  text { font-size: 42px; font-weight: 700; text-anchor: middle; fill: #fff }
  nav { display: grid; grid-template-columns: 1fr 1fr; gap: 0.5rem; padding: 1rem }
  button { min-height: 2.75rem; font: inherit; color: #003a72; background: #fff; border: 1px solid; cursor: pointer }
</style>
<svg viewBox="-480 -400 960 800" role="img" aria-label="Stratenplan van ${town.name}">${roads.join('')}${pins.join('')}</svg>
<nav>${links.join('')}<button onclick="send({ type: 'osa.close' })">Kaart sluiten</button></nav>
<script>const send = (message) => parent.postMessage(message, '*');</script>
`);
