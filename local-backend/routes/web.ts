/*
 * Answers the web addresses that the app opens: pages, forms, downloads and embedded services.
 * Most routes hand the call to a page builder, and the downloads share `personalDocument`. A form
 * takes two steps: the embed route turns a link into the address of a form page, and that page's
 * own routes show it and accept its submission. `/web/{path...}` catches the remaining pages; the
 * finder's sorting, not the order here, puts it after the literal paths.
 */
import type { DeepLinkInfo } from '@/store/endpoints/deepLink';

import { embeddedService } from '../pages/embeddedService.ts';
import { requestForm } from '../pages/requestForm.ts';
import { dataPage, questionsPage, vaccinationsPage, visitorOf, webPage } from '../pages/webPage.ts';
import { type Call, redirect, Refusal, routes } from '../routing.ts';
import { pdfReply } from '../samples/pdf.ts';
import { readBearer } from '../tokens.ts';

/**
 * The content for each known code. `NonNullable` rules out an entry without data, as an unknown
 * code is refused instead.
 */
const openCodes: Record<string, NonNullable<DeepLinkInfo['data']>> = {
  parkeerkaart: { module: 'aanvragen', product: 'P1001', nisCode: '49001' },
  gezinssamenstelling: { module: 'attesten', product: 'P1002', nisCode: '49001' },
};

async function personalDocument(call: Call, title: string) {
  const reply = await pdfReply(title, { paragraphs: [`Afgeleverd aan ${visitorOf(call)}.`] });
  // Encoding keeps quotes and non-ASCII characters out of the header: "Attest Anna" becomes
  // "Attest%20Anna.pdf". Each call makes its own `Reply`, so changing its headers affects no other
  // response.
  reply.headers['content-disposition'] = `attachment; filename="${encodeURIComponent(title)}.pdf"`;
  return reply;
}

/** The web application, whose pages the app opens inside itself. */
export const webApplication = routes({
  'GET /web/deeplink-info/{code}': ({ params }): DeepLinkInfo => {
    const data = openCodes[params.code];
    if (!data) throw new Refusal(404, 'Unknown code');
    return { data };
  },

  'POST /web/api/forms/embed': (call) => {
    readBearer('web', call);
    // A missing link or `href` ends up as an empty string, which `URL.canParse` rejects, so both
    // get the 400 below.
    const { href = '' } = (call.body.link ?? {}) as { href?: string };
    if (!URL.canParse(href)) throw new Refusal(400, 'Which form?');
    // The last segment of the path names the form. `||` rather than `??`, because a path that ends
    // in a slash gives an empty string: "/x/parkeerkaart" gives "parkeerkaart", "/x/" gives
    // "formulier".
    const form = new URL(href).pathname.split('/').at(-1) || 'formulier';
    return { redirectUri: `${call.origin}/web/formulieren/${form}` };
  },

  // These links redirect to a page: "/web/api/aanvragen" to "/web/aanvragen".
  'GET /web/api/{path...}': ({ params, query }) => redirect(`/web/${params.path}?${query}`),

  'GET /web/formulieren/{name}': ({ params }) => requestForm(params.name),
  'POST /web/formulieren/{name}': ({ body }) => {
    // With an explanation the handler returns nothing, which is sent as an empty response.
    if (!body.explanation) throw new Refusal(400, 'The explanation is missing');
  },

  'GET /web/certificate/download': (call) => personalDocument(call, `Attest ${call.query.get('name') ?? ''}`),
  'GET /web/vaccination/certificates': (call) =>
    personalDocument(call, `Vaccinatiebewijs ${call.query.get('name') ?? ''}`),
  'GET /web/uittreksel': (call) => personalDocument(call, 'Uittreksel'),

  'GET /web/diensten/{path...}': (call) => embeddedService(call, call.params.path),
  'GET /web/galdrum': (call) => embeddedService(call, 'galdrum'),
  'GET /web/app/themas/u-en-uw-gezin/dienstencheques': (call) => embeddedService(call, 'dienstencheques'),
  'GET /web/app/themas/u-en-uw-gezin/dienstencheques/{step}': (call) =>
    embeddedService(call, `dienstencheques-${call.params.step}`),

  'GET /web/limited-access': (call) => webPage(call, 'Geen toegang', '<p>U mag deze gegevens niet zien.</p>'),
  'GET /web/app/vaccinatie-certificaten': vaccinationsPage,
  'GET /web/app/veelgestelde-vragen': questionsPage,
  'GET /web': (call) => dataPage(call, ''),
  'GET /web/{path...}': (call) => dataPage(call, call.params.path),
});
