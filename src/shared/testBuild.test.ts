import { allowsDebugMode } from './testBuild';

test.each([
  ['org.example.app', false],
  ['org.example.test.app', false],
  ['org.example.demo.app', true],
  ['org.example.app.test', true],
  ['org.example.app.beta', true],
  ['org.example.app.tni', true],
])('%s allows the debug mode: %s', (bundleId, expected) => {
  expect(allowsDebugMode(bundleId)).toBe(expected);
});
