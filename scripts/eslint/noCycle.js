const fs = require('node:fs');
const path = require('node:path');

const endings = ['', '/index'].flatMap((index) =>
  ['.ts', '.tsx', '.web.ts', '.web.tsx'].map((extension) => index + extension),
);
const valueImport = /^(?:import|export) (?!type )(?:[\w\s{},*]+ from )?'((?:@\/|\.)[^']*)'/gm;

/** By file. Entries expire, so that an editor's lint server sees changes. */
const cache = new Map();

/** The project files that a file imports at runtime: both of a phone and browser pair. */
function importsOf(file, source) {
  if (cache.get(file)?.expires > Date.now()) return cache.get(file).imports;
  const imports = [...fs.readFileSync(file, 'utf8').matchAll(valueImport)].flatMap(([, specifier]) => {
    const base = specifier.startsWith('@/')
      ? path.join(source, specifier.slice(2))
      : path.resolve(file, '..', specifier);
    return endings
      .map((ending) => base + ending)
      .filter(fs.existsSync)
      .map((target) => ({ specifier, target }));
  });
  cache.set(file, { imports, expires: Date.now() + 30_000 });
  return imports;
}

function findChain(from, to, source, visited) {
  if (from === to) return [to];
  if (visited.has(from)) return undefined;
  visited.add(from);
  for (const { target } of importsOf(from, source)) {
    const chain = findChain(target, to, source, visited);
    if (chain) return [from, ...chain];
  }
  return undefined;
}

/** Refuses import cycles. import/no-cycle would double the time of a lint run, and it misses the `.web` files. */
module.exports = {
  create(context) {
    const source = path.join(context.cwd, 'src');
    const file = context.filename;
    const check = (node) => {
      if (node.importKind === 'type' || node.exportKind === 'type' || !fs.existsSync(file)) return;
      for (const { specifier, target } of importsOf(file, source)) {
        const chain =
          specifier === node.source?.value && target !== file && findChain(target, file, source, new Set());
        if (!chain) continue;
        const names = [file, ...chain].map((link) => path.relative(source, link));
        context.report({ node, message: `Import cycle: ${names.join(' > ')}` });
      }
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};
