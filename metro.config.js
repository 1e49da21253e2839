const { getDefaultConfig } = require('expo/metro-config');

require('./scripts/build-barcode-encoders');
require('./scripts/copy-pdfjs');

const config = getDefaultConfig(__dirname);

// A module runs when one of its exports is first used, not when it is imported. See "Lazy modules" in
// docs/architecture.md for what that asks of modules with side effects and of index files.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

module.exports = config;
