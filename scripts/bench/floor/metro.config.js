const { realpathSync } = require('node:fs');
const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');

const root = join(__dirname, '../../..');
// The folder may be a link, and the bundler doesn't follow links.
const packages = realpathSync(join(root, 'node_modules'));
const config = getDefaultConfig(__dirname);
config.watchFolders = [root, packages];
config.resolver.nodeModulesPaths = [packages];
if (process.env.METRO_WORKERS) config.maxWorkers = Number(process.env.METRO_WORKERS);
module.exports = config;
