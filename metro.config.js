const { getDefaultConfig } = require('expo/metro-config');

require('./scripts/build-barcode-encoders');
require('./scripts/copy-pdfjs');
const trimmed = require('./scripts/trim-libraries')();

const config = getDefaultConfig(__dirname);

// A module runs when one of its exports is first used, not when it is imported. See "Lazy modules" in
// docs/architecture.md for what that asks of modules with side effects and of index files.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// A release build compiles the settings into the modules that read them. One with other settings must not reuse those.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);

// What Metro does by default from 0.88: a package's `exports` go before the `package.json` files in its folders. Without
// it, the app would hold two builds of RTK Query.
config.resolver.unstable_resolveExportsFromPackageRoot = true;

/** Reached through both `import` and `require`, which would bundle and evaluate two builds of each. */
const dualPackages =
  /^(@reduxjs\/toolkit|redux|redux-thunk|reselect|immer|dom(utils|handler|elementtype)|@openfeature\/(core|web-sdk))$/;

config.resolver.resolveRequest = (context, name, platform) => {
  if (!context.dev && trimmed.has(name)) return { type: 'sourceFile', filePath: trimmed.get(name) };
  const settings = dualPackages.test(name) ? { ...context, isESMImport: true } : context;
  return context.resolveRequest(settings, name, platform);
};

module.exports = config;
