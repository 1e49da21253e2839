import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

import { nl } from './nl';
import { pluralsToLibraryForm } from './plurals';

const source = path.resolve(__dirname, '..');
const catalogue = pluralsToLibraryForm(nl);

function isInCatalogue(key: string) {
  let texts: unknown = catalogue;
  for (const name of key.split(/[:.]/)) texts = (texts as Record<string, unknown> | undefined)?.[name];
  return texts !== undefined;
}

/** A file's literal text keys that are not in the catalogue: `t('path')`, `i18nKey="…"` and 'namespace:path'. */
function unknownKeys(code: string) {
  const asked = /\b(?:t|translate)\(\s*'([^']+)'|i18nKey="([^"]+)"/g;
  const named = new RegExp(`'((?:${Object.keys(nl).join('|')}):[\\w.-]+)'`, 'g');
  const keys = [...code.matchAll(asked), ...code.matchAll(named)].map((match) => match[1] ?? match[2] ?? '');

  const asksFor = [...code.matchAll(/(?:useTranslation\(|\bTranslate<)(?:'(\w+)')?[)>]/g)].map(
    ([, name]) => name ?? 'common',
  );
  // A namespace in a variable can be any of them; the types narrow it.
  if (/useTranslation\(\w+\)/.test(code)) asksFor.push(...Object.keys(nl));
  const namespaces = asksFor.length ? asksFor : ['common'];
  const isKnown = (key: string) =>
    key.includes(':') ? isInCatalogue(key) : namespaces.some((name) => isInCatalogue(`${name}:${key}`));
  return [...new Set(keys)].filter((key) => !isKnown(key));
}

test('an unknown key is found in every kind of usage', () => {
  const code = `
    const { t } = useTranslation('wallet');
    t('header.value'); t('general.loading'); t('common:general.loadin');
    const name = 'nav:bottomNav.hom.title';
    <Trans i18nKey="inbox:eBox.notConnected.bdoy" />`;
  expect(unknownKeys(code)).toEqual([
    'general.loading',
    'common:general.loadin',
    'inbox:eBox.notConnected.bdoy',
    'nav:bottomNav.hom.title',
  ]);
});

test('the catalogue has every key that the source uses', () => {
  const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter(
    (file) => /\.tsx?$/.test(file) && !/\.test\.|^i18n\b/.test(file),
  );
  const unknown = files.flatMap((file) =>
    unknownKeys(readFileSync(path.join(source, file), 'utf8')).map((key) => `${file}: ${key}`),
  );
  expect(unknown).toEqual([]);
});
