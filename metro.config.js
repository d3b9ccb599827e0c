const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

config.transformer.asyncRequireModulePath = require.resolve('./src/platform/asyncRequire');

module.exports = config;
