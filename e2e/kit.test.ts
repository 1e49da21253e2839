import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator } from 'playwright-core';

import { expectAccessible, startApp, until } from './harness.ts';

async function openGallery(component: string) {
  const page = await startApp();
  await page.goto(new URL(`/gallery#${component}`, page.url()).href);
  return page;
}

const getsFocus = (control: Locator) =>
  until(() => control.evaluate((element) => element === document.activeElement), `${control} has the focus`);

test('a list keeps its header pinned, and stays at its top when rows arrive above', async () => {
  const page = await openGallery('list');
  const search = page.getByPlaceholder('Zoek op naam');
  const list = page.getByTestId('searchable-list');
  const scroller = list.locator('xpath=descendant-or-self::*').filter({ has: page.getByRole('button') });
  const offset = () => scroller.evaluateAll((views) => Math.max(...views.map((view) => view.scrollTop)));

  await search.fill('Turnkring 3');
  await list.getByText('Turnkring 30', { exact: true }).waitFor();
  await search.fill('');
  await list.getByText('Turnkring 2', { exact: true }).waitFor();
  assert.equal(await offset(), 0);

  await list.hover();
  const place = await search.boundingBox();
  await page.mouse.wheel(0, 2000);
  await until(async () => (await offset()) > 1000, 'the list has scrolled');
  assert.deepEqual(await search.boundingBox(), place);
});

test('the sign-in sheet has a name, and the focus follows its panes', async () => {
  const page = await openGallery('login');
  await page.getByRole('button', { name: 'Meld u aan' }).tap();
  const sheet = page.getByRole('dialog', { name: 'Jezelf aanmelden' });
  const others = sheet.getByRole('button', { name: 'Toon andere opties' });

  await others.press('Enter');
  await getsFocus(sheet.getByRole('button', { name: 'Ga terug' }));
  assert.equal(await sheet.getByRole('button', { name: /itsme/ }).count(), 0);
  await expectAccessible(page);
  await page.keyboard.press('Enter');
  await getsFocus(others);
});
