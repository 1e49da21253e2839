import config from '@/config';

import type { InboxNotification } from './records';

const hasCategory =
  (...codes: string[]) =>
  ({ category }: InboxNotification) =>
    codes.includes(category?.code ?? '');

export const needsAction = hasCategory('DossierGerelateerdBerichtActieNodig', 'VervaldagBericht');
const isExpiryMessage = hasCategory('VervaldagBericht');
const isFeedback = hasCategory('TerugmeldingMelder', 'TerugmeldingBehandelaar', 'TerugmeldingBronhouder');
const isNewsOrWelcome = hasCategory('InformatiefBerichtAlgemeenNieuwsbericht', 'MijnCivaltoWelkomstbericht');

export const opensWelcomePage = (notification: InboxNotification) =>
  !notification.eboxId && isNewsOrWelcome(notification);

export type DetailView =
  | { kind: 'expiry' | 'free'; item: InboxNotification }
  | { kind: 'page'; url: string }
  | { kind: 'dossier'; dossierId: string };

/** What the detail screen shows for a notification, or for the dossier or feedback thread that a link names. */
export function chooseView(
  item: InboxNotification | undefined,
  { fylerId, qelmId }: { fylerId?: string; qelmId?: string },
): DetailView | undefined {
  if (item && isExpiryMessage(item)) return { kind: 'expiry', item };
  if (item?.webviewDetailUrl) return { kind: 'page', url: item.webviewDetailUrl };

  const threadId = (qelmId || (item && isFeedback(item))) && (item?.threadId || qelmId);
  if (threadId) {
    const url = `${config.WEB_URL}/api/v2/route/melding?type=qelm&id=${encodeURIComponent(threadId)}`;
    return { kind: 'page', url };
  }
  const dossierId = (fylerId || item?.supplier?.name === 'FYLER') && (item?.threadId || fylerId);
  if (dossierId) return { kind: 'dossier', dossierId };
  return item && { kind: 'free', item };
}

/** Reads pairs into fields: `{ title: 'Titel' }` gives the value of the pair "Titel" as `title`, or an empty text. */
export function extractValueFromPairs<Field extends string>(
  pairs: InboxNotification['keyValuePairs'] = [],
  keys: Record<Field, string>,
) {
  const entries = Object.entries<string>(keys).map(([field, name]) => [
    field,
    pairs.find(({ key }) => key === name)?.value ?? '',
  ]);
  return Object.fromEntries(entries) as Record<Field, string>;
}
