import config from '@/config';

import { chooseView } from './notificationKinds';
import type { InboxNotification } from './records';

const item = (code: string, fields?: Partial<InboxNotification>) => ({
  id: '1',
  title: '',
  date: '',
  category: { code },
  ...fields,
});
const feedback = (id: string) => ({
  kind: 'page',
  url: `${config.WEB_URL}/api/v2/route/melding?type=qelm&id=${id}`,
});
const withPage = { webviewDetailUrl: 'https://example.org' };
const fyler = { supplier: { name: 'FYLER' } };

test.each([
  [item('VervaldagBericht', withPage), {}, { kind: 'expiry' }],
  [item('VrijeNotificatie', withPage), { qelmId: 'Q' }, { kind: 'page', url: 'https://example.org' }],
  [item('TerugmeldingBehandelaar', { threadId: 'T&1' }), { qelmId: 'Q' }, feedback('T%261')],
  [item('TerugmeldingMelder'), {}, { kind: 'free' }],
  [item('Other', { ...fyler, threadId: 'T' }), { fylerId: 'F' }, { kind: 'dossier', dossierId: 'T' }],
  [item('Other', fyler), {}, { kind: 'free' }],
  [item('Other', { threadId: 'T' }), {}, { kind: 'free' }],
  [undefined, { qelmId: 'Q', fylerId: 'F' }, feedback('Q')],
  [undefined, { fylerId: 'F' }, { kind: 'dossier', dossierId: 'F' }],
])('%j with %j shows %j', (notification, params, view) => {
  expect(chooseView(notification, params)).toMatchObject(view);
});
