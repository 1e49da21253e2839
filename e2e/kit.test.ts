import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator } from 'playwright-core';

import { readBarcodes } from './barcodeReader.ts';
import { expectAccessible, expectErrors, startApp, until } from './harness.ts';
import { navigateArgs, screenTable } from './screenTable.ts';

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

test('an independent reader reads all six barcode kinds from the screen', async () => {
  const page = await openGallery('barcode');

  const formats = {
    code128: 'Code128',
    code39: 'Code39',
    ean8: 'EAN8',
    ean13: 'EAN13',
    datamatrix: 'DataMatrix',
    qrcode: 'QRCode',
  };
  for (const [kind, format] of Object.entries(formats)) {
    const barcode = page.getByTestId(kind);
    // A trial press waits until the splash screen is gone.
    await barcode.tap({ trial: true });
    // As a reader that expects another charset unless the code names one.
    const [read] = await readBarcodes(await barcode.screenshot(), { characterSet: 'Big5' });
    assert.deepEqual([read?.format, read?.text], [format, await barcode.getAttribute('aria-label')]);
  }
});

test('a pager opens on its page, follows a button and keeps the page when the phone turns', async () => {
  const page = await openGallery('pager');
  const left = async (target: Locator) => Math.round((await target.boundingBox())!.x);
  const button = page.getByRole('button', { name: /^Naar de/ });
  const expectInView = (name: string) =>
    until(
      async () => (await left(page.getByRole('heading', { name, exact: true }))) === (await left(button)),
      `${name} is in view`,
    );
  await expectInView('Plaats 1');
  await page.setViewportSize({ width: 844, height: 390 });
  await expectInView('Plaats 1');
  await button.tap();
  await expectInView('Club 1');
});

test('a form shows its errors at a submit and focuses the first', async () => {
  const page = await openGallery('form');
  await page.getByLabel('Telefoonnummer').fill('12');
  await page.getByLabel('Telefoonnummer').press('Enter');
  await page.getByText('Telefoonnummer is ongeldig').waitFor();
  await page.keyboard.type('85073003328');
  assert.equal(await page.getByLabel('Rijksregisternummer').inputValue(), '85.07.30-033.28');

  await page.getByRole('button', { name: 'Volgende' }).tap();
  await page.getByText('Geslacht is verplicht').waitFor();
  await page.keyboard.type('Peeters');
  assert.equal(await page.getByLabel('Naam (verplicht)').inputValue(), 'Peeters');
  await page.getByText('Naam is verplicht').waitFor({ state: 'detached' });
  await expectAccessible(page);
});

test('toasts leave the button of a later screen and of a failed save free', async () => {
  const body = [{ id: 'closed', type: 'info', message: 'Het gemeentehuis is gesloten.' }];
  const page = await startApp({
    answers: { failures: { store: 'wallet.digital-wallet/' } },
    fail: { 'GET /tenant-config/messages': { status: 200, body } },
  });
  await page.getByText('Het gemeentehuis is gesloten.').first().waitFor();
  expectErrors(/Simulated store failure/);
  const editor = screenTable.find(({ screen }) => screen === 'wallet-digital-wallet-card-editor')!;
  await page.evaluate((args) => window.appNavigation.navigate(...args), navigateArgs(editor, page.url()));
  await page.getByRole('textbox', { name: /^Naam/ }).fill('Andere naam');
  const save = page.getByRole('button', { name: 'Bewaren' });
  await save.tap();
  const toast = page.getByText('Het bewaren is niet gelukt').first();
  await until(async () => {
    const [message, button] = [(await toast.boundingBox())!, (await save.boundingBox())!];
    return message.y + message.height < button.y - 50;
  }, 'the toast is above the button');
});

test("the keyboard's focus has one ring", async () => {
  const page = await openGallery('select');
  const ring = page.locator('html > div');
  const selects = page.getByLabel('Sorteer op');
  await page.getByLabel('Minder beweging').press('Tab');
  await getsFocus(selects.first());
  assert.ok(await ring.isHidden(), 'a field draws its own');

  await selects.last().press('Shift');
  const around = async (target: Locator, margin = 0) => {
    const { x, y, width } = (await target.boundingBox())!;
    return [x - margin, y - margin, width + 2 * margin].map(Math.round).join();
  };
  await until(
    async () => (await ring.isVisible()) && (await around(ring)) === (await around(selects.last(), 5)),
    'the ring is around the select',
  );
});

test("home's tiles follow a change of the text size", async () => {
  const page = await startApp();
  const tile = page.getByRole('button', { name: /Afvalkalender/ }).first();
  const width = async () => (await tile.boundingBox())!.width;
  const before = await width();
  await page.evaluate(() => window.phone.setFontScale(2));
  await until(async () => (await width()) === before * 2, 'the tile is twice as wide');
});
