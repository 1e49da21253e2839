import assert from 'node:assert/strict';
import { test } from 'node:test';

import ICAL from 'ical.js';
import type { Page } from 'playwright-core';

import { readBarcodes } from './barcodeReader.ts';
import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';
import { button, openLink, shown } from './helpers.ts';

const link = (page: Page, name: string | RegExp) =>
  page.getByRole('link', { name }).filter({ visible: true });
const openContactTab = (page: Page) =>
  page
    .getByRole('button', { name: /^Contact/ })
    .last()
    .tap();

test('a citizen sees which locations are open, calls, mails and gets directions', async () => {
  const page = await startApp({ now: '2026-03-11T11:50:00+01:00' });
  await openContactTab(page);
  await button(page, 'Gemeentehuis Open tot 12:00').waitFor();
  await expectAccessible(page);
  await page.clock.fastForward('11:00');
  await button(page, 'Gemeentehuis Nu gesloten').tap();
  await page.getByText('Geopend 09:00 - 11:00').waitFor();
  await expectAccessible(page);
  await link(page, /Website van Korvaal/).tap();
  await button(page, /^Terug/).tap();

  await button(page, /^Sociaal Huis/).tap();
  await link(page, 'Bel Open tot 12:30').tap();
  await button(page, /E-mail/).tap();
  await link(page, 'Routeplanner').tap();
  await page.waitForFunction(() => window.phone.opened.length === 4);
  const [website, phone, mail, maps] = await page.evaluate(() => window.phone.opened);
  assert.deepEqual(
    [website, phone, mail],
    ['https://www.korvaal.example.org', 'tel:+3225550120', 'mailto:sociaalhuis@korvaal.example.org'],
  );
  assert.match(new URL(maps!).searchParams.get('q')!, /Sociaal Huis & OCMW/);
});

test('a failed list can be retried, and a loaded one stays in view offline', async () => {
  expectErrors(/500/, /INTERNET_DISCONNECTED/);
  const page = await startApp({ fail: { 'GET /contact/{tenant}': 500 } });
  await openContactTab(page);
  await button(page, 'Probeer opnieuw').waitFor();
  settings({ fail: null });
  await button(page, 'Probeer opnieuw').tap();
  await button(page, /^Bibliotheek/).waitFor();
  await page.context().setOffline(true);
  await button(page, /^Bibliotheek/).tap();
  await page.getByText('Schoolstraat 12, 9995 Korvaal').waitFor();
});

test('a question is checked, survives a failure and is sent as typed', async () => {
  expectErrors(/500/);
  const page = await startApp({
    tenant: 'kestria',
    now: '2026-03-14T10:00:00+01:00',
    fail: { 'POST /contact/send': 500 },
  });
  await openContactTab(page);
  assert.ok(await button(page, /Bel gratis naar 7368/).isDisabled());
  await expectAccessible(page);
  await button(page, /Stuur een e-mail/).tap();

  const fill = (name: string, text: string) => page.getByRole('textbox', { name, exact: true }).fill(text);
  await fill('Voornaam', ' An ');
  await fill('Naam', 'Maes');
  await fill('E-mailadres', 'an@example.org');
  await fill('Bevestig e-mailadres', 'ann@example.org');
  await fill('Bericht', 'Waar vraag ik een premie aan?');
  await page.getByText('E-mailadressen zijn niet gelijk').first().waitFor();
  assert.ok(await button(page, 'Verstuur e-mail').isDisabled());
  await expectAccessible(page);

  await fill('Bevestig e-mailadres', 'an@example.org');
  await button(page, 'Verstuur e-mail').tap();
  await page.getByText('Er liep iets mis').first().waitFor();
  settings({ fail: null });
  await button(page, 'Verstuur e-mail').tap();
  await page.getByText('E-mail verzonden.').first().waitFor();
  // It would stay for four seconds.
  await shown(page, 'Er liep iets mis').waitFor({ state: 'detached', timeout: 2000 });
  const { url, ...body } = requests('POST /contact/send')[1]!.body as Record<string, string>;
  assert.match(url!, /^org\.example\./);
  assert.deepEqual(body, {
    campaign: '7368',
    name: 'Maes',
    first_name: ' An ',
    mail: 'an@example.org',
    question: 'Waar vraag ik een premie aan?',
  });
});

test('the QR code follows the choice, and the shared card holds every field', async () => {
  const page = await startApp();
  const params = { firstName: 'Zoë', lastName: 'Maes', phone: '0470 12 34 56', note: 'Lang. '.repeat(600) };
  await openLink(page, `profiel/gegevens?${new URLSearchParams(params).toString().replaceAll('+', '%20')}`);
  await page.getByText('te lang voor een QR code').first().waitFor();

  await button(page, 'Wijzigen').tap();
  await page.getByRole('checkbox', { name: 'Telefoonnummer' }).tap();
  await page.getByRole('checkbox', { name: 'Opmerking' }).tap();
  await expectAccessible(page);
  await button(page, 'Bewaren').tap();
  const valuesOf = (text: string) => {
    const card = new ICAL.Component(ICAL.parse(text));
    return ['fn', 'tel', 'note'].map((name) => card.getFirstPropertyValue(name));
  };
  const qrCode = page.getByRole('img', { name: 'QR code' });
  // A trial press waits until the modal is gone.
  await qrCode.tap({ trial: true });
  const [scanned] = await readBarcodes(await qrCode.screenshot());
  assert.deepEqual(valuesOf(scanned!.text), ['Zoë Maes', null, null]);

  await button(page, 'Delen').tap();
  const sharedBytes = () => page.evaluate(() => window.phone.shared[0]?.files?.[0]?.bytes);
  await until(sharedBytes, 'the card is shared');
  assert.deepEqual(valuesOf(Buffer.from((await sharedBytes())!).toString()), [
    'Zoë Maes',
    params.phone,
    params.note,
  ]);
});
