import { CACHE_DIR, mediaTypeOf, readFile, toFileUrl } from '../files';
import { uniqueName, withoutSeparators } from '../files/paths';
import { ask, disk, requestPermission, samples } from '../simulated';
import { planPicture } from './planPicture';
import type { Pickers, PictureOptions } from './types';

export type { PickedPicture } from './types';

/** Opens the browser's own file chooser. */
const browse = (mediaTypes: string[], multiple = false) =>
  new Promise<File[]>((resolve) => {
    const input = document.createElement('input');
    Object.assign(input, { type: 'file', accept: mediaTypes.join(), multiple, hidden: true });
    input.onchange = input.oncancel = () => {
      input.remove();
      resolve(Array.from(input.files ?? []));
    };
    // A detached input can be garbage collected while its chooser is open, and then never reports the choice.
    document.body.append(input);
    input.click();
  });

async function load({ uri, name = '', mimeType }: { uri: string; name?: string; mimeType?: string }) {
  const type = mimeType ?? /^data:([^;,]+)/.exec(uri)?.[1] ?? mediaTypeOf(uri);
  return new File([await readFile(uri)], name, { type });
}

async function saveToCache(content: Blob, name: string) {
  const id = uniqueName();
  const path = `${CACHE_DIR}/${id}/${withoutSeparators(name)}`;
  await disk.put({ path, content, lastModified: Date.now() }, false);
  return { id, uri: toFileUrl(path) };
}

const otherChoices = <Nothing>(nothing: Nothing) => [
  { label: 'Kies op deze computer', answer: 'browse' as const },
  { label: 'Annuleren', answer: nothing, style: 'cancel' as const },
];

export const pickFile: Pickers['pickFile'] = async (mediaTypes = []) => {
  const answer = await ask<'file', 'browse'>('file', {
    title: 'Kies een bestand',
    choices: [{ label: 'Voorbeelddocument', answer: samples.file }, ...otherChoices(null)],
    dismissal: { answer: null },
  });
  const [file] = answer === 'browse' ? await browse(mediaTypes) : [answer && (await load(answer))];
  if (!file) return null;
  const { uri } = await saveToCache(file, file.name);
  return { uri, name: file.name, size: file.size, mimeType: file.type || undefined };
};

async function askForPictures(title: string, multiple = false) {
  const answer = await ask<'pictures', 'browse'>('pictures', {
    title,
    choices: [{ label: 'Voorbeeldfoto', answer: [samples.picture] }, ...otherChoices([])],
    dismissal: { answer: [] },
  });
  return answer === 'browse' ? browse(['image/*'], multiple) : Promise.all(answer.map(load));
}

async function decode(file: Blob) {
  const image = new Image();
  image.src = URL.createObjectURL(file);
  await image.decode().finally(() => URL.revokeObjectURL(image.src));
  return image;
}

/** With an aspect ratio, the largest centred part of that shape is kept. */
async function toPicture(file: File, options?: PictureOptions, aspectRatio?: number) {
  const image = await decode(file);
  const ratio = aspectRatio ?? image.width / image.height;
  const width = Math.min(image.width, Math.round(image.height * ratio));
  const height = Math.min(image.height, Math.round(image.width / ratio));
  const source = { name: file.name, type: aspectRatio ? undefined : file.type, width, height };
  const { isUnchanged, quality, picture } = planPicture(source, options);

  let content: Blob = file;
  if (!isUnchanged) {
    const canvas = new OffscreenCanvas(picture.width, picture.height);
    const context = canvas.getContext('2d')!;
    // JPEG has no transparency.
    context.fillStyle = 'white';
    context.fillRect(0, 0, canvas.width, canvas.height);
    context.scale(canvas.width / width, canvas.height / height);
    context.drawImage(image, (width - image.width) / 2, (height - image.height) / 2);
    content = await canvas.convertToBlob({ type: picture.type, quality });
  }
  return { ...picture, ...(await saveToCache(content, picture.fileName)), fileSize: content.size };
}

export const importPicture: Pickers['importPicture'] = async (file, options) =>
  toPicture(await load(file), options);

/** Like some Android pickers, it doesn't enforce the limit. */
export const pickPictures: Pickers['pickPictures'] = async ({ limit = 1, ...options } = {}) => {
  const files = await askForPictures('Kies een foto', limit > 1);
  return Promise.all(files.map((file) => toPicture(file, options)));
};

export const requestCameraPermission: Pickers['requestCameraPermission'] = async () =>
  (await requestPermission('camera')) === 'granted';

export const takePicture: Pickers['takePicture'] = async ({ crop, ...options } = {}) => {
  if (!(await requestCameraPermission())) throw new Error('No camera permission');
  const [file] = await askForPictures('Neem een foto');
  return file ? toPicture(file, options, crop?.aspectRatio) : null;
};
