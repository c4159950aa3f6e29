const { getDefaultConfig } = require('expo/metro-config');
const { withLeanStart } = require('./scripts/leanStart');

const config = getDefaultConfig(__dirname);
config.serializer.customSerializer = withLeanStart(config.serializer.customSerializer);
config.resolver.assetExts.push('wasm', 'db');
/** Parts of libraries that would load at each start of a browser, though no screen uses them. */
const unusedParts = {
  // Parsers of what browsers read themselves, and presses on a drawing: here the button around it hears them.
  'react-native-svg': /\/(transform|transformToRn|xml|SvgTouchableMixin)$/,
  // Its own headers and tab bar, and screens by address.
  '@react-navigation':
    /\/(Header|Button|Badge|BottomTabItem|get(State|Action)FromPath|getPathFromState)\.js$|^react-native-screens$/,
  'react-native-web': /\/Animated(FlatList|SectionList)$/,
};
const isUnused = ({ originModulePath }, name) =>
  Object.entries(unusedParts).some(([library, parts]) => originModulePath.includes(`/${library}/`) && parts.test(name));
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && isUnused(context, name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);
// A module runs when it is first used: most of those that a screen imports wait for a tap.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
if (process.env.METRO_WORKERS) config.maxWorkers = Number(process.env.METRO_WORKERS);
module.exports = config;
