import assert from 'node:assert/strict';
import { readFile } from 'node:fs/promises';
import { test } from 'node:test';

import { build } from 'esbuild';
import type { Page } from 'playwright-core';

import { expectAccessible, startApp } from './harness.ts';

declare const platform: typeof import('@/platform/alert') &
  typeof import('@/platform/biometrics') &
  typeof import('@/platform/files') &
  typeof import('@/platform/notifications') &
  typeof import('@/platform/pickers') &
  typeof import('@/platform/settings') &
  typeof import('@/platform/share');

const capabilities = ['alert', 'biometrics', 'files', 'notifications', 'pickers', 'settings', 'share'];
const bundle = await build({
  stdin: {
    contents: capabilities.map((name) => `export * from './${name}';`).join(''),
    resolveDir: `${import.meta.dirname}/../src/platform`,
  },
  resolveExtensions: ['.web.ts', '.ts', '.js'],
  bundle: true,
  globalName: 'platform',
  write: false,
});

/** Makes the browser side of the capabilities callable in the page, as `platform`. */
async function withPlatform(page: Page) {
  await page.addScriptTag({ content: bundle.outputFiles[0]!.text });
  return page;
}

const press = (page: Page, name: string) =>
  page.getByRole('alertdialog').getByRole('button', { name, exact: true }).click();

test('a person answers prompts one after another, with mouse or keyboard', async () => {
  const page = await withPlatform(await startApp());
  const results = page.evaluate(() =>
    Promise.all([
      new Promise((resolve) =>
        platform.showAlert('Adres verwijderen', 'Weet u het zeker?', [
          { text: 'Annuleren', style: 'cancel', onPress: () => resolve('kept') },
          { text: 'Verwijderen', style: 'destructive', onPress: () => resolve('deleted') },
        ]),
      ),
      platform.authenticate('Ontgrendel uw wallet.'),
    ]),
  );
  await page.getByRole('alertdialog', { name: 'Adres verwijderen' }).waitFor();
  await expectAccessible(page);
  await page.keyboard.press('Escape');
  await press(page, 'Ontgrendelen');
  assert.deepEqual(await results, ['kept', true]);
});

test('a permission is asked once, and a refusal can be undone in the settings', async () => {
  const page = await withPlatform(await startApp({ answers: { cameraPermission: 'denied' } }));
  await assert.rejects(
    page.evaluate(() => platform.takePicture()),
    /No camera permission/,
  );

  const request = () => page.evaluate(() => platform.requestNotificationPermission());
  await Promise.all([request(), press(page, 'Sta niet toe')]);
  assert.deepEqual(await request(), { status: 'denied', granted: false, canAskAgain: false });
  await Promise.all([page.evaluate(() => platform.openAppSettings()), press(page, 'Sta meldingen toe')]);
  assert.equal((await request()).granted, true);
});

test('a file of 20 MB with an odd name survives a reload and a failed replacement', async () => {
  const page = await withPlatform(await startApp({ answers: { failures: { copy: true, delete: 'é' } } }));
  const path = '/phone/documents/a/b/100% é+%20.pdf';
  await page.evaluate((path) => platform.writeFile(path, new Uint8Array(20e6).fill(7)), path);
  await page.reload();
  await withPlatform(page);

  const attempts = await page.evaluate(async (path) => {
    const results = await Promise.allSettled([
      platform.writeFile(path, 'no overwrite'),
      platform.copyFile(window.phone.samples.file.uri, path, { overwrite: true }),
      platform.deleteFile(path),
    ]);
    return results.map(({ status }) => status);
  }, path);
  assert.deepEqual(attempts, ['rejected', 'rejected', 'rejected']);

  const found = await page.evaluate(async (path) => {
    const [folder] = await platform.listFolder('/phone/documents/a');
    const [file] = await platform.listFolder(folder!.path);
    const bytes = await platform.readFile(platform.toFileUrl(path));
    return [folder!.type, file!.filename, file!.size, bytes.at(-1)];
  }, path);
  assert.deepEqual(found, ['directory', '100% é+%20.pdf', 20e6, 7]);
});

test('a photo is cropped, scaled and converted to a JPEG that can be uploaded', async () => {
  const page = await withPlatform(await startApp({ answers: { cameraPermission: 'granted' } }));
  const photo = page.evaluate(async () => {
    const crop = { aspectRatio: 2, cancelLabel: '', doneLabel: '' };
    const picture = await platform.takePicture({ crop, maxWidth: 800, quality: 0.3 });
    const upload = (await platform.fileForUpload(picture!.uri)) as File;
    const { width, height } = await createImageBitmap(upload);
    return [upload.name, upload.type, width, height, ...(await platform.readFile(picture!.uri)).slice(0, 2)];
  });
  await press(page, 'Voorbeeldfoto');
  assert.deepEqual(await photo, ['straat.jpg', 'image/jpeg', 800, 400, 0xff, 0xd8]);
});

test('a file from the computer is picked, and shared with its bytes', async () => {
  const page = await withPlatform(await startApp());
  const buffer = Buffer.from([0, 255, 128, 37]);
  page.on('filechooser', (chooser) =>
    chooser.setFiles({ name: '1+1%.pdf', mimeType: 'application/pdf', buffer }),
  );
  const download = page.waitForEvent('download');
  const shared = page.evaluate(async () => {
    const { uri, name } = (await platform.pickFile())!;
    await platform.shareFiles([{ location: uri, name, type: 'application/pdf' }]);
    return window.phone.shared.flatMap(({ files }) => files);
  });
  await press(page, 'Kies op deze computer');
  assert.deepEqual(await shared, [
    { name: '1+1%.pdf', type: 'application/pdf', bytes: new Uint8Array(buffer) },
  ]);
  assert.deepEqual(await readFile(await (await download).path()), buffer);
});
