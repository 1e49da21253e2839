import { document } from './layout.ts';
import { titleOf } from './webPage.ts';

/** A service-request form. It reports its progress with window messages to its parent. */
export const requestForm = (name: string) =>
  document(
    titleOf(name),
    `<form id="form">
  <fieldset>
    <legend>Voor wie doet u deze aanvraag?</legend>
    <label><input type="radio" name="applicant" value="self" checked>Voor mezelf</label>
    <label><input type="radio" name="applicant" value="family">Voor een gezinslid</label>
  </fieldset>
  <fieldset>
    <legend id="explanation">Toelichting</legend>
    <textarea name="explanation" aria-labelledby="explanation" rows="4" required style="width: 100%; padding: 0.5rem; font: inherit"></textarea>
  </fieldset>
  <button class="main">Aanvraag versturen</button>
</form>
<p id="result" role="status"></p>
<button id="finish" class="main" style="display: none">Sluiten</button>
<script>
  const report = (action) => parent.postMessage({ action }, '*');
  window.postWindowResized = () => report('WINDOW_RESIZED');
  report('FORM_INITIALIZED');
  form.onsubmit = async (event) => {
    event.preventDefault();
    const body = JSON.stringify(Object.fromEntries(new FormData(form)));
    const headers = { 'content-type': 'application/json' };
    const isSent = await fetch(location.pathname, { method: 'POST', headers, body }).then(({ ok }) => ok, () => false);
    result.textContent = isSent ? 'We hebben uw aanvraag ontvangen.' : 'Versturen is niet gelukt. Probeer opnieuw.';
    if (isSent) [form.style.display, finish.style.display] = ['none', 'block'];
  };
  finish.onclick = () => report('FORM_FINISHED');
</script>`,
  );
