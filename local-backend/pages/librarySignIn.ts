import { document, escapeHtml } from './layout.ts';

/** Stands in for the library network's own sign-in. */
export const librarySignIn = (query: URLSearchParams) =>
  document(
    'Mijn Bibliotheek koppelen',
    `<p>Dit is een oefenpagina. Uw profiel bij de bibliotheek wordt met de app gekoppeld.</p>
<form action="/web/library/sign-in/return">
${['redirectUrl', 'oauth_token']
  .map((name) => `<input type="hidden" name="${name}" value="${escapeHtml(query.get(name) ?? '')}">`)
  .join('\n')}
<button class="main">Koppelen</button>
</form>`,
  );
