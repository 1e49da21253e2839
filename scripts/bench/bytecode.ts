import { globSync, statSync } from 'node:fs';

import { megabytes, type Result } from './result.ts';

const maxBytes = 8.2e6;

export function measureBytecode(build: string): Result {
  const [file] = globSync(`${build}/_expo/static/js/android/*.hbc`);
  if (!file) throw new Error('The Android build holds no bytecode');
  const { size } = statSync(file);
  return {
    what: 'Android bytecode',
    budget: megabytes(maxBytes),
    measured: megabytes(size),
    isMet: size <= maxBytes,
  };
}
