// Flows that cross several features. They start from what a citizen has, and get everything else by tapping.
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { chatRooms } from '../local-backend/routes/chat.ts';
import { expectErrors, requests, setTime, startApp, until } from './harness.ts';

type Name = string | RegExp;

const now = '2026-03-09T10:00:00+01:00';

const control = (page: Page, role: Parameters<Page['getByRole']>[0], name: Name) =>
  page.getByRole(role, { name, exact: true }).filter({ visible: true });
const see = (page: Page, text: Name) => page.getByText(text).filter({ visible: true }).first().waitFor();
const webPage = (page: Page) => page.locator('iframe').filter({ visible: true }).contentFrame();
const reminders = (page: Page) => page.evaluate(() => window.phone.notifications);
const openLink = (page: Page, path: string) =>
  page.evaluate((url) => window.phone.openLink(url), `mijncivalto://${path}`);

async function tap(page: Page, ...names: Name[]) {
  for (const name of names) await control(page, 'button', name).last().tap();
}

/** Answers a prompt of the phone itself. */
const answer = (page: Page, name: Name) =>
  page.getByRole('alertdialog').getByRole('button', { name }).click();

async function signIn(page: Page, citizen: string) {
  const [service] = await Promise.all([page.waitForEvent('popup'), tap(page, /itsme/)]);
  await service.getByRole('radio', { name: citizen }).check();
  await service.getByRole('button', { name: 'Aanmelden' }).click();
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}

async function unlockWallet(page: Page, { isFirstUse = false } = {}) {
  const place = isFirstUse ? page.getByRole('dialog', { name: 'Uw wallet extra beveiligd' }) : page;
  await place.getByRole('button', { name: 'Wallet ontgrendelen' }).tap();
  await answer(page, 'Ontgrendelen');
}

async function openEboxLetter(page: Page) {
  await page.evaluate(() =>
    window.phone.push({ data: { url: 'mijncivalto://brievenbus/notifications?id=nieuw-document' } }),
  );
  await tap(page, 'Aanslagbiljet');
  await page.getByText('Pagina 1 van 2').first().waitFor({ state: 'attached' });
}

test('from first use to a tapped waste reminder', async () => {
  const page = await startApp({ isNew: true, now });
  await tap(page, 'Volgende');
  await see(page, 'Weten, doen en beleven');
  await tap(page, 'Volgende', /zonder aan/, 'Adres toevoegen');
  await control(page, 'searchbox', 'Straat').fill('linde');
  await tap(page, 'Lindelaan');
  await control(page, 'searchbox', /^Huisnummer/).fill('12');
  await tap(page, '12', 'Volgende');
  await control(page, 'switch', /Afvalophaling/).tap();
  await answer(page, /^Sta toe/);
  await control(page, 'switch', 'De dag voordien').waitFor();
  await tap(page, 'Keuze bevestigen', 'Niet toestaan');
  await control(page, 'button', /^Woensdag 11 maart .*PMD/).waitFor();

  // The reminder for a later week arrives while the app is closed.
  await until(async () => (await reminders(page)).length > 5, 'the reminders are scheduled');
  const reminder = (await reminders(page)).find(({ content }) => /2026-03-18$/.test(`${content.data?.url}`))!;
  assert.match(reminder.content.body, /morgen/i);
  assert.match(new Date(reminder.date).toISOString(), /^2026-03-17T/);
  await page.evaluate(() => window.phone.setAppState('background'));
  await setTime(page, new Date(reminder.date).toISOString());
  await page.evaluate((notification) => window.phone.startWith({ notification }), reminder.content);
  await page.reload();
  await see(page, '16.03.26 - 22.03.26');
  await see(page, 'woensdag 18 maart');
  await tap(page, /^(Terug|Overzicht)/);
  await control(page, 'heading', 'Welkom').waitFor();
});

test('from a push message to its attachment, found in the wallet after a restart without network', async () => {
  const page = await startApp({ citizen: 'anna' });
  await control(page, 'button', /^Brievenbus, 5/).waitFor();
  await openEboxLetter(page);
  await tap(page, 'Document bewaren in wallet');
  await control(page, 'button', 'Toon document in wallet').waitFor();

  await page.evaluate(() => window.phone.setNetwork({ isConnected: false, isInternetReachable: false }));
  await page.reload();
  await tap(page, 'Wallet');
  await unlockWallet(page, { isFirstUse: true });
  await tap(page, /^Aanslagbiljet/);
  await page.getByText('Pagina 1 van 2').first().waitFor({ state: 'attached' });
  await tap(page, /^Klaar/);
  await control(page, 'heading', /^Wallet/).waitFor();
});

test('an attest from a theme page to the wallet', async () => {
  const page = await startApp({ citizen: 'anna' });
  await tap(page, 'Woonst en vastgoed');
  await control(page, 'heading', 'Woonst en vastgoed').first().waitFor();
  await tap(page, 'Attest opvragen', 'Attest van woonst');
  await webPage(page).getByText('Attest downloaden').tap();
  await tap(page, 'Document bewaren in wallet', 'Toon document in wallet');
  await unlockWallet(page, { isFirstUse: true });
  await tap(page, /^Attest (?!opvragen)/);
  await page.getByText('Afgeleverd aan Anna').waitFor({ state: 'attached' });
});

test('a booking from home to the calendar', async () => {
  const page = await startApp({ citizen: 'anna', now });
  await tap(page, 'Afspraak maken', 'Selecteer een onderwerp');
  await page.getByRole('dialog').getByLabel('Rijbewijs afhalen').tap();
  await tap(page, 'Onderwerp bevestigen', 'Volgende');
  await control(page, 'radio', /^Gemeentehuis/).tap();
  await tap(page, 'Volgende', /, 10 Maart 2026$/, 'Volgende', '09:00 - 10:00');
  await control(page, 'radio', /Afspraak om 09:30/).tap();
  await tap(page, 'Volgende');
  await control(page, 'textbox', /^Achternaam/).fill('Peeters');
  await tap(page, 'Volgende');
  await see(page, 'Stap 6 van 6');
  await tap(page, 'Volgende', 'Voeg toe aan kalender');
  await answer(page, /^Sta toe/);
  await see(page, 'Uw afspraak is toegevoegd aan uw kalender');

  const calendar = await page.evaluate(() => window.phone.calendar);
  assert.deepEqual(
    calendar.map(({ title, startDate }) => [title, startDate]),
    [['Uw afspraak bij: Gemeentehuis', '2026-03-10T08:30:00.000Z']],
  );
  await control(page, 'heading', /Anna$/).waitFor();
});

const annasTraces =
  /Anna|Peeters|88000000104|Dakisolatie Linde|Aanslagbiljet|Pagina 1 van 2|Rijbewijs afhalen/g;

/** Also looks at screens out of view and at what has been typed. */
const tracesOnScreens = async (page: Page) =>
  (
    await page.evaluate(() =>
      [
        document.getElementById('root')!.textContent,
        ...[...document.querySelectorAll<HTMLInputElement>('input, textarea')].map(({ value }) => value),
      ].join(),
    )
  ).match(annasTraces);

async function keysWithTraces(page: Page) {
  await page.evaluate(() => window.phone.setAppState('background'));
  const entries = await page.evaluate(() => Object.entries<string>(localStorage));
  await page.evaluate(() => window.phone.setAppState('active'));
  return entries.flatMap(([key, value]) => (value.match(annasTraces) ? [key] : [])).sort();
}

test('Anna signs out, and Maria finds only what belongs to the phone', async () => {
  const page = await startApp({
    hasAddress: true,
    now,
    chatPace: 50,
    answers: { notificationPermission: 'granted' },
  });
  const embed = `embed?url=${encodeURIComponent(new URL('/web/diensten/stadspas', page.url()).href)}`;
  await tap(page, 'Profiel', 'Aanmelden');
  await signIn(page, 'Anna');
  await tap(page, 'Notificaties');
  await control(page, 'switch', /eBox/).tap();
  await control(page, 'switch', /Afvalophaling/).tap();

  // She leaves something behind in every tab.
  await tap(page, 'Overzicht', 'Afspraak maken', 'Selecteer een onderwerp');
  await page.getByRole('dialog').getByLabel('Rijbewijs afhalen').tap();
  await tap(page, 'Onderwerp bevestigen');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  // The system's back gesture, which keeps the booking.
  await page.evaluate(() => window.appNavigation.goBack());
  await tap(page, 'Lopende zaken bekijken', /^Dakisolatie/);
  await webPage(page).getByText('U bent aangemeld als Anna').waitFor();
  await openLink(page, embed);
  await webPage(page).getByText('U bent aangemeld als Anna').waitFor();
  await openEboxLetter(page);
  await tap(page, 'Document bewaren in wallet', 'Toon document in wallet');
  await unlockWallet(page, { isFirstUse: true });
  await control(page, 'button', /^Aanslagbiljet/).waitFor();
  await tap(page, 'Contact', /^Een vraag voor de Kestri/, /^Chat met ons/);
  await control(page, 'textbox', 'Type een bericht').fill('Dag, met Anna');
  await tap(page, 'Verstuur bericht');
  await see(page, 'u spreekt met Noor');
  await control(page, 'textbox', 'Type een bericht').fill('Mijn nummer is 88000000104');
  const reminderDates = async () => (await reminders(page)).map(({ date }) => date);
  const scheduled = await reminderDates();
  assert.ok(scheduled.length);

  await tap(page, 'Profiel', 'Afmelden');
  await control(page, 'button', 'Aanmelden').waitFor();
  assert.equal(await tracesOnScreens(page), null);
  assert.equal(await page.locator('iframe').count(), 0);
  assert.equal(await page.evaluate(() => window.phone.badge), 0);
  // The last open files stay until someone else signs in. The push registration stays until its owner ends it.
  assert.deepEqual(await keysWithTraces(page), [
    'open-files/openFileItems',
    'state/slice/notificationSettings',
  ]);

  await tap(page, 'Aanmelden');
  await signIn(page, 'Maria');
  await until(() => requests('POST /push-notifications/device').length === 2, 'Maria is registered too');
  await openLink(page, embed);
  await webPage(page).getByText('U bent niet aangemeld op deze pagina').waitFor();
  await tap(page, 'Contact', /^Een vraag voor de Kestri/, /^Chat met ons/);
  await control(page, 'textbox', 'Type een bericht').fill('Goedemorgen');
  await tap(page, 'Verstuur bericht');
  await until(() => chatRooms.size === 2, 'Maria has a chat of her own');
  await tap(page, /^Brievenbus/, 'Overzicht', 'Lopende zaken bekijken');
  await control(page, 'button', /^Traplift/).waitFor();
  assert.equal(await tracesOnScreens(page), null);
  assert.deepEqual(await keysWithTraces(page), ['state/slice/notificationSettings']);
  await tap(page, 'Overzicht', 'Afspraak maken');
  await control(page, 'button', 'Selecteer een onderwerp').waitFor();
  await page.evaluate(() => window.appNavigation.goBack());

  // The address with its reminders stays, and so does the wallet, behind its lock.
  assert.deepEqual(await reminderDates(), scheduled);
  await tap(page, 'Wallet');
  await unlockWallet(page);
  await control(page, 'button', /^Aanslagbiljet/).waitFor();
  assert.equal((await page.evaluate(() => window.phone.listFiles())).length, 1);
});

for (const [citizen, outcome] of [
  ['Anna', 'stays open for her'],
  ['Maria', 'closes for Maria'],
] as const) {
  test(`a letter that is open when Anna's session expires ${outcome}`, async () => {
    expectErrors(/refresh\.rejected/);
    const page = await startApp({ citizen: 'anna', now });
    await control(page, 'button', /^Brievenbus, 5/).waitFor();
    await openEboxLetter(page);
    await setTime(page, '2026-03-09T20:00:00+01:00');
    await page.clock.fastForward(10_000);
    await tap(page, 'Meld u opnieuw aan');
    await signIn(page, citizen);
    await control(page, 'button', /^Brievenbus, \d/).waitFor();
    if (citizen === 'Anna') return control(page, 'button', 'Document bewaren in wallet').waitFor();
    await control(page, 'tab', /^Berichten/).waitFor();
    assert.equal(await tracesOnScreens(page), null);
  });
}
