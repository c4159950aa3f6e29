/** Takes the place of components that aren't in the browser build. Drawing one of them throws an error that says so. */
module.exports = function LeftOut() {
  throw new Error('The browser build leaves this component out. See docs/browser-build.md.');
};
