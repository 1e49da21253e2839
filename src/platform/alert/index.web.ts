import { add, alerts, ask } from '../simulated';
import type { Alerts } from './types';

export type { AlertButton, AlertOptions } from './types';

export const showAlert: Alerts['showAlert'] = (title, message, buttons = [{ text: 'OK' }], options = {}) => {
  add(alerts, { title, message, buttons: buttons.map(({ text }) => text) });
  const cancel = buttons.find(({ style }) => style === 'cancel');
  void ask('alert', {
    title,
    message,
    choices: buttons.map(({ text, style }) => ({ label: text, answer: text, style })),
    dismissal: options.cancelable ? { answer: null } : cancel && { answer: cancel.text },
  }).then((answer) => {
    if (answer === null) return options.onDismiss?.();
    const pressed = buttons.find(({ text }) => text === answer);
    if (!pressed) throw new Error(`The alert "${title}" has no button "${answer}"`);
    pressed.onPress?.();
  });
};
