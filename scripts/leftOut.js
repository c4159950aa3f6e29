/** Replaces components that the browser build leaves out, so that drawing one of them fails with the reason. */
module.exports = function LeftOut() {
  throw new Error('The browser build leaves this component out. See docs/browser-build.md.');
};
