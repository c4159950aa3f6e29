// Jest can't run `import('./x')`. So this changes it to a promise of `require('./x')`.
module.exports = ({ template }) => {
  const load = template.expression('Promise.resolve().then(() => require(SOURCE))');
  return {
    visitor: {
      Import({ parentPath }) {
        parentPath.replaceWith(load({ SOURCE: parentPath.node.arguments[0] }));
      },
    },
  };
};
