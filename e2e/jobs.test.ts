import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, settings, startApp, until } from './harness.ts';
import { button, lastQuery, openScreen, text } from './helpers.ts';

const vacancies = (page: Page) => page.getByRole('link', { name: /Online sinds/ });

async function openJobs(start: Parameters<typeof startApp>[0]) {
  const page = await startApp(start);
  await button(page, /^\d+ jobs bij werkgevers/).tap();
  return page;
}

test('a citizen scrolls on, searches, filters with a live count and opens a vacancy', async () => {
  const page = await openJobs({ hasAddress: true });
  await until(async () => {
    await vacancies(page).last().scrollIntoViewIfNeeded();
    return lastQuery('GET /jobs').page === '2';
  }, 'the second page is requested');

  await page.getByPlaceholder('Zoek op functie').fill('kok');
  await until(() => lastQuery('GET /jobs').search === 'kok', 'the search is sent');
  assert.deepEqual(lastQuery('GET /jobs'), {
    search: 'kok',
    sort: 'RELEVANCE',
    postalCode: '9995',
    page: '1',
  });

  await button(page, 'Filter').tap();
  await button(page, 'Toon 10 resultaten').waitFor();
  await page.getByRole('checkbox', { name: 'Studentenjob' }).tap();
  await button(page, 'Toon 0 resultaten').waitFor();
  await button(page, /^Sluiten/).tap();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  assert.equal(lastQuery('GET /jobs').contractTypeIds, undefined);

  await button(page, 'Filter').tap();
  await page.getByRole('checkbox', { name: 'Flexi-job' }).tap();
  await expectAccessible(page);
  await button(page, 'Toon 5 resultaten').tap();
  await until(async () => (await vacancies(page).count()) === 5, 'the list is filtered');
  await page
    .getByRole('link', { name: /^Hulpkok, Feestzaal Het Park/ })
    .first()
    .tap();
  assert.match((await page.evaluate(() => window.phone.opened)).join(), /\/web\/jobs\/11$/);

  await button(page, /Flexi-job/).tap();
  await page
    .getByRole('link', { name: /^Chef kok/ })
    .first()
    .waitFor();
});

test('the filter counts what was typed just before, and "wis alle filters" clears the search', async () => {
  const page = await openJobs({ hasAddress: true });
  const search = page.getByPlaceholder('Zoek op functie');
  await vacancies(page).first().waitFor();
  await search.fill('kok');
  // A tap would wait until the search has been sent.
  await button(page, 'Filter').click();
  await button(page, 'Toon 10 resultaten').tap();

  await search.fill('walvissen');
  await button(page, 'wis alle filters').tap();
  await vacancies(page).first().waitFor();
  assert.equal(await search.inputValue(), '');
});

test('saved preferences give a personal list; cancelled changes are forgotten', async () => {
  const page = await openJobs({ hasAddress: true });
  await button(page, 'Duid uw voorkeuren aan.').tap();
  await page.getByRole('checkbox', { name: 'Bouw' }).tap();
  await button(page, 'Annuleer').tap();
  await button(page, 'Duid uw voorkeuren aan.').tap();
  await button(page, 'Toon alle').tap();
  await page.getByRole('checkbox', { name: 'Verkoop' }).tap();
  await button(page, 'Voorkeuren bewaren').tap();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });

  await page.getByRole('heading', { name: 'Voor u' }).waitFor();
  await button(page, 'Toon alle').tap();
  await until(
    () => lastQuery('GET /jobs').page === '1' && lastQuery('GET /jobs').jobDomainIds,
    'the personal list is requested',
  );
  assert.deepEqual(lastQuery('GET /jobs'), { jobDomainIds: '9', postalCode: '9995', page: '1' });
  await page
    .getByRole('link', { name: /^Winkelmedewerker/ })
    .first()
    .waitFor();
  await expectAccessible(page);
});

test('failed requests offer a retry and never read as "no jobs"', async () => {
  expectErrors(/500/);
  const page = await startApp({
    fail: { 'GET /jobs': 500, 'GET /jobs/count': 500, 'GET /jobs/filter': 500 },
    state: { preferences: { jobPreferences: { jobDomainIds: [{ id: 2, label: 'Bouw' }] } } },
  });
  await page.getByRole('alert').filter({ hasText: /jobs/i }).waitFor();
  assert.equal(await text(page, 'geen jobs').count(), 0);

  await openScreen(page, 'job-vacancies-overview');
  await button(page, 'Filter').tap();
  await page.getByRole('dialog').getByRole('alert').waitFor();
  await button(page, 'Toon resultaten').tap();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  assert.equal(await text(page, 'geen jobs').count(), 0);

  settings({ fail: null, hasJobs: false });
  await button(page, /opnieuw/).tap();
  await page.getByRole('heading', { name: 'Er zijn geen jobs gevonden in uw buurt' }).waitFor();
  await text(page, 'Er zijn geen jobs die voldoen aan uw voorkeuren').waitFor();
});
