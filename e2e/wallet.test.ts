import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import type { Answers } from '@/platform/simulated/world';

import { picture } from '../src/platform/simulated/samples.ts';
import { readBarcodes } from './barcodeReader.ts';
import { expectAccessible, expectErrors, requests, settings, startApp, until } from './harness.ts';
import { press, see, topButton } from './helpers.ts';

const STORE = 'wallet.digital-wallet/';

const answer = (page: Page, answers: Partial<Answers>) =>
  page.evaluate((presets) => void Object.assign(window.phone.answers, presets), answers);
const nameField = (page: Page) => page.getByRole('textbox', { name: /^Naam/ });
const files = async (page: Page) =>
  (await page.evaluate(() => window.phone.listFiles())).map((path) => path.split('/wallet/')[1]);
const records = (page: Page) =>
  page.evaluate(
    (store) =>
      Object.keys(localStorage)
        .filter((key) => key.startsWith(store))
        .map((key) => JSON.parse(localStorage[key])),
    STORE,
  );

/** Also lets the toast's time pass: it covers the buttons at the bottom. */
async function seeToast(page: Page, text: string) {
  await see(page, text);
  await page.clock.fastForward(8000);
}

const pressTwice = (page: Page, name: string) =>
  topButton(page, name).evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });

async function openWallet({ state, answers, ...start }: Parameters<typeof startApp>[0] = {}) {
  const page = await startApp({
    now: '2026-03-14T09:00:00+01:00',
    ...start,
    state: { wallet: { hasCompletedFirstUse: true, hasEnabledBiometrics: 'enabled' }, ...state },
    answers: {
      unlock: 'passed',
      cameraPermission: 'granted',
      alert: 'Bevestigen',
      pictures: [picture],
      ...answers,
    },
  });
  await press(page, /^Wallet/i, 'Wallet ontgrendelen');
  return page;
}

async function sharedFiles(page: Page) {
  await press(page, 'Delen');
  await page.waitForFunction(() => window.phone.shared.length > 0);
  const shared = await page.evaluate(() =>
    window.phone.shared[0]!.files.map(({ name, bytes }) => ({ name, bytes: [...bytes] })),
  );
  return Promise.all(
    shared.map(async ({ name, bytes }) => [name, (await readBarcodes(new Uint8Array(bytes)))[0]?.text]),
  );
}

test('an older wallet is migrated, and shows nothing until it is unlocked', async () => {
  const page = await startApp({
    storage: { [`${STORE}a`]: '{"title":"Zwembad","format":32}', [`${STORE}b`]: '{' },
    answers: { unlock: 'passed' },
  });
  expectErrors(/unreadable card record/);
  await press(page, /^Wallet/i);
  await see(page, 'Uw wallet extra beveiligd');
  await expectAccessible(page);
  assert.equal(await page.getByText('Zwembad').count(), 0);
  await press(page, 'Wallet ontgrendelen');
  await topButton(page, 'Zwembad').waitFor();
  assert.match(await page.evaluate((key) => localStorage[key], `${STORE}a`), /"ean13"/);

  await page.evaluate(() => window.phone.setAppState('background'));
  await answer(page, { biometry: 'none_enrolled' });
  await page.evaluate(() => window.phone.setAppState('active'));
  await press(page, 'Open instellingen');
  assert.equal(await page.getByText('Zwembad').count(), 0);
  assert.match((await page.evaluate(() => window.phone.opened)).join(), /settings:/);
});

test('an unlock from an earlier run, or a cancelled one, shows no content in any frame', async () => {
  const page = await startApp({
    answers: { unlock: 'cancelled' },
    state: {
      wallet: { hasCompletedFirstUse: true, hasEnabledBiometrics: 'enabled', hasUnlockedWallet: true },
    },
  });
  const seen = await page.evaluateHandle(() => {
    const seen = { content: false };
    const look = () => (seen.content ||= document.body.textContent.includes('Documenten'));
    new MutationObserver(look).observe(document.body, { childList: true, subtree: true });
    return seen;
  });
  await press(page, /^Wallet/i, 'Wallet ontgrendelen');
  await page.waitForFunction(() => window.phone.unlockPrompts.length === 1);
  assert.deepEqual(await seen.jsonValue(), { content: false });
  await answer(page, { unlock: 'passed' });
  await press(page, 'Wallet ontgrendelen');
  await page.waitForFunction((seen) => seen.content, seen);
});

for (const url of ['uitpas-detail', 'wallet?screen=wallet-documents-overview']) {
  test(`a tenant's message can't open ${url} without the unlock`, async () => {
    const action = { type: 'internal', label: 'Bekijk uw wallet', url };
    const body = [{ id: 'wallet', type: 'info', message: 'Spaar punten.', action }];
    const page = await startApp({ fail: { 'GET /tenant-config/messages': { status: 200, body } } });
    await press(page, action.label);
    await topButton(page, 'Wallet ontgrendelen').waitFor();
  });
}

test('a scanned card is stored once, survives a restart, and can be shared and deleted', async () => {
  const page = await openWallet({ citizen: 'anna' });
  await press(page, /Voeg een kaart/, 'Bibliotheekkaart');
  await page.getByTestId('simulated-camera').waitFor();
  await page.evaluate(() => ['12/34', 'later'].forEach((data) => window.phone.scan({ type: 'qr', data })));
  assert.equal(await nameField(page).inputValue(), 'Bibliotheekkaart van Anna');
  await page.getByTestId('simulated-camera').waitFor({ state: 'detached' });

  expectErrors(/Simulated store failure/);
  await answer(page, { failures: { store: STORE } });
  await press(page, 'Kaart toevoegen');
  await see(page, 'Het bewaren is niet gelukt');
  await answer(page, { failures: {} });
  await pressTwice(page, 'Kaart toevoegen');
  await seeToast(page, 'Uw kaart is toegevoegd');
  assert.deepEqual(
    (await records(page)).map(({ barcode, format }) => [barcode, format]),
    [['12/34', 'qrcode']],
  );

  await page.evaluate(() => window.phone.setNetwork({ isConnected: false, isInternetReachable: false }));
  await page.reload();
  await press(page, /^Wallet/i, 'Wallet ontgrendelen', 'Bibliotheekkaart van Anna');
  assert.deepEqual(await sharedFiles(page), [['Bibliotheekkaart van Anna_barcode.jpg', '12/34']]);
  await press(page, 'Bewerken', 'Kaart verwijderen uit wallet');
  await see(page, 'U hebt nog geen kaarten');
  assert.deepEqual(await records(page), []);
});

test('full screen, at full brightness, every kind of barcode scans; another kind shows its number', async () => {
  const codes = {
    code128: 'Lid-00123',
    code39: 'AB-1234',
    ean8: '96385074',
    ean13: '5412345678908',
    datamatrix: 'a;1;2',
    qrcode: 'https://example.org/7',
    aztec: '778899',
  };
  const storage = Object.fromEntries(
    Object.entries(codes).map(([format, barcode]) => [
      STORE + format,
      JSON.stringify({ title: format, usesBarcode: true, format, barcode }),
    ]),
  );
  const page = await openWallet({ storage });
  await press(page, 'Bekijk digitale portefeuille');
  for (const [format, barcode] of Object.entries(codes)) {
    await page.getByPlaceholder('Zoek op naam').fill(format.toUpperCase());
    await press(page, format, `Barcode kaart ${barcode}`);
    await page.getByRole('dialog').getByText(barcode).tap({ trial: true });
    await page.waitForFunction(() => window.phone.isFullBrightness);
    const [read] = await readBarcodes(await page.screenshot());
    assert.deepEqual(
      read && [read.format.toLowerCase(), read.text],
      format === 'aztec' ? undefined : [format, barcode],
    );
    await press(page, 'Sluiten', /^Terug/);
    await page.waitForFunction(() => !window.phone.isFullBrightness);
  }
});

test('a card is made of two photos, and one is removed later', async () => {
  const page = await openWallet();
  await press(page, 'Bewerken', 'Kaart of pasje', 'Andere kaart of pasje', 'Foto toevoegen', 'Foto nemen');
  await press(page, 'Ja, nog een foto toevoegen', 'Fotobibliotheek');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await nameField(page).and(page.locator(':focus')).waitFor();
  assert.ok(await topButton(page, 'Kaart toevoegen').isDisabled());
  await nameField(page).fill('Turnclub');
  await press(page, 'Kaart toevoegen');
  await seeToast(page, 'Uw kaart is toegevoegd');
  await press(page, 'Turnclub', 'Bewerken');
  assert.equal((await files(page)).length, 2);
  assert.ok(await topButton(page, 'Bewaren').isDisabled());
  await press(page, 'Verwijder foto', 'Bewaren');
  await seeToast(page, 'Uw kaart is bewerkt');
  assert.match((await files(page)).join(), /^digital-wallet\/[\da-f-]{36}_0_straat\.jpg$/);
});

test('documents come from the camera and from files, and are renamed and deleted', async () => {
  const gif = 'data:image/gif;base64,R0lGODlhAQABAIAAAAAAAP///yH5BAEAAAAALAAAAAABAAEAAAIBRAA7';
  const page = await openWallet({ answers: { file: { uri: gif, name: '100% Brief+.gif' } } });
  await press(page, /Voeg uw eerste document/, 'Bestanden');
  await topButton(page, 'Document toevoegen').waitFor();
  await pressTwice(page, 'Document toevoegen');
  await seeToast(page, 'Uw document is toegevoegd');

  await press(page, 'Bewerken', 'Document', 'Foto nemen');
  await page.getByTestId('simulated-camera').waitFor();
  await press(page, 'Foto nemen', /^Naam/);
  await nameField(page).fill('2024');
  assert.ok(await topButton(page, 'Document toevoegen').isDisabled());
  await nameField(page).fill('Brief 2024');
  await press(page, 'Document toevoegen', /^Brief_1, bewaard op/, /^Naam/);
  await nameField(page).fill('Rijbewijs');
  await press(page, 'Bewaren');
  await seeToast(page, 'Uw document is bewerkt');
  await press(page, /^Brief, bewaard op/);
  assert.deepEqual(await files(page), ['documents/Brief.jpg', 'documents/Rijbewijs.jpg']);

  expectErrors(/Simulated delete failure/);
  await answer(page, { failures: { delete: true } });
  await press(page, 'Document verwijderen uit wallet');
  await seeToast(page, 'Het verwijderen is niet gelukt');
  await answer(page, { failures: {} });
  await press(page, 'Document verwijderen uit wallet');
  await seeToast(page, 'Uw document is verwijderd');
  assert.deepEqual(await files(page), ['documents/Rijbewijs.jpg']);

  await answer(page, {
    file: { ...(await page.evaluate(() => window.phone.samples.file)), name: 'SCAN 100%+.PDF' },
  });
  await press(page, 'Bewerken', 'Document', 'Bestanden', 'Document bewaren in wallet');
  await until(async () => /documents\/SCAN 100.*\.pdf/.test((await files(page)).join()), 'the PDF is saved');
  await page.getByText('Toon document in wallet').tap();
  await press(page, /^SCAN 100/, 'Document verwijderen uit wallet');
  await until(async () => (await files(page)).length === 1, 'the PDF is deleted');
});

test('signing in fetches the leisure pass, whose cards open, share and leave together', async () => {
  const page = await openWallet();
  await press(page, /Voeg een kaart/, 'UiTPAS');
  const [service] = await Promise.all([page.waitForEvent('popup'), press(page, /itsme/)]);
  await service.getByRole('radio', { name: 'Maria' }).check();
  await service.getByRole('button', { name: 'Aanmelden' }).click();
  await press(page, /^UiTPAS, bevat \d kaarten/);
  await see(page, 'Maria-Magdalena Josephina Wilhelmina Vandenbroucke-Vanderstraeten');
  const numbers = ['0930078901214', '0870023456717', '0870098765412'];
  assert.deepEqual(
    await sharedFiles(page),
    numbers.map((number) => [`barcode_${number}.jpg`, number]),
  );

  // As a screen reader does: without scrolling to it.
  await topButton(page, `Barcode kaart ${numbers[1]}`).dispatchEvent('click');
  await page.getByRole('dialog').getByText('0870 023 456 717').waitFor();
  await press(page, 'Sluiten');
  await see(page, 'Het kansenstatuut van uw UiTPAS is vervallen');

  await press(page, 'Bewerken', 'Verwijderen uit wallet');
  await see(page, 'U hebt nog geen kaarten');
  assert.deepEqual(await records(page), []);
});

test("a failed request stores no pass, and another citizen's pass shows under their own name", async () => {
  expectErrors(/404|500/);
  const page = await openWallet({
    citizen: 'jonas',
    fail: { 'GET /uit-pas': 500 },
    state: { uitpas: { cardHolder: 'Anna Peeters' } },
  });
  const fetchPass = () => press(page, 'Bewerken', 'Kaart of pasje', 'UiTPAS', 'UiTPAS ophalen');
  await fetchPass();
  await see(page, 'Er is een tijdelijk probleem');
  await press(page, /sluit/i);
  settings({ fail: { 'GET /uit-pas': false } });
  await fetchPass();
  await see(page, 'Er is geen UiTPAS voor u gevonden');
  await press(page, 'Dialoogvenster sluiten');
  assert.deepEqual(await records(page), []);

  settings({ uitpas: { jonas: 'blocked' } });
  await fetchPass();
  await see(page, 'Uw UiTPAS is toegevoegd');
  settings({ uitpas: { jonas: 'none' } });
  const refresh = page.waitForResponse(/uit-pas/);
  await press(page, 'UiTPAS');
  assert.equal((await refresh).status(), 404);
  await see(page, 'Uw UiTPAS is geblokkeerd');
  await see(page, 'Jonas El Amrani Claes');
});

test('service vouchers with an unknown status are requested again', async () => {
  const page = await openWallet({ citizen: 'maria', serviceVouchers: { maria: 'unknown' } });
  await see(page, 'Er ging iets mis met het ophalen van uw dienstencheques');
  settings({ serviceVouchers: { maria: 'empty' } });
  await press(page, 'Probeer opnieuw');
  await topButton(page, '0 dienstencheques').waitFor();
  assert.equal(requests('GET /service-vouchers/balance').length, 1);
  await expectAccessible(page);
});
