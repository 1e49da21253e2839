import { execSync } from 'node:child_process';
import { copyFileSync, mkdirSync, writeFileSync } from 'node:fs';
import { join, resolve } from 'node:path';

const output = resolve('dist-bench');

function build(name: string, flags: string, project = '.') {
  const folder = join(output, name);
  execSync(`expo export ${flags} --output-dir "${folder}"`, {
    cwd: project,
    stdio: 'pipe',
    encoding: 'utf8',
  });
  return folder;
}

/** The source maps name the modules that ran. */
export const buildApp = () => build('web', '--platform web --source-maps external');

/** With source maps, as for a release: without them the debug information stays in the bytecode. */
export const buildAndroid = () => build('android', '--platform android --source-maps');

/** A project of its own with Expo's default bundler settings, so that tuning the app doesn't move the baseline. */
export function buildEmptyApp() {
  const project = join(output, 'empty');
  mkdirSync(project, { recursive: true });
  copyFileSync(join(import.meta.dirname, 'emptyApp.tsx'), join(project, 'index.tsx'));
  writeFileSync(join(project, 'package.json'), JSON.stringify({ name: 'empty-app', main: 'index.tsx' }));
  writeFileSync(
    join(project, 'metro.config.js'),
    `module.exports = require('expo/metro-config').getDefaultConfig(__dirname);
     module.exports.watchFolders = [${JSON.stringify(resolve('node_modules'))}];`,
  );
  return build('empty/web', '--platform web', project);
}
