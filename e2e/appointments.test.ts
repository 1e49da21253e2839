import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, setTime, settings, startApp, until } from './harness.ts';
import { button, holdBack, lastQuery, openScreen, press, see, shown, untilOpen } from './helpers.ts';

const now = '2026-03-09T08:00:00+01:00';

const radio = (page: Page, name: RegExp) => page.getByRole('radio', { name }).filter({ visible: true });
const input = (page: Page, name: RegExp) => page.getByRole('textbox', { name });

async function next(page: Page, step: number) {
  await button(page, 'Volgende').tap();
  await see(page, `Stap ${step} van 6`);
}

async function swipe(page: Page, direction: 'left' | 'right') {
  const [from, to] = direction === 'left' ? [330, 100] : [100, 330];
  await page.mouse.move(from, 130);
  await page.mouse.down();
  await page.mouse.move(to, 130, { steps: 10 });
  await page.mouse.up();
}

async function openFlow(start: Parameters<typeof startApp>[0] = {}) {
  const page = await startApp({ now, ...start });
  await page.evaluate(() => window.appNavigation.navigate('appointments'));
  await see(page, 'Stap 1 van 6');
  return page;
}

async function addSubject(page: Page, opener: string, name: string) {
  await button(page, opener).tap();
  await page.getByRole('dialog').getByLabel(name).tap();
  await button(page, 'Onderwerp bevestigen').tap();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
}

/** An appointment that an earlier run left unfinished. */
const held = {
  products: [{ productId: '18', productDesc: 'Rijbewijs afhalen' }],
  location: { locationID: '1', locationDesc: 'Gemeentehuis' },
  date: '2026-03-10',
  timeslot: '2026-03-10T09:00:00+01:00',
  personalInfo: { lastName: 'Peeters' },
};

/** Sends the held appointment. Its response waits for `booking.goOn()`. */
async function startBooking() {
  const page = await openFlow({ state: { appointment: held } });
  for (const step of [2, 3, 4, 5, 6]) await next(page, step);
  const booking = await holdBack(page, '/appointment/book');
  await button(page, 'Volgende').tap();
  await booking.untilCalled();
  return { page, booking };
}

test('a citizen books for three persons and adds it to the calendar after the flow has closed', async () => {
  const page = await openFlow({ answers: { calendarPermission: 'granted' } });
  await button(page, 'Selecteer een onderwerp').tap();
  await page.getByRole('searchbox').fill('(*');
  await button(page, 'Wis zoekterm').tap();
  await page.getByRole('searchbox').fill('REISPAS');
  await expectAccessible(page);
  await page.getByRole('dialog').getByLabel('Reispas aanvragen').tap();
  await see(page, 'Eén recente pasfoto');
  await expectAccessible(page);
  await button(page, 'Terug').tap();
  await button(page, 'Terug').tap();

  await addSubject(page, 'Selecteer een onderwerp', 'Identiteitskaart aanvragen');
  await button(page, 'Verhoog met 1 persoon').tap();
  await button(page, 'Verhoog met 1 persoon').tap();
  await button(page, 'Identiteitskaart aanvragen, 3 personen').waitFor();
  assert.ok(await button(page, 'Verhoog met 1 persoon').isDisabled());
  await button(page, 'Verlaag met 1 persoon').tap();
  await addSubject(page, 'Onderwerp toevoegen', 'Adreswijziging doorgeven');
  await expectAccessible(page);
  await next(page, 2);

  await radio(page, /^Gemeentehuis/).tap();
  await expectAccessible(page);
  await next(page, 3);

  await button(page, /, 10 Maart 2026$/).tap();
  assert.deepEqual(lastQuery('GET /appointment/availabilities'), {
    productIds: '7,12,12',
    locationId: '1',
    startDate: '2026-02-23',
    endDate: '2026-04-05',
  });
  // A Sunday is not offered, so the choice stays.
  await button(page, '15 Maart 2026').tap();
  await next(page, 4);

  await button(page, '09:00 - 10:00').tap();
  await radio(page, /Afspraak om 09:30/).tap();
  await expectAccessible(page);
  await next(page, 5);

  await input(page, /^Straatnaam/).waitFor();
  assert.equal(await input(page, /^Adres/).count(), 0);
  await button(page, 'Volgende').tap();
  await see(page, 'Postcode is verplicht');
  await expectAccessible(page);
  await input(page, /^Voornaam/).focus();
  for (const [name, text] of [
    [/^Voornaam/, 'Anna'],
    [/^Achternaam/, 'Peeters'],
    [/^E-mailadres/, 'anna@example.org '],
    [/^Telefoonnummer/, ''],
    [/^Straatnaam/, 'Lindelaan'],
    [/^Huisnummer/, '12'],
    [/^Gemeente/, 'Korvaal'],
  ] as const) {
    await input(page, name).and(page.locator(':focus')).waitFor();
    await page.keyboard.insertText(text);
    await page.keyboard.press('Enter');
  }
  await input(page, /^Postcode/).fill('9995');
  await next(page, 6);

  await see(page, 'Dinsdag 10 maart 2026');
  await expectAccessible(page);
  settings({ delay: { 'POST /appointment/book': 300 } });
  // Waits, like any tap: the app would take a click right after the last tap for its second half.
  await button(page, 'Volgende').tap({ trial: true });
  await button(page, 'Volgende').dblclick();
  await button(page, 'Voeg toe aan kalender').tap();
  await see(page, 'Uw afspraak is toegevoegd aan uw kalender');
  await button(page, 'Voeg toe aan kalender').waitFor({ state: 'detached' });

  assert.deepEqual(
    requests('POST /appointment/book').map(({ body }) => body),
    [
      {
        productIds: ['7', '12', '12'],
        locationId: '1',
        firstName: 'Anna',
        lastName: 'Peeters',
        email: 'anna@example.org',
        streetName: 'Lindelaan',
        houseNumber: '12',
        city: 'Korvaal',
        postalCode: '9995',
        startTime: '2026-03-10T09:30:00+01:00',
      },
    ],
  );
  assert.deepEqual(await page.evaluate(() => window.phone.calendar), [
    {
      title: 'Uw afspraak bij: Gemeentehuis',
      notes:
        'Reden van afspraak: Adreswijziging doorgeven, Identiteitskaart aanvragen, Identiteitskaart aanvragen',
      startDate: '2026-03-10T08:30:00.000Z',
      endDate: '2026-03-10T08:30:00.000Z',
      location: 'Markt 1, 9995 Korvaal',
    },
  ]);
  await page.evaluate(() => window.appNavigation.navigate('appointments'));
  await button(page, 'Selecteer een onderwerp').waitFor();
});

test('a refused booking loses nothing, and a hidden invalid value neither blocks nor is sent', async () => {
  expectErrors(/status of (400|409|500)/);
  const personalInfo = { lastName: 'Peeters', ssn: '12', city: 'Korvaal' };
  const page = await openFlow({
    state: { appointment: { ...held, personalInfo } },
    answers: { calendarPermission: 'denied', alert: 'Ga naar apparaatinstellingen' },
  });
  for (const step of [2, 3, 4, 5, 6]) await next(page, step);

  settings({ fail: { 'POST /appointment/book': 500 } });
  await button(page, 'Volgende').tap();
  await see(page, 'Er ging iets mis');
  settings({ fail: { 'POST /appointment/book': false } });

  const rival = { productIds: ['18'], locationId: '1', lastName: 'Claes', startTime: held.timeslot };
  for (const [change, message] of [
    [{ startTime: '2026-03-06T09:00:00+01:00' }, 'ERROR_START_TIME_IS_IN_PAST'],
    [{ productIds: ['12'] }, 'ERROR_REQUIRED_FIELDS_MISSING'],
    [{}, 'SUCCESS'],
  ] as const) {
    const url = new URL('/bfa/appointment/book', page.url()).href;
    const response = await page.request.post(url, { data: { ...rival, ...change } });
    assert.equal((await response.json()).message, message);
  }
  await button(page, 'Volgende').tap();
  await see(page, 'Gekozen tijdstip is niet meer beschikbaar');

  await button(page, 'Bewerk Tijdstip').tap();
  await page.getByLabel('Afspraak om 09:00').waitFor({ state: 'detached' });
  await button(page, '09:00 - 10:00').tap();
  await radio(page, /09:15/).tap();
  await next(page, 5);
  await next(page, 6);

  // Leaving the summary while the booking runs neither allows a second one nor loses the result.
  const booking = await holdBack(page, '/appointment/book');
  // The refusal's toast covers the place of the swipe.
  await shown(page, 'Gekozen tijdstip is niet meer beschikbaar').waitFor({ state: 'detached' });
  await swipe(page, 'left');
  await booking.untilCalled();
  await button(page, 'Bewerk Persoonlijke gegevens').tap();
  assert.equal(await button(page, 'Annuleren').count(), 0);
  await next(page, 6);
  assert.ok(await button(page, 'Volgende').isDisabled());
  await booking.goOn();
  await button(page, 'Voeg toe aan kalender').tap();
  await page.waitForFunction(() => window.appNavigation.getCurrentRoute()?.name === 'main-overview');
  await page.waitForFunction(() => window.phone.opened.includes('app-settings:'));
  assert.deepEqual(requests('POST /appointment/book').at(-1)?.body, {
    productIds: ['18'],
    locationId: '1',
    lastName: 'Peeters',
    city: 'Korvaal',
    startTime: '2026-03-10T09:15:00+01:00',
  });
});

test('a booking that succeeds after its flow was closed leaves the next one alone', async () => {
  const { page, booking } = await startBooking();
  await page.evaluate(() => window.appNavigation.navigate('user'));
  await page.evaluate(() => window.appNavigation.navigate('appointments'));
  await button(page, 'Onderwerp verwijderen').tap();
  await addSubject(page, 'Selecteer een onderwerp', 'Reispas aanvragen');
  await next(page, 2);
  await button(page, 'Annuleren').waitFor();
  await booking.goOn();
  await see(page, 'Uw afspraak is gemaakt');
  await button(page, 'Terug').tap();
  await button(page, /^Reispas aanvragen/).waitFor();
});

test('leaving the flow and coming back does not allow a second booking while the first runs', async () => {
  const { page, booking } = await startBooking();
  await page.evaluate(() => window.appNavigation.navigate('user'));
  await page.evaluate(() => window.appNavigation.navigate('appointments'));
  for (const step of [2, 3, 4, 5, 6]) await next(page, step);
  assert.ok(await button(page, 'Volgende').isDisabled());
  await booking.goOn();
  await see(page, 'Uw afspraak is gemaakt');
  await untilOpen(page, 'main-overview');
});

test('a booking that succeeds below another page closes only its own flow', async () => {
  const { page, booking } = await startBooking();
  await openScreen(page, 'reports');
  await untilOpen(page, 'report-main-category');
  await booking.goOn();
  await see(page, 'Uw afspraak is gemaakt');
  await untilOpen(page, 'report-main-category');
  await page.evaluate(() => window.appNavigation.goBack());
  await untilOpen(page, 'main-overview');
});

test('the next booking does not look made', async () => {
  const page = await openFlow({ state: { appointment: held } });
  for (const step of [2, 3, 4, 5, 6]) await next(page, step);
  await button(page, 'Volgende').tap();
  await see(page, 'Uw afspraak is gemaakt');
  await openScreen(page, 'appointments');
  await shown(page, 'Uw afspraak is gemaakt').waitFor({ state: 'detached' });
});

test('a system that ends the app in the background costs nothing that was typed', async () => {
  const page = await openFlow({ state: { appointment: { ...held, personalInfo: undefined } } });
  for (const step of [2, 3, 4, 5]) await next(page, step);
  await input(page, /^Voornaam/).pressSequentially('Anna');
  await page.evaluate(() => window.phone.setAppState('background'));
  // At once: a phone runs no timers in the background.
  assert.ok(await page.evaluate(() => Object.values(localStorage).some((entry) => entry.includes('"Anna"'))));
});

test('a booking that is answered in the background is not offered again after the system has ended the app', async () => {
  const { page, booking } = await startBooking();
  await page.evaluate(() => window.phone.setAppState('background'));
  // From here on, a phone runs no timers.
  await page.clock.pauseAt((await page.evaluate(() => Date.now())) + 1000);
  await booking.goOn();
  const stored = () => page.evaluate(() => localStorage.getItem('state/slice/appointment'));
  await until(async () => (await stored())?.includes('"products":[]'), 'the choices are gone');
});

test('a sign-out takes back the offer to add the appointment to the calendar', async () => {
  const page = await openFlow({ citizen: 'anna', state: { appointment: held } });
  for (const step of [2, 3, 4, 5, 6]) await next(page, step);
  await button(page, 'Volgende').tap();
  await button(page, 'Voeg toe aan kalender').waitFor();
  await press(page, 'Profiel', 'Afmelden');
  await button(page, 'Voeg toe aan kalender').waitFor({ state: 'detached' });
});

test('going back keeps the form, a new location clears the day, and cancelling asks first', async () => {
  const page = await openFlow({ state: { appointment: held } });
  const answer = (name: string) =>
    page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click();
  await swipe(page, 'right');
  await answer('Annuleren');
  for (const step of [2, 3, 4, 5]) await next(page, step);
  await input(page, /^E-mailadres/).fill('anna@');
  await page.evaluate(() => window.appNavigation.goBack());
  await see(page, 'Stap 4 van 6');
  await next(page, 5);
  await button(page, 'Volgende').tap();
  await see(page, 'E-mailadres is geen geldig formaat');

  for (const step of [4, 3, 2]) {
    await swipe(page, 'right');
    await see(page, `Stap ${step} van 6`);
  }
  await radio(page, /^Buurtloket/).tap();
  await next(page, 3);
  await swipe(page, 'left');
  await see(page, 'Datum is verplicht');
  await button(page, /, 11 Maart 2026$/).tap();
  await next(page, 4);
  await button(page, '14:00 - 15:00').tap();
  await radio(page, /14:00/).tap();
  await next(page, 5);

  await button(page, 'Annuleren').tap();
  await answer('Afspraak annuleren');
  await page.waitForFunction(() => window.appNavigation.getCurrentRoute()?.name === 'main-overview');
  await page.evaluate(() => window.appNavigation.navigate('step-five'));
  assert.equal(await input(page, /^Achternaam/).inputValue(), '');
  await page.evaluate(() => window.appNavigation.goBack());
  await button(page, 'Selecteer een onderwerp').waitFor();
});

test('required fields that failed to load are asked for again when the summary leads back', async () => {
  expectErrors(/status of 500/);
  const page = await openFlow({
    state: {
      appointment: { ...held, products: [{ productId: '7', productDesc: 'Adreswijziging doorgeven' }] },
    },
    fail: { 'GET /appointment/required-fields': 500 },
  });
  for (const step of [2, 3, 4, 5, 6]) await next(page, step);
  assert.equal(await input(page, /^Straatnaam/).count(), 0);
  settings({ fail: { 'GET /appointment/required-fields': false } });
  await button(page, 'Bewerk Persoonlijke gegevens').tap();
  await input(page, /^Straatnaam/).fill('Lindelaan');
});

test('the personal details wait for the list of required fields', async () => {
  const page = await openFlow({
    state: {
      appointment: { ...held, products: [{ productId: '7', productDesc: 'Adreswijziging doorgeven' }] },
    },
  });
  const list = await holdBack(page, '/appointment/required-fields');
  for (const step of [2, 3, 4, 5]) await next(page, step);
  await list.untilCalled();
  assert.ok(await button(page, 'Volgende').isDisabled());
  await list.goOn();
  await button(page, 'Volgende').tap();
  await see(page, 'Straatnaam is verplicht');
});

test('each step reports a failed request and recovers with a retry', async () => {
  expectErrors(/status of 500/, /Error fetching availabilities/);
  const failing = {
    'products/additional': ['Er is een onverwachte fout opgetreden', 500],
    locations: ['Ophalen van informatie over locaties mislukt', 'nonsense'],
    availabilities: ['Ophalen van beschikbare dagen mislukt', 500],
    'availabilities/timeslots': ['Ophalen van beschikbare tijdstippen mislukt', { status: 200, body: {} }],
  } as const;
  const entries = Object.entries(failing);
  const page = await openFlow({
    state: { appointment: held },
    fail: Object.fromEntries(entries.map(([path, [, failure]]) => [`GET /appointment/${path}`, failure])),
  });
  for (const [index, [path, [message]]] of entries.entries()) {
    if (index > 0) await next(page, index + 1);
    await see(page, message);
    settings({ fail: { [`GET /appointment/${path}`]: false } });
    await button(page, /^(Probeer opnieuw|Opnieuw proberen)$/).tap();
    await page.getByText(message).waitFor({ state: 'detached' });
  }
  await button(page, '09:00 - 10:00').waitFor();

  await next(page, 5);
  await setTime(page, '2026-03-10T20:00:00+01:00');
  await button(page, 'Terug').tap();
  await button(page, 'Kies een andere datum').tap();
  await see(page, 'Stap 3 van 6');
  await until(() => button(page, 'Volgende').isDisabled(), 'the day is cleared');
});
