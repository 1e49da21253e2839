import config from '@/config';
import type { LoadRequest } from '@/platform/webView/types';

import { prepareUrl, withoutToken } from '../urls';
import { decideNavigation } from './decideNavigation';
import { readPageMessage } from './pageMessages';
import type { ShownPage } from './shownPage';

const web = config.WEB_URL;
const page: ShownPage = { url: `${web}/app/gezin?token=t`, type: 'default', fileNames: {} };
const form: Partial<ShownPage> = { url: 'https://form.example/start', type: 'service-request' };

test.each([
  [`${web}/app?a=1`, `${web}/app?a=1&widget=${config.widgetId}&cvtAppVersion=3.18.0&token=t`],
  [`${web}?widget=own&token=x&cvtAppVersion=1`, `${web}?widget=own&cvtAppVersion=3.18.0&token=t`],
  [`https://other.example/?next=${web}/app`, `https://other.example/?next=${web}/app`],
  [`${web}site/app`, `${web}site/app`],
])('%s is prepared as %s', (url, prepared) => expect(prepareUrl(url, 't')).toBe(prepared));

test.each([
  ['/a?token=x', '/a'],
  ['/a?token=x&token=y&b=1', '/a?b=1'],
  ['/%?b=1&token=x', '/%?b=1'],
])('%s is logged as %s', (url, logged) => expect(withoutToken(url)).toBe(logged));

test.each<[string, object, Partial<ShownPage>?, Partial<LoadRequest>?]>([
  ['about:blank', { kind: 'ignore' }],
  ['https://www.captcha.example.org/frame', { kind: 'ignore' }],
  [`${web}/file/download`, { params: { title: 'document.pdf', walletDir: 'documents' } }],
  [
    `${web}/certificate/download`,
    { kind: 'openPdf', params: { title: 'Griep', walletDir: 'certificates' } },
    { metaTitle: 'Pagina', fileNames: { [`${web}/certificate/download`]: 'Griep' } },
  ],
  ['https://other.example/file/download', { kind: 'openOutside' }],
  [`${web}/brievenbus/documenten?id=7`, { kind: 'openEbox', id: '7' }],
  [`${web}/brievenbus/documenten?id=7&id=8`, { kind: 'openEbox', id: undefined }],
  [`${web}/brievenbus`, { kind: 'openOutside' }],
  [`${web}/app?reason=session-expired`, { kind: 'fail' }],
  [`${web}/app/%E0`, { kind: 'fail' }],
  [`${web}/app/gezin?tab=2`, { kind: 'load' }],
  [
    `${web}/app/kind`,
    { kind: 'pushPage', params: { backLabel: 'Terug' } },
    {},
    { navigationType: 'formsubmit' },
  ],
  [`${web}/app/kind`, { params: { backLabel: 'Gezin' } }, { title: '', pageTitle: 'Gezin' }],
  ['https://login.example/', { kind: 'load' }, {}, { isFirstLoad: true }],
  [`${web}/session-failed`, { kind: 'fail' }, {}, { isFirstLoad: true }],
  [`${web}/file/download`, { kind: 'openPdf' }, {}, { isFirstLoad: true }],
  [`${web}/brievenbus/documenten?id=7`, { kind: 'openEbox' }, {}, { isFirstLoad: true }],
  ['https://formulieren.example.org/a', { kind: 'openOutside' }],
  ['https://a.formulieren.example.org/a', { kind: 'pushPage', params: { type: 'service-request' } }, form],
  ['https://formulieren.example.org.other.example/', { kind: 'openOutside' }, form],
  ['https://beta-app.betalen.example.org/', { kind: 'load' }, form, { navigationType: 'formsubmit' }],
  ['https://form.example/start#step-2', { kind: 'load' }, form],
  ['https://form.example/part', { kind: 'load' }, form, { isTopFrame: false }],
  ['https://video.example/player', { kind: 'load' }, {}, { isTopFrame: false }],
  [`${web}/app/kind`, { kind: 'load' }, {}, { isTopFrame: false }],
  ['about:srcdoc', { kind: 'load' }, {}, { isTopFrame: false }],
  ['data:text/html,hello', { kind: 'load' }, {}, { isTopFrame: false }],
  ['bankapp://pay', { kind: 'openOutside' }, {}, { isTopFrame: false }],
  ['bankapp://pay?id=1', { kind: 'openOutside', url: 'bankapp://pay?id=1' }, form],
  ['JavaScript:alert(1)', { kind: 'ignore' }],
  ['intent://form.example#Intent;end', { kind: 'ignore' }, form],
  ['file:///etc/hosts', { kind: 'ignore' }, {}, { isFirstLoad: true }],
  ['content://contacts/1', { kind: 'ignore' }],
  ['data:text/html,hello', { kind: 'ignore' }],
])('a load of %s gives %j', (url, decision, shown = {}, request = {}) => {
  const load = { url, isTopFrame: true, navigationType: 'click', isFirstLoad: false } as const;
  expect(decideNavigation({ ...load, ...request }, { ...page, ...shown })).toMatchObject(decision);
});

const pdf = { href: 'data:application/pdf;base64,AA==', filetype: 'application/pdf' };
const openForm = { type: 'cvt-open-embed', embed: { _links: { embed: { href: 'https://form.example' } } } };

test.each<[unknown, object[], Partial<ShownPage>?, string?]>([
  [null, []],
  [{ hasData: false, pageTitle: 7 }, []],
  [
    { hasData: 1, pageLoaded: 1, href: '/a', dataFileName: 'A' },
    [
      { details: { fileNames: { '/a': 'A' } } },
      { kind: 'loaded' },
      { kind: 'askFileNames' },
      { kind: 'hasData' },
    ],
    { url: `${web}/app/vaccinatie-certificaten` },
  ],
  [pdf, [{ params: { url: pdf.href, title: 'document.pdf', isOwnDownload: true } }]],
  [pdf, [{ params: { isOwnDownload: true } }], {}, 'https://attesten.example.org'],
  [pdf, [{ params: { isOwnDownload: false } }], {}, 'http://attesten.example.org'],
  [pdf, [{ params: { isOwnDownload: false } }], {}, 'https://other.example'],
  [{ ...pdf, originalHref: `${web}/file/download` }, []],
  [{ ...pdf, href: 'file:///data/state' }, []],
  [{ childParentTitle: 'Gezin' }, [{ backLabel: 'Gezin' }], { backLabel: 'Terug' }],
  [{ childParentTitle: 'Gezin' }, [], { backLabel: 'Overzicht' }],
  [{ type: 'contact', servicePoints: { defaults: {} } }, [{ kind: 'openContact' }]],
  [{ type: 'contact', servicePoints: { defaults: {}, contextual: [] } }, [{ kind: 'log' }]],
  [openForm, [{ params: { serviceRequest: { links: { embed: 'https://form.example' } } } }]],
  [openForm, [], {}, 'https://other.example'],
  [{ action: 'FORM_FINISHED' }, []],
  [{ action: 'FORM_FINISHED' }, [{ kind: 'goBack' }], form],
  [{ action: 'WINDOW_RESIZED' }, [{ kind: 'loaded' }], form],
])('the message %j gives %j', (message, effects, shown = {}, origin = new URL(web).origin) => {
  const data = JSON.stringify(message);
  expect(readPageMessage({ data, origin }, { ...page, ...shown })).toMatchObject(effects);
});
