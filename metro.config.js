const { getDefaultConfig } = require('expo/metro-config');
const { withLeanStart } = require('./scripts/leanStart');

const config = getDefaultConfig(__dirname);
config.serializer.customSerializer = withLeanStart(config.serializer.customSerializer);
config.resolver.assetExts.push('wasm', 'db');
// Browsers read transforms and drawings themselves: they can do without these parsers.
const isUnusedParser = ({ originModulePath }, name) =>
  /react-native-svg/.test(originModulePath) && /^\.\/(transform|transformToRn|xml)$/.test(name);
config.resolver.resolveRequest = (context, name, platform) =>
  platform === 'web' && isUnusedParser(context, name)
    ? { type: 'empty' }
    : context.resolveRequest(context, name, platform);
// A module runs when it is first used: most of those that a screen imports wait for a tap.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: false, inlineRequires: true },
});
if (process.env.METRO_WORKERS) config.maxWorkers = Number(process.env.METRO_WORKERS);
module.exports = config;
