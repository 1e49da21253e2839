import { document, escapeHtml } from './layout.ts';

/** Stands in for the library network's own sign-in. */
export const librarySignIn = (token: string) =>
  document(
    'Mijn Bibliotheek koppelen',
    `<p>Dit is een oefenpagina. Uw profiel bij de bibliotheek wordt met de app gekoppeld.</p>
<form action="/web/library/sign-in/return">
<input type="hidden" name="oauth_token" value="${escapeHtml(token)}">
<button class="main">Koppelen</button>
</form>`,
  );
