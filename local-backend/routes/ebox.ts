/*
 * Simulates the eBox: listing and downloading documents, marking payments, and linking or revoking
 * access through a web page. The sample documents are combined on each request with the citizen's
 * own marks, so reads and payments show up in the next list. App routes identify the citizen
 * through `signedIn`, the two authorisation pages through a token in their URL.
 */
import type { EboxItem, EboxList } from '@/features/inbox/records';

import { now } from '../clock.ts';
import { document, escapeHtml } from '../pages/layout.ts';
import { returnToApp } from '../pages/returnToApp.ts';
import { type Call, json, Refusal, Reply, routes } from '../routing.ts';
import { pdfReply } from '../samples/pdf.ts';
import { addSettings, settings } from '../settings.ts';
import { read } from '../tokens.ts';
import { citizens, fullName, rememberedPerCitizen, signedIn } from '../world/citizens.ts';
import { isEboxLinked, setEboxLinked } from '../world/eboxLinks.ts';
import { resized, sampleDocuments } from '../world/inbox.ts';

declare module '../settings.ts' {
  interface Settings {
    /** The eBox refuses access until the citizen renews the link. Only Anna's is linked at first; Jonas is a minor. */
    eboxNeedsRenewal: boolean;
    /** The list has only its first two documents, and says that it is incomplete. */
    eboxIncomplete: boolean;
  }
}
addSettings({ eboxNeedsRenewal: false, eboxIncomplete: false });

/**
 * Kept per citizen and apart from the samples, by document id.
 */
const marks = rememberedPerCitizen(() => ({ readIds: new Set<string>(), paidAt: new Map<string, string>() }));

function documents(call: Call): EboxItem[] {
  // Without a link there are no documents, so the list is empty and every lookup by `find` ends in
  // a 404.
  if (!isEboxLinked(signedIn(call))) return [];
  const { readIds, paidAt } = marks(call);
  const samples = sampleDocuments().map((item) => {
    // Both payment fields are overwritten every time, so removing a mark also clears the date.
    const status = item.paymentInfo?.paymentStatus;
    if (status)
      Object.assign(status, { markedAsPaid: paidAt.has(item.id), dateMarkedAsPaid: paidAt.get(item.id) });
    return { ...item, read: item.read || readIds.has(item.id) };
  });
  return resized(samples, 'receivedAt', settings.inboxSize);
}

/**
 * Searches the full set, so a document that `eboxIncomplete` leaves out of the list can still be
 * opened.
 */
function find(call: Call, isWanted: (item: EboxItem) => unknown) {
  const item = documents(call).find(isWanted);
  if (!item) throw new Refusal(404, 'Unknown document');
  return item;
}

/**
 * Applies only to a linked eBox; an unlinked one gets an empty list, not a 403. Callers use `??`
 * to go on when this returns undefined.
 */
function renewalError(call: Call) {
  if (!isEboxLinked(signedIn(call)) || !settings.eboxNeedsRenewal) return undefined;
  return json({ fouten: [{ type: 'zandoria_foutmelding_geentoegang_fas' }] }, 403);
}

function list(call: Call): EboxList {
  // An undefined end keeps the whole list. The unread count is taken after the cut, so it covers
  // only the items sent.
  const items = documents(call).slice(0, settings.eboxIncomplete ? 2 : undefined);
  return {
    items,
    unreadCount: items.filter((item) => !item.read).length,
    complete: !settings.eboxIncomplete,
  };
}

const webCitizen = (query: URLSearchParams) => citizens[read('web', query.get('token')).sub];

/**
 * The form passes the redirect address and the token on as hidden fields, because the return page
 * needs both again.
 */
const authorizePage = (query: URLSearchParams) =>
  document(
    'Uw eBox activeren',
    `<p>Dit is een oefenpagina. De eBox van ${escapeHtml(fullName(webCitizen(query)))} wordt met de app gekoppeld.</p>
<form action="/web/app/ebox/authorize/return">
${['redirectUri', 'token']
  .map((name) => `<input type="hidden" name="${name}" value="${escapeHtml(query.get(name) ?? '')}">`)
  .join('\n')}
<button class="main">Koppelen</button>
</form>`,
  );

const logo = `<svg xmlns="http://www.w3.org/2000/svg" width="220" height="48" viewBox="0 0 220 48">
<path d="M4 18 24 4l20 14zM8 21h6v17H8zm13 0h6v17h-6zm13 0h6v17h-6zM4 40h40v4H4z" fill="#16152c"/>
<text x="54" y="32" font-family="sans-serif" font-size="19" font-weight="700" fill="#16152c">Belastingdienst</text></svg>`;

export const ebox = routes({
  'GET /ebox': (call) => renewalError(call) ?? list(call),
  'GET /ebox/{id}': (call) => renewalError(call) ?? find(call, ({ id }) => id === call.params.id),
  'GET /ebox/logo': () => new Reply(logo, { 'content-type': 'image/svg+xml' }),

  'GET /ebox/download': (call) => {
    // `link` holds an attachment's id, not a document's, so the document is found through its
    // attachments.
    const isLinked = ({ id }: { id: string }) => id === call.query.get('link');
    const item = find(call, ({ attachments }) => attachments?.some(isLinked));
    const { title, mainContent } = item.attachments!.find(isLinked)!;
    // Only the main attachment marks the document as read; downloading another one leaves it
    // unread.
    if (mainContent) marks(call).readIds.add(item.id);
    return pdfReply(title, { pages: 2, paragraphs: [item.subject ?? ''] });
  },

  'POST /ebox/payment-status': (call) => {
    // Each document has one URL to mark it as paid and one to undo that. The URL sent identifies
    // both the document and the direction.
    const url = call.query.get('url');
    const { id, paymentInfo } = find(call, (item) => {
      const status = item.paymentInfo?.paymentStatus;
      return url === status?.markAsPaidUrl || url === status?.markToPayUrl;
    });
    const markedAsPaid = url === paymentInfo?.paymentStatus?.markAsPaidUrl;
    if (markedAsPaid) marks(call).paidAt.set(id, now().toISOString());
    else marks(call).paidAt.delete(id);
    return { markedAsPaid };
  },

  'POST /ebox/revoke': (call) => {
    setEboxLinked(signedIn(call), false);
    return { eboxActive: false };
  },

  'GET /web/app/ebox/authorize': ({ query }) => authorizePage(query),

  'GET /web/app/ebox/authorize/return': ({ query }) => {
    // The reply is made before the link changes, so an error in making it leaves the link as it
    // was.
    const reply = returnToApp(query.get('redirectUri') ?? '');
    setEboxLinked(webCitizen(query), true);
    // The setting is shared, so one citizen's renewal ends the refusal for everyone.
    settings.eboxNeedsRenewal = false;
    return reply;
  },
});
