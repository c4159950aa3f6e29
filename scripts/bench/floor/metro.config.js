const { realpathSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const root = join(__dirname, '../../..');
// `node_modules` may be a link to another folder. The bundler doesn't follow links, so it gets the real path.
const packages = realpathSync(join(root, 'node_modules'));
const config = getDefaultConfig(__dirname);
config.watchFolders = [root, packages];
config.resolver.nodeModulesPaths = [packages];
if (process.env.METRO_WORKERS) config.maxWorkers = Number(process.env.METRO_WORKERS);
module.exports = config;
