const { getDefaultConfig } = require("expo/metro-config");

const config = getDefaultConfig(__dirname);
// A module runs when it is first used, so that the start of the app runs no more than its first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
module.exports = config;
