const { getDefaultConfig } = require('expo/metro-config');
const { withLeanStart } = require('./scripts/leanStart');

const config = getDefaultConfig(__dirname);
config.serializer.customSerializer = withLeanStart(config.serializer.customSerializer);
config.resolver.assetExts.push('wasm', 'db');
/** No screen uses Animated.FlatList or Animated.SectionList, but their library would load all lists at each start. */
const isLeftOut = ({ originModulePath }, name) =>
  originModulePath.includes('/react-native-web/') && /\/Animated(FlatList|SectionList)$/.test(name);
/** Files of the app that replace files of libraries, because those make a browser draw, load or measure too much. */
const ownParts = {
  '@react-navigation': { 'useFrameSize.js': 'src/app/navigation/frameSize.ts' },
  'react-native-web': {
    Image: 'src/platform/views/image.web.tsx',
    useElementLayout: 'src/platform/views/elementLayout.web.ts',
  },
};
const ownPart = ({ originModulePath }, name) => {
  const part = name.split('/').at(-1);
  // The app asks for the views of their library by path, too.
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
 * What the first screen draws on runs module by module, when it is first used. The other features run whole when the
 * phone is at rest and their screens are made ready, not at the tap that opens these.
 */
const atStart =
  /\/(node_modules|src\/(analytics|app|catalog|contract|core|goods|home|marketing|platform|profile|services|ui))\//;
const atOnce = new Proxy({}, { has: (_, path) => !atStart.test(path) });
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: { blockList: atOnce } },
});
if (process.env.METRO_WORKERS) config.maxWorkers = Number(process.env.METRO_WORKERS);
module.exports = config;
