import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator } from 'playwright-core';

import { startApp, until } from './harness.ts';

async function dragLeft(target: Locator) {
  const { mouse } = target.page();
  await target.hover();
  const { x, y, width, height } = (await target.boundingBox())!;
  await mouse.down();
  await mouse.move(x + width / 2 - 120, y + height / 2, { steps: 8 });
  await mouse.up();
}

test('a desktop window shows a phone that turns, signs in and survives a reload', async () => {
  const page = await startApp({ isDesktop: true });
  const app = page.frameLocator('iframe');
  const size = () => app.locator('body').evaluate(() => [innerWidth, innerHeight]);
  assert.deepEqual(await size(), [390, 844]);
  await page.getByRole('button', { name: 'Draaien' }).click();
  assert.deepEqual(await size(), [844, 390]);

  await page.reload();
  await app.getByRole('button', { name: 'Profiel' }).click();
  await app.getByRole('button', { name: 'Aanmelden' }).first().click();
  const [signIn] = await Promise.all([
    page.waitForEvent('popup'),
    app.getByRole('button', { name: /itsme/ }).click(),
  ]);
  await signIn.getByRole('button', { name: 'Aanmelden' }).click();
  await app.getByRole('button', { name: 'Afmelden' }).waitFor();
  assert.equal(await page.evaluate(() => window.phone.opened.length), 1);
});

test('a mouse drags rows without pressing them, turns pages and swipes', async () => {
  const page = await startApp({ isDesktop: true });
  const app = page.frameLocator('iframe');
  const show = (component: string) =>
    page.locator('iframe').evaluate((frame: HTMLIFrameElement, name) => {
      frame.src = `/gallery?${name}#${name}`;
    }, component);

  const tile = app.getByRole('button', { name: 'Woonst en vastgoed' }).first();
  await tile.hover();
  const before = (await tile.boundingBox())!.x;
  await dragLeft(tile);
  await until(async () => (await tile.boundingBox())!.x < before - 100, 'the row has moved');

  assert.ok(await app.getByRole('heading', { name: 'Welkom' }).isVisible());

  await show('pager');
  await dragLeft(app.getByText('Kaart 1').first());
  await app.getByRole('button', { name: 'Pagina 2 van 3' }).waitFor();

  await show('stepFrame');
  await dragLeft(app.getByRole('button', { name: 'Volgende' }));
  await app.getByText('Stap 2 van 3').waitFor();
  await app.getByRole('button', { name: 'Annuleren' }).click();
  await app.getByRole('button', { name: 'Afspraak annuleren' }).click();
  await app.getByText('Stap 1 van 3').waitFor();
});
