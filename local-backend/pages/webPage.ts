import { read } from '../tokens.ts';
import { citizens, fullName } from '../world/citizens.ts';
import { document, escapeHtml } from './layout.ts';

function greeting(token: string | null) {
  if (!token) return 'U bent niet aangemeld op deze pagina.';
  try {
    return `U bent aangemeld als ${fullName(citizens[read('web', token).sub])}.`;
  } catch {
    return 'Uw aanmelding op deze pagina is verlopen.';
  }
}

/** Any page of the web application: named after its path, it says who looks at it. */
export function webPage(path: string, query: URLSearchParams) {
  const words = (path.split('/').filter(Boolean).at(-1) ?? 'welkom').replaceAll('-', ' ');
  return document(
    words.charAt(0).toUpperCase() + words.slice(1),
    `<p>${escapeHtml(greeting(query.get('token')))}</p>
<p>Dit is de pagina <strong>/${escapeHtml(path)}</strong> van de webtoepassing.</p>`,
  );
}
