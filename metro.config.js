const { getDefaultConfig } = require('expo/metro-config');
const { withLeanStart } = require('./scripts/leanStart');

const config = getDefaultConfig(__dirname);
config.serializer.customSerializer = withLeanStart(config.serializer.customSerializer);
config.resolver.assetExts.push('wasm', 'db');
/** Parts of libraries that would load at each start of a browser, though no screen uses them. */
const unusedParts = {
  // Parsers of what browsers read themselves, and presses on a drawing: here the button around it hears them.
  'react-native-svg': /\/(transform|transformToRn|xml|SvgTouchableMixin)$/,
  // Its own headers, tab bar and links, drawers, and screens by address.
  '@react-navigation':
    /\/(Header|(Header|HeaderBack)?Button|PlatformPressable|Badge|BottomTabItem|DrawerRouter|Link|useLinkProps|create(Static|Standard)Navigation\w*|validatePathConfig|get(State|Action)FromPath|getPathFromState)\.js$|^react-native-screens$/,
  'react-native-web': /\/Animated(FlatList|SectionList)$/,
};
const isUnused = ({ originModulePath }, name) =>
  Object.entries(unusedParts).some(([library, parts]) => originModulePath.includes(`/${library}/`) && parts.test(name));
/** The app's own in place of parts of libraries that make a browser draw, load or measure more than it has to. */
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
  if (platform === 'web' && isUnused(context, name)) return { type: 'empty' };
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
