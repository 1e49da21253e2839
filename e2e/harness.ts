import assert from 'node:assert/strict';
import { after, afterEach, before, type TestContext } from 'node:test';
import { setTimeout as wait } from 'node:timers/promises';

import axe from 'axe-core';
import type { Browser, BrowserContext, Page } from 'playwright-core';

import type { Answers } from '@/platform/simulated/world';

import { sentRequests } from '../local-backend/requestLog.ts';
import { startBackend } from '../local-backend/server.ts';
import { changeSettings, type Settings, settings as currentSettings } from '../local-backend/settings.ts';
import { resetBackend } from '../local-backend/state.ts';
import { type CitizenName, citizens } from '../local-backend/world/citizens.ts';
import { launchBrowser } from './browser.ts';
import { configurationKey, phoneOptions, session } from './phone.ts';
import type { StoredState } from './samples/types.ts';

type Start = Partial<Settings> & {
  /** Who is signed in; nobody without it. */
  citizen?: CitizenName;
  /** The citizen has given the app their home address. */
  hasAddress?: boolean;
  /** False shows the first-use pages. */
  isOnboarded?: boolean;
  /** The app has just been installed: it fetches its configuration and restarts. */
  isNew?: boolean;
  /** A desktop window with a mouse. The app is then in the page's iframe. */
  isDesktop?: boolean;
  /** Fields of store slices, as if stored by an earlier run. They override what the other options set. */
  state?: StoredState;
  /** Storage entries by "<store id>/<key>"; the default store's id is "default". */
  storage?: Record<string, string>;
  /** Preset answers to the phone's prompts: see src/platform/README.md. */
  answers?: Partial<Answers>;
};

let browser: Browser;
let backend: Awaited<ReturnType<typeof startBackend>>;
let phones: BrowserContext[] = [];
let errors: string[] = [];
let expectedErrors: RegExp[] = [];

async function setUp() {
  backend = await startBackend({ port: 0 });
  browser = await launchBrowser();
}
let settingUp: Promise<void>;

before(() => (settingUp = setUp()));

after(async () => {
  // When no test has the given name, Node calls this too early, and the browser would stay open forever.
  await settingUp.catch(() => undefined);
  await browser?.close();
  await backend.close();
});

async function saveScreenshots(test: TestContext) {
  const name = test.name.replace(/\W+/g, '-').slice(0, 100);
  for (const [index, page] of phones.flatMap((phone) => phone.pages()).entries()) {
    const path = `e2e/failures/${name}-${index + 1}.png`;
    await page.screenshot({ path, timeout: 5000 }).then(
      () => test.diagnostic(`Screenshot: ${path}`),
      () => test.diagnostic('The page gave no screenshot'),
    );
  }
}

afterEach(async (context) => {
  const test = context as TestContext;
  const unexpected = errors.filter((error) => !expectedErrors.some((expected) => expected.test(error)));
  if (!test.passed || unexpected.length) await saveScreenshots(test);
  // The assertion below is not reported for a test that has failed already.
  if (!test.passed) unexpected.forEach((error) => test.diagnostic(`The app reported: ${error}`));
  await Promise.all(phones.map((phone) => phone.close()));
  phones = [];
  errors = [];
  expectedErrors = [];
  resetBackend();
  assert.deepEqual(unexpected, [], 'the app reported errors');
});

/** Polls until the condition is truthy, for at most 20 seconds. */
export async function until(condition: () => unknown, what: string) {
  const deadline = Date.now() + 20_000;
  while (!(await condition())) {
    assert.ok(Date.now() < deadline, `Timed out waiting until ${what}`);
    await wait(50);
  }
}

/** Changes the backend's settings while the app runs. */
export const settings = changeSettings;

/** Moves the clocks of the phone and the backend to an ISO date and time, without firing timers. */
export async function setTime(page: Page, time: string) {
  changeSettings({ now: time });
  await page.clock.setSystemTime(time);
}

/** The requests that the app has sent for a call such as "GET /jobs", oldest first. */
export function requests(call: string) {
  const [method, path] = call.split(' ');
  return sentRequests.filter((request) => request.method === method && request.path === path);
}

/** Declares console errors that the test causes on purpose. */
export const expectErrors = (...texts: RegExp[]) => void expectedErrors.push(...texts);

async function createPhone(
  stored: Record<string, string> = {},
  answers: Start['answers'] = {},
  isDesktop = false,
) {
  const desktop = isDesktop && { viewport: { width: 1440, height: 900 }, hasTouch: false };
  const phone = await browser.newContext({ ...phoneOptions, ...desktop });
  phones.push(phone);
  // The clock keeps running from that time: animations never end on a frozen one.
  if (currentSettings.now) await phone.clock.install({ time: currentSettings.now });
  phone.on('weberror', (error) => errors.push(String(error.error().stack)));
  const address = backend.address;
  phone.on('console', (message) => {
    if (message.type() !== 'error') return;
    // The browser doesn't say which request has failed.
    const failed = message.location().url.replace(address, '');
    errors.push(message.text().replace('load resource', `load resource ${failed}`));
  });
  await phone.addInitScript(
    ({ address, stored, answers }) => {
      if (location.origin !== address) return;
      if (!localStorage.length) Object.assign(localStorage, stored);
      sessionStorage['phone.answers'] ??= answers;
    },
    { address, stored, answers: JSON.stringify(answers) },
  );
  // Stubs all external requests with an empty response.
  await phone.route(
    (url) => url.origin !== address,
    (route) => route.fulfill({ body: '' }),
  );
  return phone;
}

async function openApp(phone: BrowserContext) {
  const page = await phone.newPage();
  await page.goto(backend.address);
  await page.getByText(/\w/).filter({ visible: true }).first().waitFor();
  return page;
}

const configurations = new Map<string, string>();

/** The configuration that a fresh install stores. It is fetched once per tenant. */
async function configuration(tenant = 'korvaal') {
  if (!configurations.has(tenant)) {
    // As if the app had already restarted for this configuration, so that it doesn't now.
    const phone = await createPhone({ 'default/restarted_for_config': 'true' });
    const page = await openApp(phone);
    const stored = () => page.evaluate((key) => localStorage.getItem(key)!, configurationKey);
    await until(async () => (await stored()).includes('"embeds"'), 'the app has its configuration');
    configurations.set(tenant, await stored());
    await phone.close();
  }
  return configurations.get(tenant)!;
}

/** Opens the app in a new browser context, with the given backend settings and stored state. */
export async function startApp(start: Start = {}): Promise<Page> {
  const {
    citizen,
    hasAddress,
    isOnboarded = true,
    isNew,
    isDesktop,
    tenant,
    state: preset = {},
    storage,
    answers,
    ...world
  } = start;
  changeSettings({ tenant });
  const stored = isNew ? undefined : await configuration(tenant);
  changeSettings({ ...world, ...(citizen && { citizen }) });
  if (!stored) {
    const page = await openApp(await createPhone(storage, answers));
    // A tap before the restart would be lost. Each start asks for the tenant's record.
    await until(() => requests('GET /tenant-config/korvaal').length > 1, 'the app has restarted');
    return page;
  }

  const address = hasAddress && citizens[citizen ?? 'anna'].address;
  const state: Record<string, object> = {
    app: { seenModals: isOnboarded ? ['userData', 'serviceVouchers'] : [] },
    onboarding: { completed: isOnboarded, completedOnAppLaunch: isOnboarded },
    user: { ...(citizen && session(citizen)), ...(address && { address, canUseAddress: 'allowed' }) },
  };
  for (const [slice, fields] of Object.entries(preset)) state[slice] = { ...state[slice], ...fields };
  const phone = await createPhone(
    {
      [configurationKey]: stored,
      'state/root': JSON.stringify({ state, version: 1 }),
      ...storage,
    },
    answers,
    isDesktop,
  );
  sentRequests.length = 0;
  return openApp(phone);
}

/**
 * The design's colours are fixed, even where their contrast is low. Soft hyphens make axe see a mismatch between a
 * control's text and its name.
 */
const ignoredRules = ['color-contrast', 'label-content-name-mismatch'];

/** Fails on any serious accessibility finding. */
export async function expectAccessible(page: Page) {
  // react-native-web gives a window its role only once its opening animation has ended.
  await page.waitForFunction(() => !document.querySelector('[aria-modal]:not([role])'));
  // Once for each page: the script is large, and the browser has compiled it by the next check.
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  const findings = await page.evaluate(async (ignored) => {
    const rules = Object.fromEntries(ignored.map((rule) => [rule, { enabled: false }]));
    const { violations } = await (window as unknown as { axe: typeof axe }).axe.run({
      rules,
      iframes: false,
      resultTypes: ['violations'],
    });
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ help, nodes }) => `${help}: ${nodes.map(({ html }) => html).join(' ')}`);
  }, ignoredRules);
  assert.deepEqual(findings, []);
}
