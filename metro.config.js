const { getDefaultConfig } = require('expo/metro-config');
const { withLeanStart } = require('./scripts/leanStart');

const config = getDefaultConfig(__dirname);
config.serializer.customSerializer = withLeanStart(config.serializer.customSerializer);
config.resolver.assetExts.push('wasm', 'db');
// The settings of a build are written into its scripts. Without this, the next build would find the old ones in a cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => name.startsWith('EXPO_PUBLIC_'))
    .sort(),
);
/** Large files of libraries. The browser would load them at each start, but no screen uses them. */
const leftOut = {
  // The library's own header, and a library that mixes the colors of its buttons and tabs. The app draws its own.
  '@react-navigation': ['Header.js', 'color'],
  // Presses on drawings, and parsers for `transform`. The app has buttons around its drawings, and browsers can parse.
  'react-native-svg': ['SvgTouchableMixin', 'transform', 'transformToRn'],
  // These two would load all lists.
  'react-native-web': ['AnimatedFlatList', 'AnimatedSectionList'],
};
const isLeftOut = ({ originModulePath }, name) =>
  Object.keys(leftOut).some(
    (library) => originModulePath.includes(`/${library}/`) && leftOut[library].includes(name.split('/').at(-1)),
  );
/** Our own files. They replace files of libraries that draw, load or measure too much in a browser. */
const ownParts = {
  '@react-navigation': { 'useFrameSize.js': 'src/app/navigation/frameSize.ts' },
  'react-native-web': {
    Image: 'src/platform/views/image.web.tsx',
    useElementLayout: 'src/platform/views/elementLayout.web.ts',
  },
};
const ownPart = ({ originModulePath }, name) => {
  const part = name.split('/').at(-1);
  // The library's name is in `originModulePath` if the library itself imports the file, and in `name` if the app does.
  const library = Object.keys(ownParts).find(
    (one) => part in ownParts[one] && `${originModulePath}/${name}`.includes(`/${one}/`),
  );
  return library && { type: 'sourceFile', filePath: `${__dirname}/${ownParts[library][part]}` };
};
config.resolver.resolveRequest = (context, name, platform) => {
  if (platform === 'web' && isLeftOut(context, name))
    return { type: 'sourceFile', filePath: `${__dirname}/scripts/leftOut.js` };
  const own = platform === 'web' && ownPart(context, name);
  if (own) return own;
  return context.resolveRequest(context, name, platform);
};
/**
 * To start fast, the modules of the first screen run their imports only when they use them. All other modules run their
 * imports as soon as they load. They load while the phone is idle, so a tap that opens a screen needn't wait for them.
 */
const atStart =
  /\/(node_modules|src\/(analytics|app|catalog|contract|core|goods|home|marketing|platform|profile|services|ui))\//;
const atOnce = new Proxy({}, { has: (_, path) => !atStart.test(path) });
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: { blockList: atOnce } },
});
if (process.env.METRO_WORKERS) config.maxWorkers = Number(process.env.METRO_WORKERS);
module.exports = config;
