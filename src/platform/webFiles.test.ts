import { readdirSync } from 'node:fs';
import { join } from 'node:path';

// Metro tries `x.web.ts`, `x.ts`, `x.web.tsx`, `x.tsx` in that order, without a warning.
test('no x.web.tsx is hidden by an x.ts', () => {
  const files = readdirSync(join(__dirname, '..'), { recursive: true, encoding: 'utf8' });
  const webFiles = files.filter((file) => file.endsWith('.web.tsx'));
  expect(webFiles).not.toEqual([]);
  expect(webFiles.filter((file) => files.includes(file.replace(/web\.tsx$/, 'ts')))).toEqual([]);
});
