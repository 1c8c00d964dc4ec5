// Jest runs no `import()`: screens that load when they are first opened are required there instead.
module.exports = ({ types: t, template }) => {
  const required = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      CallExpression(path) {
        if (t.isImport(path.node.callee)) path.replaceWith(required({ SOURCE: path.node.arguments[0] }));
      },
    },
  };
};
