const leftOut = () => {
  throw new Error('The browser build leaves out this part of a library. See docs/browser-build.md.');
};
/** Takes the place of files that aren't in the browser build. Each of its exports throws an error when it is used. */
module.exports = new Proxy({}, { get: () => leftOut });
