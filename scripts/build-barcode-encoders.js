// bwip-js holds over a hundred symbologies and Metro drops no unused code, so esbuild cuts it down to the exports of
// encoders.d.ts. The configs of Metro and jest require this file: the result is always there and never stale.
const { existsSync, readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const { buildSync } = require('esbuild');

const folder = join(dirname(require.resolve('../package.json')), 'src/kit/barcode');
const target = join(folder, 'encoders.js');

const [{ text }] = buildSync({
  stdin: { contents: readFileSync(join(folder, 'encoders.d.ts'), 'utf8'), resolveDir: folder },
  bundle: true,
  format: 'esm',
  minify: true,
  banner: { js: '/* eslint-disable */ // Generated from bwip-js (MIT licence).' },
  write: false,
}).outputFiles;

// Rewriting the same text would wake the file watchers.
if (!existsSync(target) || readFileSync(target, 'utf8') !== text) writeFileSync(target, text);
