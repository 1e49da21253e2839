import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';
import { holdBack, openLink, see, untilOpen } from './helpers.ts';

const control = (page: Page, role: 'button' | 'link' | 'checkbox' | 'textbox', name: string | RegExp) =>
  page.getByRole(role, { name }).filter({ visible: true }).last();
const press = (page: Page, name: string | RegExp) => control(page, 'button', name).tap();
const fill = (page: Page, name: string | RegExp, text: string) => control(page, 'textbox', name).fill(text);
const map = (page: Page) => page.getByTestId('mapView.map');

async function openReports(start: Parameters<typeof startApp>[0] = {}) {
  const page = await startApp({ answers: { locationPermission: 'granted' }, ...start });
  await press(page, /Melding doen|Probleem melden/);
  return page;
}

/** The next pick gives this many pictures of 4800 by 1200 pixels. */
const presetPictures = (page: Page, count: number) =>
  page.evaluate((length) => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 4800, height: 1200 });
    const context = canvas.getContext('2d')!;
    context.fillStyle = 'teal';
    context.fillRect(0, 0, 2400, 1200);
    window.phone.answers.pictures = Array.from({ length }, (_, at) => ({
      uri: canvas.toDataURL(),
      name: `foto${at}.png`,
    }));
  }, count);

/** The marker's tip is at most a house's distance from the street's line. */
const untilMarkerIsAt = (page: Page, street: string) =>
  until(async () => {
    const [pin, name] = await Promise.all([
      map(page).getByTestId('map-marker').boundingBox(),
      map(page).getByText(street).boundingBox(),
    ]);
    return Math.abs(pin!.y + pin!.height - name!.y) < 60;
  }, `the marker is in ${street}`);

test('a general report goes from its category to the backend, and survives a failed upload', async () => {
  const page = await openReports();
  await press(page, 'Afval en netheid');
  await press(page, 'Sluikstort');
  await press(page, 'Grofvuil');
  await press(page, 'Volgende');
  await see(page, 'Locatie is verplicht');
  await see(page, 'Beschrijving is verplicht');

  // The search works with the keyboard alone.
  await press(page, 'Locatie toevoegen');
  await page.getByRole('searchbox').fill('Lindelaan 12');
  await control(page, 'button', 'Lindelaan 12, Korvaal').waitFor();
  await expectAccessible(page);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await page.locator(':focus').getByRole('button', { name: 'Locatie bevestigen' }).waitFor();
  assert.equal(requests('GET /address/location')[0]?.query.postalCodes, '9995,9996');
  await press(page, 'Locatie bevestigen');

  await presetPictures(page, 4);
  await press(page, "Foto's toevoegen");
  await press(page, 'Fotobibliotheek');
  await see(page, "Je kan maximaal 3 foto's toevoegen.");
  await page.getByRole('alertdialog').getByRole('button').click();
  await control(page, 'button', 'Fotobibliotheek').waitFor({ state: 'hidden' });
  await presetPictures(page, 3);
  await press(page, "Foto's toevoegen");
  await press(page, 'Fotobibliotheek');
  await page.getByRole('button', { name: 'Verwijder foto' }).nth(1).tap();
  await fill(page, 'Beschrijving', 'Een oude zetel op de stoep.');
  await press(page, 'Volgende');

  await fill(page, 'Voornaam', 'Zoë');
  await fill(page, /^Naam/, 'Maes');
  await fill(page, 'Email', 'zoe');
  await press(page, 'Volgende');
  await see(page, 'Email is niet geldig');
  await press(page, 'Terug');
  await untilOpen(page, 'report-detail');
  await press(page, 'Volgende');
  assert.equal(await control(page, 'textbox', 'Email').inputValue(), 'zoe');
  // As phone keyboards complete it.
  await fill(page, 'Email', 'zoe@example.org ');
  await fill(page, 'Postcode', '9996');
  await control(page, 'checkbox', 'op de hoogte').tap();
  await press(page, 'Volgende');

  await see(page, 'Lindelaan 12, 9995 Korvaal');
  await expectAccessible(page);
  expectErrors(/500/);
  settings({ fail: { 'POST /v2/report': 500 } });
  await press(page, 'Melding versturen');
  await see(page, 'Er ging iets mis tijdens het versturen');
  assert.ok(await control(page, 'button', 'Melding versturen').isDisabled());
  settings({ fail: { 'POST /v2/report': false } });
  await press(page, /Persoonlijke gegevens/);
  await press(page, 'Volgende');
  await press(page, 'Melding versturen');
  await see(page, 'Uw melding is verstuurd');
  await untilOpen(page, 'main-overview');

  const { body, files } = requests('POST /v2/report')[1]!;
  const { lat, lng } = requests('GET /address/reverse-geocode')[0]!.query;
  assert.deepEqual(
    Object.entries(body),
    Object.entries({
      mainCategoryId: 'waste',
      subCategoryId: 'dumping',
      subSubCategoryId: 'bulky',
      description: 'Een oude zetel op de stoep.',
      contactType: 'userInput',
      'contact[firstname]': 'Zoë',
      'contact[lastname]': 'Maes',
      'contact[rrn]': '',
      'contact[email]': 'zoe@example.org',
      'contact[phone]': '',
      update: 'true',
      'location[coordinates][lat]': lat,
      'location[coordinates][lng]': lng,
      'location[address][street]': 'Lindelaan',
      'location[address][number]': '12',
      'location[address][box]': '',
      'location[address][zipcode]': '9995',
      'location[address][city]': 'Korvaal',
      'contact[address][street]': '',
      'contact[address][number]': '',
      'contact[address][box]': '',
      'contact[address][zipcode]': '9996',
      'contact[address][city]': '',
    }),
  );
  assert.deepEqual(
    files.map(({ field, name, type }) => `${field} ${name} ${type}`),
    ['images[] foto0.jpg image/jpeg', 'images[] foto2.jpg image/jpeg'],
  );
  const size = await page.evaluate(async (bytes) => {
    const { width, height } = await createImageBitmap(new Blob([new Uint8Array(bytes)]));
    return [width, height];
  }, Array.from(files[0]!.bytes));
  assert.deepEqual(size, [4000, 1000]);
});

test('the map gives an address for a tap and a drag, and keeps its place when a look-up fails', async () => {
  const page = await openReports({ hasSingleReportCategory: true });
  await press(page, 'Locatie toevoegen');
  const address = () => page.getByRole('searchbox').inputValue();
  const marker = async () => (await page.getByTestId('map-marker').boundingBox())!;
  await until(
    () => page.evaluate(() => !!document.querySelector('[aria-label=Kaart] circle')),
    'the map is centred',
  );

  const confirm = control(page, 'button', 'Locatie bevestigen');
  const lookup = await holdBack(page, '/address/reverse-geocode', 1);
  await map(page).tap({ position: { x: 195, y: 320 } });
  await lookup.untilCalled();
  await page.getByRole('searchbox').fill('Lind');
  await lookup.goOn();
  await until(async () => (await address()).startsWith('Markt'), 'the tap has an address');
  await until(() => confirm.isEnabled(), 'the address can be confirmed');
  // Confirming would keep the Markt.
  await page.getByRole('searchbox').fill('Lind');
  await until(() => confirm.isDisabled(), 'the typed place can not be confirmed');

  const { x, y } = await marker();
  await page.mouse.move(x + 13, y + 13);
  await page.mouse.down();
  await page.mouse.move(x + 13, y - 215, { steps: 4 });
  await page.mouse.up();
  await until(async () => (await address()).startsWith('Lindelaan'), 'the drop has an address');
  assert.equal(Math.round(y - (await marker()).y), 228, 'the map has not moved');
  assert.equal(requests('GET /address/reverse-geocode').length, 2);

  const kept = await address();
  expectErrors(/500/);
  settings({ fail: { 'GET /address/reverse-geocode': 500 } });
  await map(page).tap({ position: { x: 100, y: 400 } });
  await see(page, 'Er liep iets mis.');
  await untilMarkerIsAt(page, 'Lindelaan');
  await press(page, 'Locatie bevestigen');
  await control(page, 'button', `Locatie: ${kept},`).waitFor();

  // The skipped list is not below the first step.
  await press(page, 'Terug');
  await press(page, 'Melding annuleren');
  await untilOpen(page, 'main-overview');
});

test('whatever closes a report asks first once something was entered, but not while it is being sent', async () => {
  const page = await openReports({
    hasSingleReportCategory: true,
    reportConfiguration: {
      contactType: ['anonymous'],
      requiredContactProperties: [],
      requiredRootProperties: [],
    },
  });
  await untilOpen(page, 'report-detail');
  await press(page, 'Terug');
  await untilOpen(page, 'main-overview');

  await press(page, 'Melding doen');
  await fill(page, 'Beschrijving', 'P');
  await press(page, 'Terug');
  await press(page, 'Melding verder bewerken');
  await openLink(page, 'brievenbus');
  await press(page, 'Melding verder bewerken');
  await press(page, 'Volgende');

  const upload = await holdBack(page, '/v2/report');
  await press(page, 'Melding versturen');
  await upload.untilCalled();
  await control(page, 'button', 'Annuleren').waitFor({ state: 'detached' });
  await press(page, 'Terug');
  await untilOpen(page, 'report-detail');
  assert.equal(await control(page, 'button', 'Annuleren').count(), 0);
  await press(page, 'Terug');
  await untilOpen(page, 'main-overview');
  await upload.goOn();
  await see(page, 'Uw melding is verstuurd');
});

/** Begins a report that needs no input. */
async function openShortReport(start: Parameters<typeof startApp>[0] = {}) {
  const page = await openReports({
    reportConfiguration: { contactType: ['anonymous'], requiredRootProperties: [] },
    ...start,
  });
  await press(page, 'Iets anders');
  return page;
}

/** Sends the report, whose upload then waits for `goOn`. */
async function sendSlowly(page: Page) {
  await press(page, 'Volgende');
  const upload = await holdBack(page, '/v2/report', 1);
  await press(page, 'Melding versturen');
  await upload.untilCalled();
  return upload;
}

test('a report that is still on its way leaves the next one alone', async () => {
  const page = await openShortReport();
  await sendSlowly(page);
  await page.evaluate(() => window.appNavigation.resetRoot({ routes: [{ name: 'user' }] }));
  await press(page, 'Melding doen');
  await press(page, 'Iets anders');
  await fill(page, 'Beschrijving', 'Tweede');
  await press(page, 'Annuleren');
  await press(page, 'Melding verder bewerken');
  await press(page, 'Volgende');
  await press(page, 'Melding versturen');
  await see(page, 'Uw melding is verstuurd');
});

test('a report that fails after it was left can be sent again', async () => {
  const page = await openShortReport();
  await presetPictures(page, 1);
  await press(page, "Foto's toevoegen");
  await press(page, 'Fotobibliotheek');
  await control(page, 'button', 'Verwijder foto').waitFor();
  const upload = await sendSlowly(page);
  await openLink(page, 'brievenbus');
  await untilOpen(page, 'inbox-overview');

  expectErrors(/500/);
  settings({ fail: { 'POST /v2/report': 500 } });
  await upload.goOn();
  await see(page, 'Er ging iets mis tijdens het versturen');
  settings({ fail: { 'POST /v2/report': false } });
  await press(page, 'Probeer opnieuw');
  await see(page, 'Uw melding is verstuurd');
  await untilOpen(page, 'inbox-overview');
  const [failed, sent] = requests('POST /v2/report');
  assert.deepEqual([sent!.body, sent!.files], [failed!.body, failed!.files]);
});

test('whoever signs in next can not send the report of a citizen who signed out meanwhile', async () => {
  const page = await openShortReport({ citizen: 'anna' });
  await sendSlowly(page);
  await openLink(page, 'profiel');
  await press(page, 'Afmelden');
  await see(page, 'Er ging iets mis tijdens het versturen');
  assert.equal(await control(page, 'button', 'Probeer opnieuw').count(), 0);
});

test('a page that covers a report in progress leads back to home', async () => {
  const page = await openReports();
  await press(page, 'Iets anders');
  await fill(page, 'Beschrijving', 'Put');
  await openLink(page, 'onbekend');
  await press(page, 'Terug naar startscherm');
  await press(page, 'Melding annuleren');
  await untilOpen(page, 'main-overview');
});

test('who asks for their position learns why the phone gives none', async () => {
  expectErrors(/permission not granted|The phone has no position/);
  const page = await openReports({
    tenant: 'lindemeer',
    answers: { locationPermission: 'granted', position: null },
  });
  await press(page, 'Gebrek aan de weg');
  await press(page, 'Geef de locatie in');
  await press(page, 'Gebruik mijn huidige locatie');
  await see(page, 'Er liep iets mis');

  await page.evaluate(() => window.phone.setPermission('location', 'denied'));
  const explained = async () => {
    await see(page, 'Geen toegang tot uw locatie');
    await page.getByRole('alertdialog').getByRole('button', { name: 'Annuleren' }).click();
    await page.getByRole('alertdialog').waitFor({ state: 'detached' });
  };
  await press(page, 'Geef de locatie in');
  await press(page, 'Gebruik mijn huidige locatie');
  await explained();
  await map(page).tap();
  await press(page, 'Centreer kaart op huidige locatie');
  await explained();
});

test('a tenant that requires a sign-in gets the name and register number, unless the citizen stays anonymous', async () => {
  const page = await openReports({
    reportConfiguration: {
      contactType: ['authenticated'],
      requiredContactProperties: ['rrn', 'lastName'],
      requiredRootProperties: [],
    },
  });
  await press(page, 'Iets anders Aanmelden verplicht');
  const opened = page.context().waitForEvent('page');
  await press(page, /itsme/);
  await (await opened).getByRole('button', { name: 'Aanmelden' }).click();
  await untilOpen(page, 'report-detail');
  await press(page, 'Volgende');
  const registerNumber = control(page, 'textbox', 'Rijksregisternummer');
  assert.equal(await registerNumber.inputValue(), '88.00.00-001.04');
  assert.equal(await registerNumber.isEditable(), false);

  await control(page, 'checkbox', 'anoniem').tap();
  await press(page, 'Volgende');
  await see(page, 'Geen locatie toegevoegd');
  await press(page, 'Melding versturen');
  await see(page, 'Uw melding is verstuurd');
  const { body, bytes } = requests('POST /v2/report')[0]!;
  assert.equal(body.contactType, 'anonymous');
  assert.doesNotMatch(bytes.toString(), /Anna|88000000104/);
});

test('the list recovers from a failure and opens external categories; cancelling discards the report', async () => {
  expectErrors(/500/);
  const page = await openReports({
    fail: { 'GET /v2/report/configuration': 'nonsense', 'GET /rdx/themes': 500 },
  });
  await see(page, 'Er is een onverwachte fout opgetreden');
  settings({ fail: { 'GET /v2/report/configuration': false } });
  await press(page, 'Probeer opnieuw');
  await press(page, 'Wespennest');
  await control(page, 'link', 'Defecte straatlamp').tap();
  assert.deepEqual(await page.evaluate(() => window.phone.opened), [
    'tel:090000112',
    'https://straatlampen.example.org/melden',
  ]);
  await page.bringToFront();

  await press(page, 'Iets anders');
  await presetPictures(page, 1);
  await press(page, "Foto's toevoegen");
  await press(page, 'Fotobibliotheek');
  await control(page, 'button', 'Verwijder foto').waitFor();
  await press(page, 'Annuleren');
  await press(page, 'Melding annuleren');
  await press(page, 'Melding doen');
  await press(page, 'Iets anders');
  await see(page, "Foto's toevoegen");
});

test('a road report near a regional road passes the questions and is sent with its search terms', async () => {
  const page = await openReports({ tenant: 'lindemeer', citizen: 'anna' });
  await press(page, 'Gebrek aan de weg');
  await see(page, 'Geef de locatie in (optioneel)');
  await press(page, 'Geef de locatie in');
  await press(page, 'Gebruik mijn huidige locatie');
  await press(page, /^Markt/);
  await page.getByRole('searchbox').fill('Gewestweg 40 Lindemeer');
  await Promise.all([
    page.waitForResponse(/is-nearby-road/).then((response) => response.finished()),
    press(page, 'Gewestweg 40, Lindemeer'),
  ]);
  await see(page, 'Gewestweg 40, 9997 Lindemeer');
  assert.equal(requests('GET /address/location')[0]?.query.postalCodes, undefined);
  await press(page, 'Volgende');

  await press(page, 'Wegdek en fietspaden');
  await press(page, 'Wanneer wordt een put');
  await see(page, 'gevaarlijke put');
  await press(page, 'Melding verderzetten');
  await untilOpen(page, 'rdx-details');
  await press(page, 'Terug');
  await untilOpen(page, 'rdx-location');
  await press(page, 'Volgende');
  await press(page, 'Sluiten');

  await press(page, 'Volgende');
  await see(page, 'Maak minstens één keuze');
  await control(page, 'checkbox', 'Voetgangers').and(page.locator('[aria-describedby]')).tap();
  await control(page, 'checkbox', 'Fietsers').tap();
  await fill(page, 'Beschrijving', 'Diepe put in het fietspad.');
  await press(page, 'Volgende');
  await fill(page, 'Bus/Toevoeging', 'B');
  await press(page, 'Volgende');

  expectErrors(/500/);
  settings({ fail: { 'POST /rdx': 500 } });
  await press(page, 'Melding versturen');
  await see(page, 'Er ging iets mis tijdens het versturen');
  settings({ fail: { 'POST /rdx': false } });
  await press(page, 'Melding versturen');
  await see(page, 'Uw melding is verstuurd');
  await untilOpen(page, 'main-overview');

  const { lat, lng } = requests('GET /address/reverse-geocode').at(-1)!.query;
  assert.deepEqual(
    Object.entries(requests('POST /rdx')[1]!.body),
    Object.entries({
      description: 'Diepe put in het fietspad.',
      'categories[]': ['FIETSER', 'VOETGANGER'],
      'searchTerms[]': 'Gewestweg 40, 9997 Lindemeer',
      'contact[firstName]': 'Anna',
      'contact[lastName]': 'Peeters',
      'contact[email]': 'anna.peeters@example.org',
      'contact[phone]': '+32470000101',
      'contact[address][street]': '',
      'contact[address][number]': '',
      'contact[address][box]': 'B',
      'contact[address][postalCode]': '',
      'contact[address][city]': '',
      replyEnabled: 'false',
      'location[coordinates][lat]': lat,
      'location[coordinates][lng]': lng,
      'location[address][street]': 'Gewestweg',
      'location[address][number]': '40',
      'location[address][postalCode]': '9997',
      'location[address][city]': 'Lindemeer',
    }),
  );
});
