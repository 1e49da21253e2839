// Main flows with the keyboard alone: no tap, and no focus set by the test.
import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Locator, Page } from 'playwright-core';

import { requests, startApp, until } from './harness.ts';
import { button, byRole } from './helpers.ts';

type Role = Parameters<Page['getByRole']>[0];
type Name = string | RegExp;

const focused = (target: Locator) => target.and(target.page().locator(':focus'));
const hasFocus = (page: Page, role: Role, name: Name) => focused(byRole(page, role, name)).waitFor();

/** Every stop on the way must be on screen, and inside the dialog while there is one. */
async function tabTo(page: Page, role: Role, name: Name) {
  const target = byRole(page, role, name);
  await target.first().waitFor();
  // A dialog takes the focus once it has slid in.
  await page.waitForFunction(
    () => document.querySelector('[aria-modal=true]')?.contains(document.activeElement) ?? true,
  );
  for (let stops = 0; !(await focused(target).count()); stops++) {
    assert.ok(stops < 80, `Tab does not reach ${name}`);
    await page.keyboard.press('Tab');
    const stray = await page.evaluate(() => {
      const element = document.activeElement!;
      const { left, right } = element.getBoundingClientRect();
      const isInScope = (document.querySelector('[role=dialog]') ?? document.body).contains(element);
      return isInScope && right > 0 && left < innerWidth ? undefined : element.outerHTML;
    });
    assert.equal(stray, undefined);
  }
}

async function operate(page: Page, role: Role, ...names: Name[]) {
  for (const name of names) {
    await tabTo(page, role, name);
    await page.keyboard.press(role === 'button' ? 'Enter' : 'Space');
  }
}

test('first use: the focus follows each slide and screen', async () => {
  const page = await startApp({ isOnboarded: false, answers: { notificationPermission: 'granted' } });
  await operate(page, 'button', 'Volgende');
  await hasFocus(page, 'heading', 'Weten, doen en beleven');
  await operate(page, 'button', 'Volgende');
  await hasFocus(page, 'heading', 'Persoonlijk en op maat');
  await operate(page, 'button', /zonder aan/, 'Adres toevoegen');
  await tabTo(page, 'searchbox', 'Straat');
  await page.keyboard.type('linde');
  await operate(page, 'button', 'Lindelaan');
  await hasFocus(page, 'searchbox', /^Huisnummer/);
  await page.keyboard.type('12');
  await operate(page, 'button', '12', 'Volgende');
  await operate(page, 'switch', /Afvalophaling/);
  await byRole(page, 'switch', 'De dag voordien').waitFor();
  await operate(page, 'button', 'Keuze bevestigen', 'Niet toestaan');
  await hasFocus(page, 'heading', 'Welkom');
});

test('a dialog keeps the focus and gives it back, and so does a screen', async () => {
  const page = await startApp({ citizen: 'anna' });
  await operate(page, 'button', 'Attest opvragen');
  await hasFocus(page, 'heading', 'Attest opvragen');
  await operate(page, 'button', 'Filter');
  await operate(page, 'checkbox', 'Fiscale attesten (2)');
  await tabTo(page, 'button', 'Toon 2 resultaten');
  await tabTo(page, 'button', /^Sluiten/);
  await page.keyboard.press('Escape');
  await hasFocus(page, 'button', 'Filter');
  await page.keyboard.press('Shift+Tab');
  await page.keyboard.press('Enter');
  await hasFocus(page, 'button', 'Attest opvragen');
});

test('a card of a carousel comes into view with the focus', async () => {
  const page = await startApp({ citizen: 'anna', libraryConnected: true });
  await operate(page, 'button', 'Mijn bibliotheek');
  await tabTo(page, 'button', /^Bibliotheek Korvaal, Lotte/);
  await button(page, /^Pagina 2 van 4/).waitFor();
});

test('a message that stays hides no focused control, and gives the focus back', async () => {
  const body = [{ id: 'closed', type: 'info', message: 'Het gemeentehuis is gesloten.' }];
  const page = await startApp({ fail: { 'GET /tenant-config/messages': { status: 200, body } } });
  await button(page, 'Sluiten').waitFor();
  // Before the last section is there, the page is too short to scroll "Meer nieuws" away from the message.
  await byRole(page, 'heading', 'Jobs in uw buurt').waitFor();
  await tabTo(page, 'button', 'Meer nieuws');
  await page.waitForFunction(() => {
    const control = document.activeElement!;
    const { x, y, width, height } = control.getBoundingClientRect();
    return control.contains(document.elementFromPoint(x + width / 2, y + height / 2));
  });
  await operate(page, 'button', 'Sluiten');
  await hasFocus(page, 'button', 'Profiel');
});

test('a booking, through all its steps', async () => {
  const page = await startApp({
    now: '2026-03-09T08:00:00+01:00',
    answers: { calendarPermission: 'granted' },
  });
  async function next(title: string) {
    await operate(page, 'button', 'Volgende');
    await hasFocus(page, 'heading', title);
  }
  await operate(page, 'button', 'Afspraak maken', 'Selecteer een onderwerp', /^Rijbewijs afhalen/);
  await operate(page, 'button', 'Onderwerp bevestigen');
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await next('Locatie');
  await operate(page, 'radio', /^Gemeentehuis/);
  await next('Datum');
  await operate(page, 'button', /, 10 Maart 2026$/);
  await next('Tijdstip');
  await operate(page, 'button', '09:00 - 10:00');
  await operate(page, 'radio', /Afspraak om 09:30/);
  await next('Persoonlijke gegevens');
  await tabTo(page, 'textbox', /^Achternaam/);
  await page.keyboard.type('Peeters');
  await next('Samenvatting');
  await operate(page, 'button', 'Volgende');
  await until(() => requests('POST /appointment/book').length, 'the booking is sent');
  await hasFocus(page, 'button', 'Afspraak maken');
  await operate(page, 'button', 'Voeg toe aan kalender');
  await page.getByText('Uw afspraak is toegevoegd aan uw kalender').waitFor();
  await hasFocus(page, 'button', 'Profiel');
});
