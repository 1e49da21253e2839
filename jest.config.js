const preset = require('jest-expo/jest-preset');

require('./scripts/build-barcode-encoders');

// ESM-only packages, which must be transformed too.
const modern = [
  '@preeternal',
  '@shopify/flash-list',
  '@bsky.app',
  '@noble/hashes',
  'immer',
  '@reduxjs/toolkit',
  'react-redux',
  'redux',
  'reselect',
  'redux-thunk',
  'react-native-mmkv',
  'react-native-nitro-modules',
  '@native-html',
  'stringify-entities',
  'character-entities',
  'i18next',
  'react-i18next',
];

module.exports = {
  ...preset,
  resolver: 'react-native-reanimated/jest/resolver',
  setupFiles: [...preset.setupFiles, './jest.setup.js'],
  setupFilesAfterEnv: ['./jest.beforeEach.js'],
  // A worker's heap grows with every test file. At 1 GB it exits so slowly that Jest kills it and warns of a leak.
  workerIdleMemoryLimit: '300MB',
  testMatch: ['<rootDir>/{src,local-backend}/**/*.test.ts?(x)'],
  moduleNameMapper: { ...preset.moduleNameMapper, '^@/(.*)$': '<rootDir>/src/$1' },
  transformIgnorePatterns: preset.transformIgnorePatterns.map((pattern) =>
    pattern.replace('(?!', `(?!${modern.join('|')}|`),
  ),
};
