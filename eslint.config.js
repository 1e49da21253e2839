const path = require('node:path');
const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');

// From the ground up: docs/architecture.md says what lives where.
const folders = [
  ['platform'],
  ['config'],
  ['i18n', 'theme'],
  ['shared'],
  ['illustrations'],
  ['store', 'routes', 'kit'],
  ['components'],
  ['features'],
  ['navigation'],
  ['app'],
];
const floors = Object.fromEntries(
  folders.flatMap((names, floor) => names.map((folder) => [folder, floor + 1])),
);

/** A file imports from its own folder and from floors below it; features meet through each other's index. */
const floorPlan = {
  create(context) {
    const source = path.join(context.cwd, 'src');
    const place = (file) => path.relative(source, file).split(path.sep);
    const [home, feature] = place(context.filename);
    const check = (node) => {
      const asked = node.source?.value;
      if (typeof asked !== 'string' || !floors[home]) return;
      const target = asked.startsWith('@/')
        ? path.join(source, asked.slice(2))
        : asked.startsWith('.')
          ? path.resolve(path.dirname(context.filename), asked)
          : undefined;
      if (!target) return;
      const [folder, otherFeature, ...inside] = place(target);
      if (folder === 'testing' && /\.test\.tsx?$/.test(context.filename)) return;
      const isFeatureDoor = folder === 'features' && (inside.length === 0 || inside.join() === 'index');
      if (folder === home && (home !== 'features' || feature === otherFeature || isFeatureDoor)) return;
      if (floors[folder] < floors[home] && (folder !== 'features' || isFeatureDoor || home === 'navigation'))
        return;
      context.report({ node, message: `${home} may not import ${folder}: see docs/architecture.md` });
    };
    return { ImportDeclaration: check, ExportNamedDeclaration: check, ExportAllDeclaration: check };
  },
};

module.exports = defineConfig([
  expo,
  { ignores: ['dist*/**', 'android/**', 'ios/**', '.expo/**'] },
  {
    files: ['src/**/*.{ts,tsx}'],
    plugins: { house: { rules: { floors: floorPlan } } },
    rules: {
      'house/floors': 'error',
      // An enumeration is a constant and a type of the same name.
      '@typescript-eslint/no-redeclare': 'off',
      'no-restricted-imports': [
        'error',
        {
          paths: [
            { name: 'date-fns', message: 'Import the single file (date-fns/format): the whole costs 1 MB.' },
            {
              name: 'react-native',
              importNames: ['Text', 'TextInput'],
              message: 'Take them from @/platform/text: there they follow the text setting.',
            },
          ],
        },
      ],
    },
  },
  { files: ['src/platform/text/*'], rules: { 'no-restricted-imports': 'off' } },
]);
