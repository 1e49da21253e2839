// Builds the app and runs it on a phone or emulator. Unless the settings name a backend, it starts the local one.
import { spawn } from 'node:child_process';
import { existsSync } from 'node:fs';
import { join } from 'node:path';

const [system, ...options] = process.argv.slice(2);
if (existsSync('.env')) process.loadEnvFile();

const children = [];
function start(command, args) {
  const child = spawn(command, args, { stdio: 'inherit', shell: process.platform === 'win32' });
  children.push(child);
  return child;
}
const finished = (child) => new Promise((resolve) => child.on('exit', (code) => resolve(code ?? 1)));
process.on('exit', () => children.forEach((child) => child.kill()));

/** On an Android phone "localhost" is the phone itself, until the port is forwarded to this machine. */
function forwardPort(port) {
  const sdk = process.env.ANDROID_HOME;
  const adb = sdk ? join(sdk, 'platform-tools', 'adb') : 'adb';
  start(adb, ['wait-for-device', 'reverse', `tcp:${port}`, `tcp:${port}`]).on('error', () =>
    console.error('Could not run adb, so the app will not reach its backend. Set ANDROID_HOME.'),
  );
}

if (!process.env.EXPO_PUBLIC_ORIGIN && !process.env.EXPO_PUBLIC_BFA_URL) {
  const port = process.env.PORT ?? '3000';
  process.env.EXPO_PUBLIC_ORIGIN = `http://${process.env.HOST ?? 'localhost'}:${port}`;
  const backend = start('node', ['--disable-warning=MODULE_TYPELESS_PACKAGE_JSON', 'local-backend/main.ts']);
  void finished(backend).then(process.exit);
  if (system === 'android') forwardPort(port);
}

// `expo run` keeps an existing native project as it is, also when the settings have changed.
const prebuildCode = await finished(start('expo', ['prebuild', '--platform', system]));
process.exit(prebuildCode || (await finished(start('expo', [`run:${system}`, ...options]))));
