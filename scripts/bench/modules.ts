import { globSync, readFileSync } from 'node:fs';
import { SourceMap, type SourceMapping } from 'node:module';

import { blankPage, type Phone, startIn } from './phone.ts';
import type { Result } from './result.ts';

const maxModules = 900;

/** The PDF, barcode, map, socket, form and phone-number libraries, by their folder in a module's path. */
const heavyLibrary =
  /(?<=\/)(pdfjs-dist|react-native-pdf|bwip[^/]*|react-native-maps|socket\.io[^/]*|engine\.io[^/]*|react-hook-form|libphonenumber-js)(?=\/|$)/;

type Factory = (...args: unknown[]) => void;
type Define = (factory: Factory, id: number, dependencies: unknown) => void;

declare global {
  interface Window {
    evaluatedModules: number[];
  }
}

/** Runs in the page: wraps `__d`, with which Metro defines modules, to note each module that runs. */
function recordModules() {
  window.evaluatedModules = [];
  let define: Define;
  const recordingDefine: Define = (factory, id, dependencies) =>
    define(
      (...args) => {
        window.evaluatedModules.push(id);
        factory(...args);
      },
      id,
      dependencies,
    );
  Object.defineProperty(window, '__d', {
    get: () => recordingDefine,
    set: (value: Define) => (define = value),
  });
}

/** The source file of each module id. A minified module ends its line with its id and its dependencies. */
function modulePaths(build: string) {
  const paths = new Map<number, string>();
  for (const file of globSync(`${build}/_expo/static/js/web/*.js`)) {
    const map = new SourceMap(JSON.parse(readFileSync(`${file}.map`, 'utf8')));
    for (const [line, text] of readFileSync(file, 'utf8').split('\n').entries()) {
      const ending = /\},(\d+),(\[[\d,nul]*\]|\{".*\})\);$/.exec(text);
      if (!ending) continue;
      const { generatedLine, originalSource } = map.findEntry(
        line,
        ending.index - 1,
      ) as Partial<SourceMapping>;
      if (originalSource && generatedLine === line) paths.set(Number(ending[1]), originalSource);
    }
  }
  return paths;
}

export async function measureModules(phone: Phone, build: string, printsNames: boolean): Promise<Result[]> {
  const page = await blankPage(phone);
  await page.addInitScript(recordModules);
  await startIn(page, phone);
  const ids = await page.evaluate(() => window.evaluatedModules);
  await page.close();

  const paths = modulePaths(build);
  const names = ids.flatMap((id) => paths.get(id) ?? []);
  // Only pictures, fonts and JSON have no name.
  if (names.length < ids.length / 2) throw new Error('Could not read the module names from the source maps');
  if (printsNames) console.log(names.join('\n'));
  const heavy = [...new Set(names.flatMap((name) => heavyLibrary.exec(name)?.[0] ?? []))];
  return [
    {
      what: 'modules evaluated until home is painted',
      budget: String(maxModules),
      measured: String(ids.length),
      isMet: ids.length <= maxModules,
    },
    {
      what: 'heavy libraries among them',
      budget: 'none',
      measured: heavy.join(', ') || 'none',
      isMet: !heavy.length,
    },
  ];
}
