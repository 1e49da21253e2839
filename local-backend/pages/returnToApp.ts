import { Refusal } from '../routing.ts';
import { document, escapeHtml } from './layout.ts';

const scheme = process.env.EXPO_PUBLIC_SCHEME ?? 'mijncivalto';

export const appLink = (path: string, query: Record<string, string>) =>
  `${scheme}://${path}?${new URLSearchParams(query)}`;

// A phone's browser opens the link itself. In a browser the app runs in another tab: the one that opened this
// page or, when that is gone, any other.
const handOver = `
  const link = document.querySelector('a').getAttribute('href');
  if (window.opener?.phone) window.opener.phone.openLink(link);
  else new BroadcastChannel('mijn-civalto-links').postMessage(link);
  window.close();
`;

/** Returns to the app with a deep link. The page closes itself if the browser allows it. */
export function returnToApp(link: string) {
  if (!link.startsWith(`${scheme}://`)) throw new Refusal(400, 'This link does not lead to the app');
  return document(
    'Terug naar de app',
    `<p>U kunt dit venster sluiten. Gaat de app niet vanzelf verder, open dan de link:</p>
<p><a class="button main" href="${escapeHtml(link)}">Open de app</a></p>
<p><small>${escapeHtml(link)}</small></p>
<script>${handOver}</script>`,
  );
}
