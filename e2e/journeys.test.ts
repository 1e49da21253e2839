// Flows that cross several features. They start from what a citizen has, and get everything else by tapping.
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { chatRooms } from '../local-backend/routes/chat.ts';
import { expectErrors, requests, setTime, startApp, until } from './harness.ts';
import { button, byRole, openLink, press, see, useItsme } from './helpers.ts';

type Name = string | RegExp;

const now = '2026-03-09T10:00:00+01:00';

const webPage = (page: Page) => page.locator('iframe').filter({ visible: true }).contentFrame();
const dialogGone = (page: Page) => page.getByRole('dialog').waitFor({ state: 'detached' });
const reminders = (page: Page) => page.evaluate(() => window.phone.notifications);

/** Answers a prompt of the phone itself. */
const answer = (page: Page, name: Name) =>
  page.getByRole('alertdialog').getByRole('button', { name }).click();

async function unlockWallet(page: Page, { isFirstUse = false } = {}) {
  const place = isFirstUse ? page.getByRole('dialog', { name: 'Uw wallet extra beveiligd' }) : page;
  await place.getByRole('button', { name: 'Wallet ontgrendelen' }).tap();
  await answer(page, 'Ontgrendelen');
}

async function openEboxLetter(page: Page) {
  await page.evaluate(() =>
    window.phone.push({ data: { url: 'mijncivalto://brievenbus/notifications?id=nieuw-document' } }),
  );
  await press(page, 'Aanslagbiljet');
  await page.getByText('Pagina 1 van 2').first().waitFor({ state: 'attached' });
}

test('from first use to a tapped waste reminder', async () => {
  const page = await startApp({ isNew: true, now });
  await press(page, 'Volgende');
  await see(page, 'Weten, doen en beleven');
  await press(page, 'Volgende', /zonder aan/, 'Adres toevoegen');
  await byRole(page, 'searchbox', 'Straat').fill('linde');
  await press(page, 'Lindelaan');
  await byRole(page, 'searchbox', /^Huisnummer/).fill('12');
  await press(page, '12', 'Volgende');
  await byRole(page, 'switch', /Afvalophaling/).tap();
  await answer(page, /^Sta toe/);
  await byRole(page, 'switch', 'De dag voordien').waitFor();
  await press(page, 'Keuze bevestigen', 'Niet toestaan');
  await button(page, /^Woensdag 11 maart .*PMD/).waitFor();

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
  await press(page, /^(Terug|Overzicht)/);
  await byRole(page, 'heading', 'Welkom').waitFor();
});

test('from a push message to its attachment, found in the wallet after a restart without network', async () => {
  const page = await startApp({ citizen: 'anna' });
  await button(page, /^Brievenbus, 5/).waitFor();
  await openEboxLetter(page);
  await press(page, 'Document bewaren in wallet');
  await button(page, 'Toon document in wallet').waitFor();
  // Both the letter and the message that announced it have been read.
  await button(page, /^Brievenbus, 3/).waitFor();

  await page.evaluate(() => window.phone.setNetwork({ isConnected: false, isInternetReachable: false }));
  await page.reload();
  await press(page, 'Wallet');
  await unlockWallet(page, { isFirstUse: true });
  await press(page, /^Aanslagbiljet/);
  await page.getByText('Pagina 1 van 2').first().waitFor({ state: 'attached' });
  await press(page, /^Klaar/);
  await byRole(page, 'heading', /^Wallet/).waitFor();
});

test('an attest from a theme page to the wallet', async () => {
  const page = await startApp({ citizen: 'anna' });
  await press(page, 'Woonst en vastgoed');
  await byRole(page, 'heading', 'Woonst en vastgoed').first().waitFor();
  await press(page, 'Attest opvragen', 'Attest van woonst');
  await webPage(page).getByText('Attest downloaden').tap();
  await press(page, 'Document bewaren in wallet', 'Toon document in wallet');
  await unlockWallet(page, { isFirstUse: true });
  await press(page, /^Attest (?!opvragen)/);
  await page.getByText('Afgeleverd aan Anna').waitFor({ state: 'attached' });
});

test('a booking from home to the calendar', async () => {
  const page = await startApp({ citizen: 'anna', now });
  await press(page, 'Afspraak maken', 'Selecteer een onderwerp');
  await page.getByRole('dialog').getByLabel('Rijbewijs afhalen').tap();
  await press(page, 'Onderwerp bevestigen', 'Volgende');
  await byRole(page, 'radio', /^Gemeentehuis/).tap();
  await press(page, 'Volgende', /, 10 Maart 2026$/, 'Volgende', '09:00 - 10:00');
  await byRole(page, 'radio', /Afspraak om 09:30/).tap();
  await press(page, 'Volgende');
  await byRole(page, 'textbox', /^Achternaam/).fill('Peeters');
  await press(page, 'Volgende');
  await see(page, 'Stap 6 van 6');
  await press(page, 'Volgende', 'Voeg toe aan kalender');
  await answer(page, /^Sta toe/);
  await see(page, 'Uw afspraak is toegevoegd aan uw kalender');

  const calendar = await page.evaluate(() => window.phone.calendar);
  assert.deepEqual(
    calendar.map(({ title, startDate }) => [title, startDate]),
    [['Uw afspraak bij: Gemeentehuis', '2026-03-10T08:30:00.000Z']],
  );
  await byRole(page, 'heading', /Anna$/).waitFor();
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
  await press(page, 'Profiel', 'Aanmelden');
  await useItsme(page, 'Aanmelden', 'Anna');
  await dialogGone(page);
  await press(page, 'Notificaties');
  await byRole(page, 'switch', /eBox/).tap();
  await byRole(page, 'switch', /Afvalophaling/).tap();

  // She leaves something behind in every tab.
  await press(page, 'Overzicht', 'Afspraak maken', 'Selecteer een onderwerp');
  await page.getByRole('dialog').getByLabel('Rijbewijs afhalen').tap();
  await press(page, 'Onderwerp bevestigen');
  await dialogGone(page);
  // The system's back gesture, which keeps the booking.
  await page.evaluate(() => window.appNavigation.goBack());
  await press(page, 'Lopende zaken bekijken', /^Dakisolatie/);
  await webPage(page).getByText('U bent aangemeld als Anna').waitFor();
  await openLink(page, embed);
  await webPage(page).getByText('U bent aangemeld als Anna').waitFor();
  await openEboxLetter(page);
  await press(page, 'Document bewaren in wallet', 'Toon document in wallet');
  await unlockWallet(page, { isFirstUse: true });
  await button(page, /^Aanslagbiljet/).waitFor();
  await press(page, 'Contact', /^Een vraag voor de Kestri/, /^Chat met ons/);
  await byRole(page, 'textbox', 'Type een bericht').fill('Dag, met Anna');
  await press(page, 'Verstuur bericht');
  await see(page, 'u spreekt met Noor');
  await byRole(page, 'textbox', 'Type een bericht').fill('Mijn nummer is 88000000104');
  const reminderDates = async () => (await reminders(page)).map(({ date }) => date);
  const scheduled = await reminderDates();
  assert.ok(scheduled.length);

  await press(page, 'Profiel', 'Afmelden');
  await button(page, 'Aanmelden').waitFor();
  assert.equal(await tracesOnScreens(page), null);
  assert.equal(await page.locator('iframe').count(), 0);
  assert.equal(await page.evaluate(() => window.phone.badge), 0);
  // The last open files stay until someone else signs in. The push registration stays until its owner ends it.
  assert.deepEqual(await keysWithTraces(page), [
    'open-files/openFileItems',
    'state/slice/notificationSettings',
  ]);

  await press(page, 'Aanmelden');
  await useItsme(page, 'Aanmelden', 'Maria');
  await dialogGone(page);
  await until(() => requests('POST /push-notifications/device').length === 2, 'Maria is registered too');
  await openLink(page, embed);
  await webPage(page).getByText('U bent niet aangemeld op deze pagina').waitFor();
  await press(page, 'Contact', /^Een vraag voor de Kestri/, /^Chat met ons/);
  await byRole(page, 'textbox', 'Type een bericht').fill('Goedemorgen');
  await press(page, 'Verstuur bericht');
  await until(() => chatRooms.size === 2, 'Maria has a chat of her own');
  await press(page, /^Brievenbus/, 'Overzicht', 'Lopende zaken bekijken');
  await button(page, /^Traplift/).waitFor();
  assert.equal(await tracesOnScreens(page), null);
  assert.deepEqual(await keysWithTraces(page), ['state/slice/notificationSettings']);
  await press(page, 'Overzicht', 'Afspraak maken');
  await button(page, 'Selecteer een onderwerp').waitFor();
  await page.evaluate(() => window.appNavigation.goBack());

  // The address with its reminders stays, and so does the wallet, behind its lock.
  assert.deepEqual(await reminderDates(), scheduled);
  await press(page, 'Wallet');
  await unlockWallet(page);
  await button(page, /^Aanslagbiljet/).waitFor();
  assert.equal((await page.evaluate(() => window.phone.listFiles())).length, 1);
});

for (const [citizen, outcome] of [
  ['Anna', 'stays open for her'],
  ['Maria', 'closes for Maria'],
] as const) {
  test(`a letter that is open when Anna's session expires ${outcome}`, async () => {
    expectErrors(/refresh\.rejected/);
    const page = await startApp({ citizen: 'anna', now });
    await button(page, /^Brievenbus, 5/).waitFor();
    await openEboxLetter(page);
    await setTime(page, '2026-03-09T20:00:00+01:00');
    await page.clock.fastForward(10_000);
    await press(page, 'Meld u opnieuw aan');
    await useItsme(page, 'Aanmelden', citizen);
    await dialogGone(page);
    await button(page, /^Brievenbus, \d/).waitFor();
    if (citizen === 'Anna') return button(page, 'Document bewaren in wallet').waitFor();
    await byRole(page, 'tab', /^Berichten/).waitFor();
    assert.equal(await tracesOnScreens(page), null);
  });
}
