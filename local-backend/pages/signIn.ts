import { settings } from '../settings.ts';
import { citizens, fullName } from '../world/citizens.ts';
import { document, escapeHtml } from './layout.ts';

const titles: Record<string, string> = {
  itsme: 'Aanmelden met itsme®',
  csamtotp: 'Aanmelden met een beveiligingscode via mobiele app',
  csamsms: 'Aanmelden met een beveiligingscode via SMS',
};

const choice = ([name, citizen]: [string, (typeof citizens)[keyof typeof citizens]]) => `
<label>
  <input type="radio" name="citizen" value="${name}"${name === settings.citizen ? ' checked' : ''}>
  <span>${escapeHtml(fullName(citizen))} <small>${citizen.person.age} jaar</small></span>
</label>`;

/** Stands in for the external sign-in service. */
export const signInPage = (method: string, state: string) =>
  document(
    titles[method] ?? 'Aanmelden',
    `<p>Dit is een oefenpagina. Kies een voorbeeldburger; een wachtwoord is niet nodig.</p>
<form action="/web/sign-in/return">
<input type="hidden" name="state" value="${escapeHtml(state)}">
<fieldset><legend>Wie bent u?</legend>${Object.entries(citizens).map(choice).join('')}</fieldset>
<button class="main" name="result" value="signed-in">Aanmelden</button>
<button name="result" value="cancelled">Annuleren</button>
<button name="result" value="wrong-state">Verkeerde status</button>
</form>`,
  );
