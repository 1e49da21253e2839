import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, settings, startApp } from './harness.ts';
import { button, openScreen, see } from './helpers.ts';

const warning = 'Tijdelijk probleem met het verzamelen van gegevens';
const openTheme = (page: Page, lumexCode: string) => openScreen(page, 'lumex-theme-detail', { lumexCode });

test("from the list of themes to the citizen's own data, with one source failing", async () => {
  expectErrors(/500/);
  const page = await startApp({
    citizen: 'anna',
    failingDataPages: ['Uw rijbewijs'],
    fail: { 'GET /lumex/themes': 500 },
  });
  await button(page, /alle thema/i).tap();
  await page.getByRole('heading', { name: "Thema's overzicht" }).waitFor();
  await button(page, 'Probeer opnieuw').waitFor();
  settings({ fail: null });
  await button(page, 'Probeer opnieuw').tap();
  await button(page, 'Mobiliteit').tap();
  await see(page, `${warning} voor`);
  await see(page, '• Uw rijbewijs');
  assert.equal(requests('GET /webviews')[0]?.query['lumex-theme'], 'T03');
  await expectAccessible(page);
  await button(page, 'Uw voertuigen').tap();
  await page
    .frameLocator('iframe')
    .getByRole('heading', { name: /voertuigen/i })
    .waitFor();
});

test('themes lead to an embedded page and to a road report', async () => {
  const page = await startApp({
    tenant: 'lindemeer',
    citizen: 'anna',
    answers: { locationPermission: 'granted' },
  });
  await openTheme(page, 'T04');
  await button(page, 'Opleidingsverlof').tap();
  await page.frameLocator('iframe').getByRole('heading').first().waitFor();
  await openTheme(page, 'T03');
  await button(page, /over het wegennet/).tap();
  await see(page, 'Melding wegen');
});

test('a minor gets no data pages', async () => {
  const page = await startApp({ citizen: 'jonas' });
  await openTheme(page, 'T04');
  await see(page, 'Er zijn geen persoonlijke gegevens beschikbaar');
  assert.equal(await button(page, 'Uw loopbaan').count(), 0);
});

test("signed out, culture asks to sign in and ends with the tenant's links", async () => {
  const page = await startApp({ tenant: 'lindemeer' });
  await openTheme(page, 'T06');
  await button(page, 'Aanmelden').waitFor();
  await page.getByRole('link', { name: 'Op bezoek in Lindemeer' }).tap();
  assert.deepEqual(await page.evaluate(() => window.phone.opened), [
    'https://lindemeer.example.org/toerisme',
  ]);
  assert.equal(requests('GET /webviews').length, 0);
  await button(page, 'Mijn bibliotheek').tap();
  await page
    .getByRole('heading', { name: /bibliotheek/i })
    .first()
    .waitFor();
});

test('a theme shows the loader while the list loads, and the warning only for an unknown code', async () => {
  const page = await startApp({ fail: { 'GET /lumex/themes': 'never' } });
  await openTheme(page, 'T01');
  await button(page, /Terug/).waitFor();
  await see(page, 'Aan het laden');
  assert.equal(await page.getByText(warning).count(), 0);

  settings({ fail: null });
  await page.reload();
  await button(page, 'Mobiliteit').waitFor();
  await page.evaluate(() => window.phone.openLink('mijncivalto://themas/unknown'));
  await see(page, warning);
});
