import type { Call } from '../routing.ts';
import { document } from './layout.ts';
import { greeting, titleOf } from './webPage.ts';

// The page's side of the embed protocol. Like a third-party page, it shares no code with the app.
const client = `
  const sessionId = Math.random().toString(36).slice(2);
  const waiting = new Map();
  let messageId = 0;

  function post(action, payload, replyTo) {
    const envelope = { messageId: ++messageId, replyTo, sessionId, type: 'civalto-embed-msg', source: 'civalto-embed-client' };
    parent.postMessage({ action, payload, ...envelope }, '*');
    return messageId;
  }
  const send = (action, payload) => new Promise((resolve) => waiting.set(post(action, payload), resolve));
  const request = async (type) => (await send('requestData', { type })).payload.requested;

  addEventListener('message', ({ data }) => {
    if (data?.type !== 'civalto-embed-msg' || data.source !== 'civalto-embed-host-webview') return;
    if (data.sessionId !== sessionId) return;
    if (data.action === 'navigate') post('done', { data: mayLeave() }, data.messageId);
    else waiting.get(data.replyTo)?.(data);
  });
`;

const service = `
  const title = document.title;
  const say = (text) => (result.textContent = text);

  function mayLeave() {
    if (draft.checked) say('U hebt nog een aanvraag openstaan. Rond die eerst af.');
    return !draft.checked;
  }

  async function showReminders() {
    const [reminder] = await request('notifications');
    remind.textContent = reminder ? 'Herinnering annuleren' : 'Herinner mij morgen';
    remind.onclick = async () => {
      if (reminder) await send('cancelNotification', { id: reminder.identifier });
      else await send('scheduleNotification', {
        content: { body: 'Denk aan: ' + title, priority: 'high' },
        action: { type: 'embed', url: location.pathname + '?token={token}' },
        trigger: { date: new Date(Date.now() + 24 * 60 * 60 * 1000).toISOString() },
      });
      say(reminder ? 'Uw herinnering is geannuleerd.' : 'U krijgt morgen een herinnering.');
      showReminders();
    };
  }

  terms.onclick = () => send('navigate', { type: 'embed', url: '/web/diensten/voorwaarden?token={token}' });
  themes.onclick = () => send('navigate', { type: 'cvt', route: 'themas' });
  site.onclick = () => send('navigate', { type: 'external', url: location.origin + '/web/instellingen' });
  leave.onclick = () => send('navigate', { type: 'back' });

  send('connect', { id: location.pathname }).then(async () => {
    provider.textContent = 'Een dienst van ' + (await request('tenant')).name + '.';
    await showReminders();
    await send('changeNavigation', { title });
    await send('changeStatus', { status: 'ready' });
  });
`;

/** A sample embedded service that uses every request of the protocol. */
export const embeddedService = (call: Call, path: string) =>
  document(
    titleOf(path),
    `<style>header { display: none }</style>
<p>${greeting(call)} <span id="provider"></span></p>
<p id="result" role="status"></p>
<label><input id="draft" type="checkbox">Ik ben met een aanvraag bezig</label>
<button id="remind" class="main">Herinner mij morgen</button>
<button id="terms">Voorwaarden lezen</button>
<button id="themes">Alle thema's bekijken</button>
<button id="site">Naar de website</button>
<button id="leave">Sluiten</button>
<script>{${client}${service}}</script>`,
  );
