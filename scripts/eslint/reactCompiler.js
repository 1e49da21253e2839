const babel = require('@babel/core');

/**
 * Reports components and hooks that the React compiler skips, which it does silently in a build. This runs the
 * build's own compiler: the copy inside eslint-plugin-react-hooks is newer and accepts more.
 */
module.exports = {
  create: (context) => ({
    Program() {
      const { filename, sourceCode } = context;
      const hasJsx = filename.endsWith('x');
      if (!hasJsx && !/\buse[A-Z]/.test(sourceCode.text)) return;
      const logEvent = (_file, { kind, detail, data, fnLoc }) => {
        if (!kind.endsWith('Error')) return;
        const start = detail?.primaryLocation?.()?.start ?? fnLoc?.start ?? { line: 1, column: 0 };
        context.report({
          loc: start,
          message: `The React compiler skips this function: ${detail?.reason ?? data}`,
        });
      };
      babel.transformSync(sourceCode.text, {
        filename,
        configFile: false,
        babelrc: false,
        code: false,
        parserOpts: { plugins: hasJsx ? ['typescript', 'jsx'] : ['typescript'] },
        plugins: [['babel-plugin-react-compiler', { panicThreshold: 'none', logger: { logEvent } }]],
      });
    },
  }),
};
