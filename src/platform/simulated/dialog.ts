type Choice<Answer> = {
  label: string;
  answer: Answer;
  style?: 'default' | 'cancel' | 'destructive';
};

export type Question<Answer> = {
  title: string;
  message?: string;
  choices: Choice<Answer>[];
  /** The result of Escape or a click outside the dialog. Without it the dialog can't be dismissed. */
  dismissal?: { answer: Answer };
};

const css = `
.phone-dialog { width: min(300px, 100vw - 48px); padding: 0; border: 0; border-radius: 18px; background: #fff;
  color: #1c1c1e; font-family: system-ui, sans-serif; line-height: 1.35; text-align: center;
  box-shadow: 0 12px 48px #0005; overflow-wrap: anywhere }
.phone-dialog::backdrop { background: #0006 }
.phone-dialog div { padding: 22px 20px 18px }
.phone-dialog h2 { margin: 0; font-size: 17px; font-weight: 600 }
.phone-dialog p { margin: 8px 0 0; font-size: 14px; white-space: pre-wrap }
.phone-dialog button { display: block; width: 100%; min-height: 48px; padding: 10px 16px; border: 0;
  border-top: 1px solid #d8d8dc; background: none; color: #0050b3; font: inherit; font-size: 16px; cursor: pointer }
.phone-dialog button:last-child { border-radius: 0 0 18px 18px }
.phone-dialog button:hover { background: #f2f2f7 }
.phone-dialog button:focus-visible { outline: 2px solid #0050b3; outline-offset: -4px }
.phone-dialog .cancel { font-weight: 600 }
.phone-dialog .destructive { color: #c4161c }`;

const element = <Tag extends keyof HTMLElementTagNameMap>(
  tag: Tag,
  props: Partial<HTMLElementTagNameMap[Tag]> = {},
) => Object.assign(document.createElement(tag), props);

function show<Answer>({ title, message, choices, dismissal }: Question<Answer>) {
  return new Promise<Answer>((resolve) => {
    const dialog = element('dialog', { className: 'phone-dialog', role: 'alertdialog', ariaLabel: title });
    const style = element('style', { textContent: css });
    const listeners = new AbortController();
    const finish = ({ answer }: { answer: Answer }) => {
      listeners.abort();
      dialog.close();
      dialog.remove();
      style.remove();
      resolve(answer);
    };

    const texts = element('div');
    texts.append(element('h2', { textContent: title }));
    if (message) {
      texts.append(element('p', { id: 'phone-dialog-message', textContent: message }));
      dialog.setAttribute('aria-describedby', 'phone-dialog-message');
    }
    const buttons = choices.map((choice) =>
      element('button', {
        textContent: choice.label,
        className: choice.style ?? 'default',
        autofocus: choice.style === 'cancel',
        onclick: () => finish(choice),
      }),
    );
    dialog.append(texts, ...buttons);

    dialog.onclick = ({ target }) => target === dialog && dismissal && finish(dismissal);
    // The app's modals close when Escape is released, so this dialog must stay open until then and keep that event.
    const onKey = (event: KeyboardEvent) => {
      if (event.key !== 'Escape') return;
      event.preventDefault();
      event.stopPropagation();
      if (event.type === 'keyup' && dismissal) finish(dismissal);
    };
    const options = { capture: true, signal: listeners.signal };
    window.addEventListener('keydown', onKey, options);
    window.addEventListener('keyup', onKey, options);
    // The browser can close it too, for instance with a back gesture.
    dialog.addEventListener('close', () => (dismissal ? finish(dismissal) : dialog.showModal()), options);

    document.body.append(style, dialog);
    dialog.showModal();
  });
}

let queue: Promise<unknown> = Promise.resolve();

/** Shows a system dialog of the simulated phone. Dialogs are queued. */
export function showDialog<Answer>(question: Question<Answer>) {
  const answer = queue.then(() => show(question));
  queue = answer;
  return answer;
}
