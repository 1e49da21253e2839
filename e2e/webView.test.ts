import assert from 'node:assert/strict';
import { test } from 'node:test';

import { build } from 'esbuild';
import type { Page } from 'playwright-core';

import { page as html } from '../local-backend/routing.ts';
import { expectErrors, settings, startApp, until } from './harness.ts';

// The browser's web view on its own, recording what it reports. It refuses URLs that contain "refused".
const host = `
  import { createRoot } from 'react-dom/client';
  import { WebView } from './src/platform/webView/index.web';
  const note = (...event) => events.push(event.join(' ').replaceAll(location.origin, 'own'));
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  window.events = [];
  window.show = (url) => root.render(
    <WebView
      ref={(view) => void (window.view = view)}
      url={url}
      style={{ position: 'fixed', inset: 0 }}
      scriptBeforeContent="window.early = 'before'"
      scriptAfterLoad="ReactNativeWebView.postMessage('after')"
      onMessage={({ data, origin }) => note('message', data, origin)}
      onShouldStartLoad={(load) => note('ask', load.url, load.navigationType, load.isFirstLoad) && !load.url.includes('refused')}
      onLoadEnd={(url) => note('end', url)}
      onError={({ code }) => note('error', code)}
    />);
`;

const { outputFiles } = await build({
  stdin: { contents: host, loader: 'jsx', resolveDir: '.' },
  alias: { 'react-native': 'react-native-web' },
  jsx: 'automatic',
  tsconfigRaw: {},
  bundle: true,
  write: false,
});

async function openHost() {
  const page = await startApp();
  await page.goto(new URL('/web', page.url()).href);
  await page.addScriptTag({ content: outputFiles[0]!.text });
  return page;
}

const show = (page: Page, url: string) => page.evaluate(`show(new URL('${url}', location).href)`);

const serve = (page: Page, url: string, content: string) =>
  page.route(url, (route) => route.fulfill({ contentType: 'text/html', body: html(content).body }));

/** The events since the last call. */
async function expectEvents(page: Page, ...expected: string[]) {
  await until(() => page.evaluate(`events.length >= ${expected.length}`), expected.join(', '));
  assert.deepEqual(await page.evaluate('events.splice(0)'), expected);
}

test('a web view runs scripts, names the origin of messages and asks before every load', async () => {
  const page = await openHost();
  await serve(
    page,
    '**/web/start',
    `<script>ReactNativeWebView.postMessage(early + ':' + (parent === window))</script>
     <a href="/web/refused" target="_blank">nieuw</a> <a href="tel:refused">bel</a>
     <form action="/web/refused" method="post"><button>stuur</button></form>
     <a href="https://other.example/">elders</a>`,
  );
  await serve(page, 'https://other.example/', '<script>ReactNativeWebView.postMessage("hello")</script>');
  await show(page, '/web/start');
  await expectEvents(page, 'message before:true own', 'message after own', 'end own/web/start');

  const frame = page.frameLocator('iframe');
  for (const name of ['nieuw', 'bel', 'stuur']) await frame.getByText(name).click();
  await expectEvents(
    page,
    'ask own/web/refused click false',
    'ask tel:refused click false',
    'ask own/web/refused formsubmit false',
  );
  // Only now: a form submits in a later task, which this script could overtake.
  await page.evaluate(`view.injectJavaScript('location = "/web/refused"')`);
  await expectEvents(page, 'ask own/web/refused other false');

  await frame.getByText('elders').click();
  await until(() => page.evaluate('events.length > 2'), 'the other site has loaded');
  assert.ok((await page.evaluate<string[]>('events')).includes('message hello https://other.example'));
});

test('a web view reports redirects and failed loads', async () => {
  expectErrors(/503/, /ERR_FAILED/);
  const page = await openHost();

  await show(page, '/web/api/diensten/page?a=1');
  await expectEvents(
    page,
    'ask own/web/diensten/page?a=1 other true',
    'message after own',
    'end own/web/diensten/page?a=1',
  );

  await show(page, '/web/api/refused?a=1');
  await expectEvents(page, 'ask own/web/refused?a=1 other true');

  settings({ fail: { 'GET /web/broken': 503 } });
  await show(page, '/web/broken');
  await expectEvents(page, 'error 503', 'message after own', 'end own/web/broken');

  await page.route('**/web/unreachable', (route) => route.abort());
  await show(page, '/web/unreachable');
  await expectEvents(page, 'error -2', 'end own/web/unreachable');

  await show(page, 'javascript:parent.events.push("ran")');
  await expectEvents(page, 'error -1');
});
