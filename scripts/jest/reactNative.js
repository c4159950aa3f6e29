// Replaces React Native in the tests of rules, so that these tests start faster. It has only the few names that rules
// use. It also replaces the navigation library, because rules don't use that library.
module.exports = {
  Platform: { OS: 'android', select: (choices) => choices.android ?? choices.default },
  Dimensions: { get: () => ({ width: 360, height: 740, scale: 2, fontScale: 1 }) },
  PixelRatio: { get: () => 2, getFontScale: () => 1, roundToNearestPixel: (size) => size },
  NativeModules: {},
  AppState: { addEventListener: () => ({ remove() {} }) },
  StyleSheet: { create: (styles) => styles, absoluteFillObject: {}, hairlineWidth: 1, flatten: (style) => style },
};
