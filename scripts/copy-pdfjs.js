// The browser build loads the PDF library and its worker from its own origin, when the first document opens. They are
// finished ES modules, so they go into `public` instead of through the bundler. Metro's config requires this file.
const { cpSync, existsSync, readFileSync, rmSync, writeFileSync } = require('node:fs');
const { basename, dirname, join } = require('node:path');

const { version } = require('pdfjs-dist/package.json');

const library = dirname(require.resolve('pdfjs-dist/package.json'));
const target = join(dirname(require.resolve('../package.json')), 'public/pdfjs');
const stamp = join(target, 'version.txt');
const parts = ['legacy/build/pdf.min.mjs', 'legacy/build/pdf.worker.min.mjs', 'standard_fonts', 'wasm'];

// Copying the same files again would wake the file watchers.
if (!existsSync(stamp) || readFileSync(stamp, 'utf8') !== version) {
  rmSync(target, { recursive: true, force: true });
  for (const part of parts) cpSync(join(library, part), join(target, basename(part)), { recursive: true });
  writeFileSync(stamp, version);
}
