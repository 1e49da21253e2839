const path = require('node:path');

const { moduleNameMapper, resolver, transformIgnorePatterns } = require('../../jest.config');

function project(platform, tenant) {
  const { watchPlugins, passWithNoTests, ...preset } = require(`jest-expo/${platform}/jest-preset`);
  // Compiled as Metro does it, with the React compiler.
  const caller = { name: 'metro', bundler: 'metro', platform, supportsReactCompiler: true };
  return {
    ...preset,
    displayName: `${preset.displayName.name}${tenant === 'kestria' ? ' regional' : ''}`,
    globals: { ...preset.globals, tenant },
    rootDir: path.resolve('.'),
    testMatch: ['<rootDir>/e2e/phones/*.test.tsx'],
    setupFiles: [
      ...preset.setupFiles,
      ...['engine', 'network', 'nativeModules'].map((name) => `<rootDir>/e2e/phones/setup/${name}.js`),
    ],
    transform: { ...preset.transform, '\\.[jt]sx?$': ['babel-jest', { caller }] },
    resolver,
    moduleNameMapper,
    transformIgnorePatterns,
  };
}

const projects = ['korvaal', 'kestria'].flatMap((tenant) =>
  ['android', 'ios'].map((platform) => project(platform, tenant)),
);

// `forceExit`, because the app's timers run for as long as its process does.
module.exports = { projects, testTimeout: 180_000, forceExit: true };
