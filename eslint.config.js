const fs = require('node:fs');
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

const house = {
  rules: {
    layers: require('./scripts/eslint/layers'),
    'no-cycle': require('./scripts/eslint/noCycle'),
    'no-leaked-number': require('./scripts/eslint/noLeakedNumber'),
    'react-compiler': require('./scripts/eslint/reactCompiler'),
  },
};

const restrictedEverywhere = [
  { name: 'date-fns', message: 'Import the single file (date-fns/format): the whole costs 1 MB.' },
  {
    name: 'react-native',
    importNames: ['Text', 'TextInput'],
    message: 'Import it from @/platform/text, where it follows the text size setting.',
  },
  {
    name: 'react',
    importNames: ['use'],
    message: 'Call useContext: the React compiler silently skips a hook that calls only `use`.',
  },
  {
    name: 'react-native',
    importNames: ['Modal'],
    message: 'Use a modal of @/components, which waits its turn among the windows of an iPhone.',
  },
  {
    name: 'react-native',
    importNames: ['ActionSheetIOS'],
    message: 'Use @/platform/optionPicker: on an iPhone, windows take turns.',
  },
];

/** The names that `@/components` re-exports from `@/kit/core` unchanged. */
const [, namesWithOneLook] = /\{([^}]*)\} from '@\/kit\/core'/.exec(
  fs.readFileSync(require.resolve('./src/components/index.ts'), 'utf8'),
);

const restrictedInFeatures = {
  paths: [
    ...restrictedEverywhere,
    {
      name: 'react-native',
      importNames: ['Pressable', 'TouchableHighlight', 'TouchableOpacity', 'TouchableWithoutFeedback'],
      message: 'Use the Pressable of @/components: it handles hints and the keyboard.',
    },
    {
      name: '@/kit/core',
      importNames: namesWithOneLook.match(/\w+/g),
      message:
        'Import it from @/components. @/kit/core is only for the first look of a component that has two: see docs/kit.md.',
    },
  ],
  patterns: [
    { regex: '^(expo($|[-/])|@expo/)', message: 'A feature reaches the phone through @/platform.' },
    {
      regex: '^@/kit/(?!core$)',
      allowTypeImports: true,
      message: 'Import it from @/components; add it to src/components/index.ts if it is missing there.',
    },
  ],
};

module.exports = defineConfig([
  expo,
  { ignores: ['dist*/**', 'android/**', 'ios/**', '.expo/**', 'public/pdfjs/**', 'scratch/**'] },
  {
    files: ['**/*.{ts,tsx}'],
    languageOptions: { parserOptions: { project: './tsconfig.json' } },
    rules: {
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-floating-promises': [
        'error',
        {
          allowForKnownSafeCalls: [
            { from: 'package', package: 'node:test', name: ['test', 'describe', 'it'] },
          ],
        },
      ],
      'import/order': [
        'error',
        {
          groups: ['builtin', 'external', 'internal', 'parent', 'sibling', 'index'],
          pathGroups: [{ pattern: '@/**', group: 'internal' }],
          pathGroupsExcludedImportTypes: ['builtin'],
          alphabetize: { order: 'asc', caseInsensitive: true },
        },
      ],
      // TypeScript checks these, and they are slow: they parse every imported package.
      'import/namespace': 'off',
      'import/no-unresolved': 'off',
      'import/no-named-as-default': 'off',
      'import/no-named-as-default-member': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    plugins: { house },
    rules: {
      'house/layers': 'error',
      'house/no-cycle': 'error',
      'house/no-leaked-number': 'error',
      'house/react-compiler': 'error',
      'no-console': 'error',
      'react-hooks/exhaustive-deps': 'error',
      'no-restricted-imports': ['error', { paths: restrictedEverywhere }],
      'no-restricted-syntax': [
        'error',
        {
          selector: "ExportAllDeclaration[exportKind='value'][exported=null]",
          message: 'Export by name: `export *` evaluates its module as soon as this file runs.',
        },
      ],
      // An enumeration is a constant and a type of the same name.
      '@typescript-eslint/no-redeclare': 'off',
    },
  },
  {
    files: ['src/features/**/*.{ts,tsx}'],
    rules: { 'no-restricted-imports': ['error', restrictedInFeatures] },
  },
  { files: ['**/*.test.{ts,tsx}'], rules: { 'house/react-compiler': 'off' } },
  { files: ['src/platform/{text,windows,optionPicker}/*'], rules: { 'no-restricted-imports': 'off' } },
  { files: ['src/platform/log/*'], rules: { 'no-console': 'off' } },
]);
