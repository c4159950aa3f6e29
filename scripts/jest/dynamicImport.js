// Jest can't load modules later, so import('./x') becomes a promise of require('./x').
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
