import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { expectAccessible, expectErrors, requests, setTime, settings, startApp, until } from './harness.ts';
import { button, byRole, holdBack, openLink, openScreen, useItsme } from './helpers.ts';

const heading = (page: Page, name: string) => byRole(page, 'heading', name).first();
const back = (page: Page) => button(page, /^Terug/).tap();

/** Waits until the tab bar and the app icon both show this count. */
async function expectUnread(page: Page, count: number) {
  await button(page, `Brievenbus, ${count} nieuwe berichten`).waitFor();
  await page.waitForFunction((wanted) => window.phone.badge === wanted, count);
}

async function startInbox(path: string, start: Parameters<typeof startApp>[0] = {}) {
  const page = await startApp({ citizen: 'anna', ...start });
  await button(page, /^Brievenbus/).waitFor();
  await openLink(page, path);
  return page;
}

test('Anna opens each kind of notification, and the counts follow', async () => {
  const page = await startInbox('brievenbus');
  await expectUnread(page, 5);
  await page.getByText('Berichten (3)').waitFor();
  await expectAccessible(page);

  await button(page, /^Nieuw bericht: Uw identiteitskaart/).tap();
  await page.getByText(/^Uw identiteitskaart vervalt op \d\d\.\d\d\.\d{4}$/).waitFor();
  await expectUnread(page, 4);
  await back(page);

  await button(page, /Uw aanvraag is nog niet volledig.*Dringend: Beschikbaar tot/).tap();
  await page.locator('iframe[src*="/dossiers/renovatiepremie"]').waitFor();
  await back(page);

  await button(page, /Nieuw document in uw eBox/).tap();
  await heading(page, 'Aanslagbiljet verkeersbelasting').waitFor();
  await back(page);
  await expectUnread(page, 2);
  assert.equal(requests('POST /notifications/identiteitskaart/read').length, 1);

  await button(page, /Werken aan de waterleiding/).tap();
  await heading(page, 'Werken aan de waterleiding').waitFor();
  await back(page);

  await byRole(page, 'link', /^Welkom bij Mijn Civalto/).tap();
  await page.waitForFunction(() =>
    /\/api\/v2\/route\/welkom\?token=.+/.test(String(window.phone.opened.at(-1))),
  );
});

test('a read mark holds when the list is refreshed before the backend has it', async () => {
  const page = await startInbox('brievenbus');
  await expectUnread(page, 5);
  const mark = await holdBack(page, '/read');
  const unreadRow = button(page, /^Nieuw bericht: Uw identiteitskaart/);
  await unreadRow.tap();
  await expectUnread(page, 4);
  await back(page);
  await button(page, /^Uw identiteitskaart/).waitFor();

  const refreshes = () => requests('GET /notifications').length;
  const before = refreshes();
  await mark.goOn();
  await until(() => refreshes() > before, 'the list is refreshed once the backend has the mark');
  await expectUnread(page, 4);
  assert.equal(await unreadRow.count(), 0);
});

test('a refused read mark is undone and not repeated; a dossier without a page is an error', async () => {
  expectErrors(/500/);
  const page = await startInbox('brievenbus', {
    fail: { 'POST /notifications/{id}/read': 500, 'GET /webviews/dossiers/{id}': 500 },
    delay: { 'POST /notifications/{id}/read': 1000 },
  });
  await expectUnread(page, 5);
  await button(page, /Uw aanvraag is nog niet volledig/).tap();
  await expectUnread(page, 4);
  await heading(page, 'Er is een onverwachte fout opgetreden').waitFor();
  await expectUnread(page, 5);
  await back(page);
  await button(page, /^Nieuw bericht: Uw aanvraag/).waitFor();
  assert.equal(requests('POST /notifications/renovatiepremie/read').length, 1);
});

test('each page has its own filter, which closing undoes', async () => {
  const page = await startInbox('brievenbus');
  await button(page, /^Filter$/).tap();
  await byRole(page, 'checkbox', 'Melding (3)').tap();
  await button(page, /3 resultaten/).tap();
  await button(page, /Uw identiteitskaart/).waitFor({ state: 'detached' });

  await byRole(page, 'tab', 'eBox documenten').tap();
  await button(page, /^Filter$/).tap();
  await byRole(page, 'checkbox', 'Aangetekend').tap();
  await button(page, /1 resultaat/).waitFor();
  await button(page, /Sluit/).tap();
  await button(page, /Factuur buitenschoolse opvang/).waitFor();
});

test('Anna reads a document and marks it as paid', async () => {
  expectErrors(/500/);
  const page = await startInbox('brievenbus/ebox');
  await button(page, /^Nieuw bericht: Aanslagbiljet verkeersbelasting\. Betaling openstaand/).tap();
  await page.getByText('BE68 5390 0754 7034').waitFor();
  await expectAccessible(page);
  await button(page, /^Aanslagbiljet$/).tap();
  await expectUnread(page, 4);
  await page.getByText('Pagina 1 van 2').first().waitFor({ state: 'attached' });
  await button(page, /^Klaar/).tap();

  await button(page, 'Markeer als betaald').tap();
  await until(() => requests('POST /ebox/payment-status').length, 'the mark is sent');
  await page.locator('[aria-label="Markeer als te betalen"][aria-busy="false"]').waitFor();
  settings({ fail: { 'POST /ebox/payment-status': 500 } });
  await button(page, 'Markeer als te betalen').tap();
  await page.getByText('Er ging iets mis tijdens het aanpassen van de betaalstatus.').first().waitFor();
  await button(page, 'Markeer als te betalen').waitFor();
  await back(page);
  await button(page, /^Aanslagbiljet verkeersbelasting\. Betaling afgerond/).waitFor();
});

test('Maria links her eBox, and later renews the link', async () => {
  expectErrors(/40[34]|500/);
  const page = await startInbox('brievenbus/ebox?id=opvang', { citizen: 'maria' });
  async function authorize(name: string) {
    const [browser] = await Promise.all([page.context().waitForEvent('page'), button(page, name).tap()]);
    await Promise.all([
      browser.waitForEvent('close'),
      browser.getByRole('button', { name: 'Koppelen' }).click(),
    ]);
    await page.evaluate(() => window.phone.setAppState('background'));
    await page.evaluate(() => window.phone.setAppState('active'));
  }

  await button(page, 'Activeer uw eBox').tap();
  await authorize('eBox activeren');
  await button(page, /Factuur buitenschoolse opvang/).tap();
  settings({ eboxNeedsRenewal: true });
  await back(page);
  settings({ fail: { 'POST /authorization/sso-token': 500 } });
  await button(page, 'Koppeling vernieuwen').tap();
  await page.getByText('Er liep iets mis.').first().waitFor();
  settings({ fail: null });
  await authorize('Koppeling vernieuwen');
  await button(page, 'Koppeling vernieuwen').waitFor({ state: 'detached' });
  await expectUnread(page, 5);
});

test('a push message opens its item once, also from a cold start with an expired token', async () => {
  expectErrors(/404/);
  const page = await startApp({ citizen: 'anna', now: '2026-03-14T09:00:00+01:00' });
  await expectUnread(page, 5);
  await page.evaluate(() =>
    window.phone.startWith({ push: { data: { url: 'mijncivalto://brievenbus/notifications?id=reispas' } } }),
  );
  await setTime(page, '2026-03-14T11:00:00+01:00');
  await page.reload();
  await heading(page, 'Haal uw reispas af').waitFor();
  assert.ok(requests('POST /authorization/refresh').length);
  await back(page);

  // A long absence refetches what is in view.
  await page.evaluate(() => window.phone.setAppState('background'));
  await setTime(page, '2026-03-14T11:05:00+01:00');
  const refetched = page.waitForResponse(/notifications\/count/);
  await page.evaluate(() => window.phone.setAppState('active'));
  await refetched;
  await byRole(page, 'tab', 'eBox documenten').tap();
  await button(page, /Factuur buitenschoolse opvang/).waitFor();

  await openLink(page, 'brievenbus/ebox?id=vergunning&requestId=1');
  await heading(page, 'Beslissing over uw omgevingsvergunning').waitFor();
  await openLink(page, 'brievenbus/ebox?id=onbekend&requestId=2');
  await until(() => requests('GET /ebox/onbekend').length, 'the document is requested');
  await button(page, /Factuur buitenschoolse opvang/).waitFor();
});

test('a push for a second letter opens that one, not the letter of five minutes before', async () => {
  expectErrors(/404|500/);
  const sender = { receivedAt: '2026-03-14T09:00:00+01:00', subject: 'De eerste brief' };
  const date = '2026-03-14T09:05:00+01:00';
  const notification = (eboxId: string) => ({ body: { id: eboxId, title: 'Nieuw document', date, eboxId } });
  const page = await startInbox('brievenbus/ebox', {
    fail: {
      'GET /ebox': { body: { items: [{ id: 'eerste', ...sender }] } },
      'GET /notifications/opvang': notification('opvang'),
      'GET /notifications/anders': notification('anders'),
    },
  });
  await button(page, /De eerste brief/).waitFor();
  await openLink(page, 'brievenbus/notifications?id=opvang');
  await heading(page, 'Factuur buitenschoolse opvang').waitFor();

  // The backend knows this one only by another id. The list that has it is newer than the cached one.
  const second = { id: 'tweede', subject: 'De tweede brief', receivedAt: date };
  settings({ fail: { 'GET /ebox': { body: { items: [second, { id: 'eerste', ...sender }] } } } });
  await openLink(page, 'brievenbus/notifications?id=anders');
  await heading(page, 'De tweede brief').waitFor();

  // The list that is already on its way fails.
  await back(page);
  settings({ fail: { 'GET /ebox': 500 } });
  const list = await holdBack(page, '/ebox', 1);
  await page.evaluate(() => window.clearRequestCache());
  await list.untilCalled();
  const unknown = page.waitForResponse(/ebox\/anders$/);
  await openLink(page, 'brievenbus/notifications?id=anders');
  await unknown;
  await list.goOn();
  await heading(page, 'Er is een onverwachte fout opgetreden').waitFor();
});

test('a letter that is found by its time opens on a slow network, and stays while the citizen pays', async () => {
  expectErrors(/404|503/);
  const date = '2026-03-14T08:05:00+01:00';
  const page = await startInbox('brievenbus', {
    now: '2026-03-14T09:00:00+01:00',
    fail: {
      'GET /ebox': { body: { items: [{ id: 'brief', subject: 'De brief', receivedAt: date }] } },
      'GET /notifications': { body: [{ id: 'n', title: 'Nieuw document', date, eboxId: 'anders' }] },
    },
  });
  const answer = await holdBack(page, '/ebox/anders', 1);
  await button(page, /Nieuw document/).tap();
  await answer.untilCalled();
  await back(page);
  await button(page, /Nieuw document/).tap();
  await answer.goOn();
  await heading(page, 'De brief').waitFor();

  await page.evaluate(() => window.phone.setAppState('background'));
  await setTime(page, '2026-03-14T09:05:00+01:00');
  settings({ fail: { 'GET /ebox/{id}': 503 } });
  const refreshed = page.waitForResponse(/notifications\/count/);
  await page.evaluate(() => window.phone.setAppState('active'));
  await refreshed;
  await page.waitForTimeout(500);
  await heading(page, 'De brief').waitFor({ timeout: 100 });
});

test('a link that is followed again opens its message again, also after a failure', async () => {
  expectErrors(/500/);
  const page = await startInbox('brievenbus', { fail: { 'GET /notifications/{id}': 500 } });
  const follow = () => openLink(page, 'brievenbus/notifications?id=reispas');
  const [failure] = await Promise.all([page.waitForResponse(/notifications\/reispas$/), follow()]);
  await failure.finished();
  settings({ fail: { 'GET /notifications/{id}': false } });
  await follow();
  await heading(page, 'Haal uw reispas af').waitFor();
  await back(page);
  await follow();
  await heading(page, 'Haal uw reispas af').waitFor();
});

test('after a night, an open document asks to sign in, and then shows again', async () => {
  expectErrors(/RefreshToken expired/);
  const page = await startInbox('brievenbus/ebox', { now: '2026-03-14T09:00:00+01:00' });
  await button(page, /Factuur buitenschoolse opvang/).tap();
  await heading(page, 'Factuur buitenschoolse opvang').waitFor();
  await page.evaluate(() => window.phone.setAppState('background'));
  await setTime(page, '2026-03-15T09:00:00+01:00');
  await page.evaluate(() => window.phone.setAppState('active'));
  await heading(page, 'Meld u aan om uw eBox documenten te zien').waitFor();
  await expectAccessible(page);
  await useItsme(page, 'Aanmelden', 'Anna');
  await heading(page, 'Factuur buitenschoolse opvang').waitFor();
});

test('a document that a web page opened goes back to that tab, but leads on to the eBox page', async () => {
  expectErrors(/404/);
  const page = await startApp({ citizen: 'anna' });
  await expectUnread(page, 5);
  const openFromHome = (id: string) =>
    page.evaluate((params) => window.appNavigation.navigate('ebox-detail', params), {
      id,
      backTo: { tab: 'overview-navigation' },
    } as const);

  await openFromHome('opvang');
  await heading(page, 'Factuur buitenschoolse opvang').waitFor();
  await back(page);
  await button(page, 'Afvalkalender').first().tap({ trial: true });

  await openFromHome('onbekend');
  await button(page, /Factuur buitenschoolse opvang/).tap();
  await heading(page, 'Betalingsinformatie').waitFor();

  // Another document in the same screen starts at its top.
  await page.getByText('Website').filter({ visible: true }).scrollIntoViewIfNeeded();
  await openFromHome('verkeersbelasting');
  const title = heading(page, 'Aanslagbiljet verkeersbelasting');
  await until(async () => ((await title.boundingBox())?.y ?? 0) > 0, 'the title is in view');

  // A link to the page of all documents has no id.
  await openScreen(page, 'ebox-detail');
  await button(page, /Factuur buitenschoolse opvang/).waitFor();
});
