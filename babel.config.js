/** The Dutch hyphenation patterns are one huge literal, which `JSON.parse` reads much faster than a script parser. */
const hyphenationPatternsAsJson = ({ template, types }) => ({
  visitor: {
    Program(program, { filename }) {
      if (!/[\\/]hyphen[\\/]patterns[\\/]nl\.js$/.test(filename)) return;
      const json = types.stringLiteral(JSON.stringify(require(filename)));
      program.get('body').forEach((statement) => statement.remove());
      program.pushContainer('body', template.statement.ast`module.exports = JSON.parse(${json});`);
    },
  },
});

module.exports = (api) => {
  api.cache(true);
  return { presets: ['babel-preset-expo'], plugins: [hyphenationPatternsAsJson] };
};
