/**
 * Renders every SVG in `assets/images/source` to a bitmap of the same size and name: a JPEG if it has
 * `data-format="jpg"`, else a PNG.
 */
import fs from 'node:fs';
import { launchBrowser } from '../e2e/browser.ts';

const images = new URL('../assets/images/', import.meta.url);
const names = fs.readdirSync(new URL('source', images)).map((file) => file.replace(/\.svg$/, ''));

const browser = await launchBrowser();
const page = await browser.newPage();
for (const name of names) {
  const svg = fs.readFileSync(new URL(`source/${name}.svg`, images), 'utf8');
  await page.setContent(`<style>body { margin: 0 } svg { display: block }</style>${svg}`);
  const isJpeg = svg.includes('data-format="jpg"');
  const options = isJpeg ? { type: 'jpeg', quality: 90 } : { omitBackground: true };
  const picture = await page.locator('svg').screenshot(options);
  fs.writeFileSync(new URL(`${name}.${isJpeg ? 'jpg' : 'png'}`, images), picture);
}
await browser.close();
