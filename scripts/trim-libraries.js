// Metro drops no unused code, so esbuild cuts a few large libraries down to the exports that their users mention.
// metro.config.js puts the results in place of the libraries, except while developing: they would go stale there.
const { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

const { buildSync } = require('esbuild');

const root = dirname(require.resolve('../package.json'));

/** Each library, with the folder of all the code that imports it. */
const users = {
  valibot: 'src',
  'libphonenumber-js/min': 'src',
  '@noble/hashes/legacy.js': 'src',
  ramda: 'node_modules/@native-html/render/src',
};

const read = (folder) =>
  readdirSync(join(root, folder), { recursive: true })
    .filter((file) => /\.tsx?$/.test(file))
    .map((file) => readFileSync(join(root, folder, file), 'utf8'));

function bundle(contents) {
  const stdin = { contents, resolveDir: root };
  return buildSync({ stdin, bundle: true, format: 'esm', outfile: 'out.js', metafile: true, write: false });
}

function trim(library, sources) {
  // Any word in an importing file counts: that keeps a little too much, but never too little.
  const importers = sources.filter((source) => source.includes(`'${library}'`));
  const words = new Set(importers.join('\n').match(/[\w$]+/g));
  const [{ exports: all }] = Object.values(bundle(`export * from '${library}'`).metafile.outputs);
  return bundle(`export { ${all.filter((name) => words.has(name))} } from '${library}'`).outputFiles[0].text;
}

/** Writes the trimmed libraries and returns their files, by library. */
module.exports = function trimLibraries() {
  const folder = join(root, 'dist-libraries');
  const sources = new Map([...new Set(Object.values(users))].map((user) => [user, read(user)]));
  const files = new Map();
  for (const [library, user] of Object.entries(users)) {
    const file = join(folder, library, 'index.js');
    const text = trim(library, sources.get(user));
    mkdirSync(dirname(file), { recursive: true });
    // Rewriting the same text would wake the file watchers.
    if (!existsSync(file) || readFileSync(file, 'utf8') !== text) writeFileSync(file, text);
    files.set(library, file);
  }
  return files;
};
