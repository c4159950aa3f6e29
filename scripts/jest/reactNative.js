// Replaces React Native in the tests that draw no screens (`*.test.ts`), so that these tests start faster. This file
// has only the few parts of React Native that these tests need. It also replaces the navigation library.
module.exports = {
  Platform: { OS: 'android', select: (choices) => choices.android ?? choices.default },
  Dimensions: { get: () => ({ width: 360, height: 740, scale: 2, fontScale: 1 }) },
  PixelRatio: { get: () => 2, getFontScale: () => 1, roundToNearestPixel: (size) => size },
  NativeModules: {},
  AppState: { addEventListener: () => ({ remove() {} }) },
  StyleSheet: { create: (styles) => styles, absoluteFillObject: {}, hairlineWidth: 1, flatten: (style) => style },
};
