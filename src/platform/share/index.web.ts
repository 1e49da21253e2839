import { readFile } from '../files';
import { add, ask, failIfAsked, shared } from '../simulated';
import type { OutgoingFile, Share } from './types';

export type { OutgoingFile } from './types';

async function load(file: OutgoingFile) {
  const content = 'content' in file ? file.content : await readFile(file.location);
  const bytes = typeof content === 'string' ? new TextEncoder().encode(content) : new Uint8Array(content);
  return { name: file.name, type: file.type, bytes };
}

export const shareText: Share['shareText'] = async ({ message, url }) => {
  failIfAsked('share', message);
  add(shared, { message, url, files: [] });
  const text = [message, url].filter(Boolean).join('\n');
  const answer = await ask('shareText', {
    title: 'Delen',
    message: text,
    choices: [
      { label: 'Kopiëren', answer: 'copied' },
      { label: 'Annuleren', answer: 'cancelled', style: 'cancel' },
    ],
    dismissal: { answer: 'cancelled' },
  });
  if (answer === 'copied') await navigator.clipboard.writeText(text);
};

/** The browser downloads the files. */
export const shareFiles: Share['shareFiles'] = async (outgoing) => {
  if (outgoing.length === 0) return;
  failIfAsked('share', outgoing.map(({ name }) => name).join());
  const files = await Promise.all(outgoing.map(load));
  add(shared, { files });
  for (const { name, type, bytes } of files) {
    const href = URL.createObjectURL(new Blob([bytes], { type }));
    Object.assign(document.createElement('a'), { href, download: name }).click();
    URL.revokeObjectURL(href);
  }
};

export const saveToDownloads: Share['saveToDownloads'] = (file) => shareFiles([file]);
