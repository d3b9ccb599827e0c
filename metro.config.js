const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.transformer.asyncRequireModulePath = require.resolve('./src/platform/asyncRequire');

// Modules are kept with the setting written into them: another one must not find those.
config.cacheVersion = `${config.cacheVersion} ${process.env.EXPO_PUBLIC_AUCTION_HOUSE ?? ''}`;

module.exports = config;
