const { TypeFlags } = require('typescript');

function canBeFalsyNumber(type) {
  if (type.isUnionOrIntersection()) return type.types.some(canBeFalsyNumber);
  return type.isNumberLiteral() ? type.value === 0 : !!(type.flags & TypeFlags.Number);
}

const operands = (node) => (node.operator === '&&' ? [node.left, node.right].flatMap(operands) : [node]);

/**
 * `{count && <Row />}` renders the number 0, and text outside a `Text` crashes on a phone. Unlike
 * react/jsx-no-leaked-render, this rule reads the types, so conditions on booleans and objects need no `!!`.
 */
module.exports = {
  meta: { fixable: 'code' },
  create(context) {
    const { getTypeAtLocation } = context.sourceCode.parserServices;
    const check = (node) => {
      if (node.type === 'ConditionalExpression') [node.consequent, node.alternate].forEach(check);
      if (node.type !== 'LogicalExpression') return;
      const conditions = operands(node).slice(0, -1);
      for (const condition of conditions.filter((operand) => canBeFalsyNumber(getTypeAtLocation(operand)))) {
        context.report({
          node: condition,
          message: 'This can render the number 0: compare it, or use `!!`.',
          fix: (fixer) => fixer.replaceText(condition, `!!(${context.sourceCode.getText(condition)})`),
        });
      }
      check(node.right);
    };
    return { ':matches(JSXElement, JSXFragment) > JSXExpressionContainer': (node) => check(node.expression) };
  },
};
