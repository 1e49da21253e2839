const path = require('node:path');

// From the bottom up; docs/architecture.md says what belongs where.
const layers = [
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
const level = Object.fromEntries(
  layers.flatMap((folders, index) => folders.map((name) => [name, index + 1])),
);

/** The features that a feature may import; none unless listed. */
const featureImports = {
  inbox: ['webview'],
  recycling: ['address'],
  themes: ['sport', 'jobs'],
  home: ['recycling', 'sport', 'jobs', 'news', 'events'],
  profile: ['onboarding', 'wallet', 'inbox'],
  debug: ['recycling'],
};

/** Why one file may not import another, if so. Both are given as path segments below `src`. */
function violation([layer, feature], [targetLayer, targetFeature, ...inside]) {
  if (layer !== targetLayer && !(level[targetLayer] < level[layer]))
    return `${layer} may not import ${targetLayer}`;
  if (targetLayer !== 'features') return undefined;
  if (layer === 'navigation') {
    const takesScreenFromIndex = feature === 'screens' && inside.length === 0;
    return takesScreenFromIndex ? 'Import the screen from its own file, not from index.ts' : undefined;
  }
  if (layer === 'features') {
    if (feature === targetFeature) return undefined;
    if (!featureImports[feature]?.includes(targetFeature))
      return `${feature} may not import ${targetFeature}: open its screen by route name, or move what both need to src/components or lower`;
  }
  return ['', 'index'].includes(inside.join()) ? undefined : `Import ${targetFeature} through its index.ts`;
}

/** A file imports from its own folder and from lower layers. Type imports count. */
module.exports = {
  create(context) {
    const source = path.join(context.cwd, 'src');
    const segments = (file) => path.relative(source, file).split(path.sep);
    const importer = segments(context.filename);
    if (!level[importer[0]]) return {};

    const check = (node) => {
      const specifier = node.source?.value;
      if (typeof specifier !== 'string' || !/^(@\/|\.)/.test(specifier)) return;
      const target = specifier.startsWith('@/')
        ? specifier.slice(2).split('/')
        : segments(path.resolve(path.dirname(context.filename), specifier));
      if (target[0] === 'testing' && /\.test\.tsx?$/.test(context.filename)) return;
      const reason = violation(importer, target);
      if (reason) context.report({ node, message: `${reason}: see docs/architecture.md` });
    };
    return {
      ImportDeclaration: check,
      ImportExpression: check,
      ExportNamedDeclaration: check,
      ExportAllDeclaration: check,
    };
  },
};
