/*
 * Renders the pages of the web application: `webPage` wraps a title and content in the shared
 * layout, adds a greeting and a script that talks to the app, and sets the session cookie. The
 * sample pages below only supply content to it. Who the visitor is comes from a token in the URL
 * or, failing that, from the cookie an earlier page set.
 */
import { type Call, Refusal } from '../routing.ts';
import { read } from '../tokens.ts';
import { citizens, fullName } from '../world/citizens.ts';
import { document, escapeHtml } from './layout.ts';

type Request = Pick<Call, 'query' | 'headers'>;

/**
 * The URL wins over the cookie. `??` falls through only when the parameter is absent, so an empty
 * `token=` hides the cookie and counts as signed out. The pattern wants the start or "; " before
 * the name, so a cookie whose name merely ends in "session" does not match.
 */
const tokenOf = ({ query, headers }: Request) =>
  query.get('token') ?? /(?:^|; )session=([^;]*)/.exec(headers.cookie ?? '')?.[1];

/** The name of the citizen whose token is in the URL or the session cookie; a 401 without a valid one. */
export const visitorOf = (request: Request) => fullName(citizens[read('web', tokenOf(request)).sub]);

export function greeting(request: Request) {
  // A missing or empty token is settled here, so that only a token that fails to read is reported
  // as expired.
  if (!tokenOf(request)) return 'U bent niet aangemeld op deze pagina.';
  try {
    return `U bent aangemeld als ${escapeHtml(visitorOf(request))}.`;
  } catch (error) {
    // Only a refusal means a bad token. Other errors are thrown on, so a fault in the code does
    // not show up as an expired session.
    if (error instanceof Refusal) return 'Uw aanmelding op deze pagina is verlopen.';
    throw error;
  }
}

/** "Uw gezin" for "app/uw-gezin". */
export function titleOf(path: string) {
  // Empty segments are dropped, so a trailing slash changes nothing, and a path without segments
  // becomes "Welkom".
  const words = (path.split('/').filter(Boolean).at(-1) ?? 'welkom').replaceAll('-', ' ');
  return words.charAt(0).toUpperCase() + words.slice(1);
}

/** A page of the web application. A token in its URL starts a session, which its downloads need. */
export function webPage(request: Request, title: string, content: string, parent?: string) {
  // `title` and `parent` are escaped here, but `content` goes in as markup, so callers must escape
  // what they put in it. `tellApp` is declared after the content: scripts in the content may call
  // it from event handlers, not while the page is still being parsed. Outside the app's web view
  // it does nothing.
  const reply = document(
    title,
    `<meta name="title" content="${escapeHtml(title)}">
${parent ? `<meta name="parent" content="${escapeHtml(parent)}">` : ''}
<p data-anchor-title="${escapeHtml(title)}">${greeting(request)}</p>
${content}
<footer class="ks-footer__container"><small>Mijn Civalto is een officiële website van Kestria.</small></footer>
<script>
  const tellApp = (message) => window.ReactNativeWebView?.postMessage(JSON.stringify(message));
  addEventListener('load', () => setTimeout(tellApp, 0, { pageLoaded: true, hasData: true }));
</script>`,
  );
  // Only a token from the URL sets the cookie; a visit that relies on the cookie leaves it as it
  // is.
  const token = request.query.get('token');
  // Not `HttpOnly`, and for every path: the simulated phone has to be able to clear it.
  if (token) reply.headers['set-cookie'] = `session=${encodeURIComponent(token)}; Path=/; SameSite=Lax`;
  return reply;
}

/**
 * The title labels the button and the whole object is written into the page's script as JSON, to
 * be sent to the app on a click.
 */
const sampleForm = {
  title: 'Gegevens verbeteren',
  _links: { embed: { href: 'https://formulieren.example.org/gegevens-verbeteren' } },
};

/** A sample page with the citizen's data and every kind of link. */
export const dataPage = (request: Request, path: string) =>
  webPage(
    request,
    titleOf(path),
    `<p>Hier vindt u de gegevens en documenten die de overheid hierover voor u bijhoudt.</p>
<a class="button main" href="/web/certificate/download?name=${encodeURIComponent(titleOf(path))}">Attest downloaden</a>
<button id="extract">Uittreksel downloaden</button>
<a class="button" href="/web/app/veelgestelde-vragen">Veelgestelde vragen</a>
<button id="correct">${sampleForm.title}</button>
<button id="contact">Contact opnemen</button>
<script>
  extract.onclick = () => {
    const request = new XMLHttpRequest();
    request.open('GET', '/web/uittreksel');
    request.responseType = 'blob';
    request.send();
  };
  correct.onclick = () => tellApp({ type: 'cvt-open-embed', embed: ${JSON.stringify(sampleForm)}, embedState: { page: location.pathname } });
  contact.onclick = () => tellApp({ type: 'contact', servicePoints: { defaults: [{}] } });
</script>`,
  );

/**
 * The last argument becomes the `parent` meta tag, which the other pages here leave out.
 */
export const questionsPage = (request: Request) =>
  webPage(
    request,
    'Veelgestelde vragen',
    `<p><strong>Waar vind ik mijn brieven?</strong><br>In <a href="/web/brievenbus/documenten">uw eBox</a>.</p>
<p><strong>Hoe wijzig ik mijn voorkeuren?</strong><br>Dat kan op <a href="/web/instellingen">de website</a>.</p>
<p><strong>Kan ik de gegevens van mijn kind zien?</strong><br>Alleen met <a href="/web/limited-access">een volmacht</a>.</p>
<p><strong>Nog een vraag?</strong><br>Bel gratis naar <a href="tel:7368">7368</a>.</p>`,
    'Uw gegevens',
  );

export const vaccinationsPage = (request: Request) =>
  webPage(
    request,
    'Uw vaccinaties',
    ['Tetanus', 'Griep']
      .map(
        (name) =>
          `<a class="button" href="/web/vaccination/certificates?name=${name}" data-file-name="Vaccinatiebewijs ${name}">${name}</a>`,
      )
      .join(''),
  );
