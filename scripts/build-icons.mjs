/**
 * Builds the two icon fonts and their glyph maps. `icons/<family>.json` names the drawing of every icon, in the order
 * of the code points, which never changes: new icons go at the end. A drawing is an icon of the Material Design Icons
 * set or a file of ours (`./name.svg`). `zoom` enlarges icons that the set draws small.
 */
import fs from 'node:fs';
import { createRequire } from 'node:module';
import { Readable } from 'node:stream';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';

const iconSet = createRequire(import.meta.url)('@iconify-json/mdi/icons.json');

const FIRST_CODE_POINT = 0xf101;
const GRID = 24;
const UNITS_PER_EM = 1200;
/** Centres an icon vertically in a line of text. */
const BELOW_BASELINE = 0.18 * UNITS_PER_EM;

function drawingOf(icon) {
  if (icon.startsWith('./')) {
    const svg = fs.readFileSync(new URL(`icons/${icon}`, import.meta.url), 'utf8');
    return svg.slice(svg.indexOf('>') + 1, svg.lastIndexOf('</svg>'));
  }
  const drawing = iconSet.icons[icon];
  if (!drawing) throw new Error(`The icon set has no "${icon}"`);
  return drawing.body.replaceAll(' fill="currentColor"', '');
}

function glyphSvg({ icon, zoom = 1 }) {
  const side = GRID / zoom;
  const start = (GRID - side) / 2;
  const viewBox = [start, start, side, side].join(' ');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${drawingOf(icon)}</svg>`;
}

async function buildSvgFont(family, glyphs) {
  const font = new SVGIcons2SVGFontStream({
    fontName: family,
    fontHeight: UNITS_PER_EM,
    descent: BELOW_BASELINE,
    normalize: true,
    fixedWidth: true,
    log: () => {},
  });
  for (const { name, codePoint, drawing } of glyphs) {
    const glyph = Readable.from([glyphSvg(drawing)]);
    glyph.metadata = { name, unicode: [String.fromCodePoint(codePoint)] };
    font.write(glyph);
  }
  font.end();
  return (await font.toArray()).join('');
}

async function buildFamily(family) {
  const drawings = JSON.parse(fs.readFileSync(new URL(`icons/${family}.json`, import.meta.url), 'utf8'));
  const glyphs = Object.entries(drawings).map(([name, drawing], index) => ({
    name,
    codePoint: FIRST_CODE_POINT + index,
    drawing: typeof drawing === 'string' ? { icon: drawing } : drawing,
  }));

  // A fixed time stamp keeps the file the same on every build.
  const ttf = svg2ttf(await buildSvgFont(family, glyphs), {
    ts: 0,
    copyright: 'Contains Material Design Icons by Pictogrammers, Apache License 2.0',
  });
  fs.writeFileSync(new URL(`../assets/fonts/${family}.ttf`, import.meta.url), ttf.buffer);

  const glyphMap = Object.fromEntries(glyphs.map(({ name, codePoint }) => [name, codePoint]));
  fs.writeFileSync(
    new URL(`../src/kit/icon/${family}.json`, import.meta.url),
    `${JSON.stringify(glyphMap, null, 2)}\n`,
  );
  console.log(`${family}: ${glyphs.length} icons, ${ttf.buffer.length} bytes`);
}

await buildFamily('kestria-icon');
await buildFamily('cvt-icons');
