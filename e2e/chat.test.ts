import assert from 'node:assert/strict';
import { test } from 'node:test';

import type { Page } from 'playwright-core';

import { chatRooms } from '../local-backend/routes/chat.ts';
import { expectAccessible, expectErrors, settings, startApp, until } from './harness.ts';
import { button } from './helpers.ts';

const composer = (page: Page) => page.getByRole('textbox', { name: 'Type een bericht' });
const bubbles = (page: Page) => page.getByTestId('chat-screen.chat-message');
const control = (page: Page, action: string) =>
  fetch(new URL(`/local/chat/${action}`, page.url()), { method: 'POST' });
const rooms = () => [...chatRooms.values()];

async function openChat(page: Page) {
  await page
    .getByRole('button', { name: /^Contact/ })
    .last()
    .tap();
  await button(page, /Chat met ons/).tap();
}

async function say(page: Page, text: string) {
  await composer(page).fill(text);
  await button(page, 'Verstuur bericht').tap();
}

async function startChat(chatLine: 'open' | 'busy', time = '10:00') {
  const page = await startApp({
    tenant: 'kestria',
    now: `2026-03-11T${time}:00+01:00`,
    chatPace: 50,
    chatLine,
  });
  await openChat(page);
  await say(page, 'Eén vraag');
  return page;
}

test('a citizen queues, leaves the screen, chats and saves the transcript', async () => {
  const page = await startChat('busy');
  await page.getByText('Uw plaats in de wachtrij is 3.').first().waitFor();
  await expectAccessible(page);
  await button(page, /^Contact/)
    .first()
    .tap();
  settings({ chatLine: 'open' });
  await until(() => rooms()[0]?.messages.length === 2, 'the agent has answered');
  await button(page, /Chat met ons/).tap();
  await bubbles(page).getByText('u spreekt met Noor').waitFor();
  settings({ chatLine: 'busy' });
  await composer(page).fill('Bedankt');
  await composer(page).press('Enter');
  await bubbles(page).getByText('Bedankt').waitFor();
  await composer(page).and(page.locator(':focus')).waitFor();
  await button(page, /^Contact/)
    .first()
    .tap();
  settings({ chatLine: 'open' });
  await until(() => rooms()[0]?.stage === 'ended', 'the agent has ended the chat');
  await button(page, /Chat met ons/).tap();

  await page.getByRole('link', { name: 'U kunt het gesprek downloaden' }).tap();
  await page.getByText('Het gesprek is opgeslaan').first().waitFor();
  const file = await page.evaluate(() => window.phone.shared[0]!.files![0]!);
  assert.match(file.name, /^transcript_11-03-2026_10-0\d\.txt$/);
  assert.match(
    Buffer.from(file.bytes).toString(),
    /^woensdag 11 maart 2026 10:0\d:\d\d\r\nBurger: Eén vraag\r\n\r\n.*\r\nMedewerker: Goeiedag.*Burger: Bedankt.*fijne dag!\r\n\r\n$/s,
  );

  await button(page, /^Contact/)
    .first()
    .tap();
  await button(page, /Chat met ons/).tap();
  await until(() => rooms().length === 2, 'a new chat has its own room');
  assert.equal(await bubbles(page).count(), 0);
});

test('a conversation can be continued after closing time', async () => {
  const page = await startChat('open', '23:58');
  await bubbles(page).getByText('u spreekt met Noor').waitFor();
  // A request that is still running would time out when the clock jumps.
  const refreshed = page.waitForResponse(/contact\/kestria/);
  await button(page, /^Contact/)
    .first()
    .tap();
  await (await refreshed).finished();
  await page.clock.fastForward('01:00');
  await page.getByText('Momenteel niet beschikbaar').waitFor();
  await button(page, /Chat met ons/).tap();
  await button(page, 'Chat beëindigen').tap();
  await button(page, /^Contact/)
    .first()
    .tap();
  assert.ok(await button(page, /Chat met ons/).isDisabled());
});

test('a chat that ends in the background keeps its transcript after a restart', async () => {
  const page = await startChat('open');
  await until(() => rooms()[0]?.messages.length === 2, 'the agent has answered');
  settings({ chatLine: 'busy' });
  await say(page, 'Bedankt');
  await page.evaluate(() => window.phone.setAppState('background'));
  settings({ chatLine: 'open' });
  await page.waitForFunction(() => Object.values(localStorage).some((entry) => entry.includes('"ENDED"')));
  await page.goto(new URL('/', page.url()).href);
  await openChat(page);
  await page.getByRole('link', { name: 'U kunt het gesprek downloaden' }).waitFor();
});

test('the conversation survives a lost transport, a disconnect, no network and a restart', async () => {
  expectErrors(/WebSocket|Failed to load resource/);
  const page = await startChat('open');
  const expectMessages = (count: number) =>
    until(
      async () => rooms()[0]!.messages.length === count && (await bubbles(page).count()) === count,
      `both sides have ${count} messages`,
    );
  await expectMessages(2);

  await control(page, 'cut');
  await say(page, 'Na de storing');
  await expectMessages(4);

  await control(page, 'disconnect');
  await until(async () => !(await composer(page).isEditable()), 'the app is connecting');
  await say(page, 'Na de onderbreking');
  await expectMessages(6);

  await page.context().setOffline(true);
  await page.getByText('Er is geen internetverbinding').filter({ visible: true }).first().waitFor();
  await say(page, 'Zonder netwerk');
  await page.context().setOffline(false);
  await expectMessages(8);

  await page.route('**/socket.io/**', (route) => route.abort());
  await control(page, 'cut');
  await until(() => !rooms()[0]!.socket, 'the connection is lost');
  await say(page, 'Vóór de herstart');
  await page.evaluate(() => window.phone.setAppState('background'));
  await page.goto(new URL('/', page.url()).href);
  await page.unrouteAll();
  await openChat(page);
  await expectMessages(10);
  await say(page, 'Na de herstart');
  await expectMessages(12);
  assert.equal(rooms().length, 1);

  await button(page, 'Chat beëindigen').tap();
  await until(() => rooms()[0]!.stage === 'ended', 'the server knows');
});

test('as long as the line can not be reached, the screen says why nothing can be typed', async () => {
  expectErrors(/Failed to load resource/);
  const page = await startApp({ tenant: 'kestria', now: '2026-03-11T10:00:00+01:00' });
  await page.route('**/socket.io/**', (route) => route.abort());
  await openChat(page);
  const reason = page.getByText('Gelieve later opnieuw te proberen').filter({ visible: true }).first();
  await reason.waitFor();
  await expectAccessible(page);
  await button(page, /^Contact/)
    .first()
    .tap();
  await button(page, /Chat met ons/).tap();
  await reason.waitFor();
  await page.unrouteAll();
  await reason.waitFor({ state: 'detached' });
  await until(() => composer(page).isEditable(), 'the chat is open');
});

test('a server error is reported and starts over; leaving the queue closes the chat', async () => {
  const page = await startChat('busy');
  await page.getByText('Uw plaats in de wachtrij is 3.').first().waitFor();
  await control(page, 'error');
  await page.getByText('Er liep iets mis.').first().waitFor();
  assert.equal(await bubbles(page).count(), 0);

  await composer(page).fill('Nog eens');
  await composer(page).press('Enter');
  await button(page, 'Wachtrij verlaten').press('Enter');
  await button(page, /Chat met ons/).waitFor();
  await until(() => rooms().every(({ socket }) => !socket), 'no socket is left');
  assert.equal(rooms().length, 2);
});
