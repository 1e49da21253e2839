import { globSync, readFileSync } from 'node:fs';

const found = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, name]) => name);

test('.env.example lists exactly the settings that a build reads', () => {
  const sources = globSync(['app.config.ts', 'src/**/*.{ts,tsx}']).filter((file) => !file.includes('.test.'));
  const read = sources.flatMap((file) =>
    found(readFileSync(file, 'utf8'), /(?:process\.env\.(?=EXPO_PUBLIC)|\bsetting\(')(\w+)/g),
  );
  expect(new Set(found(readFileSync('.env.example', 'utf8'), /^# (\w+)=/gm))).toEqual(new Set(read));
});
