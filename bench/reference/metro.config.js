const { resolve } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");

// The reference app is built with Expo's default settings, so it runs the code of all its libraries when it starts.
const root = resolve(__dirname, "../..");
const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(root, "node_modules")];
config.resolver.nodeModulesPaths = [resolve(root, "node_modules")];
module.exports = config;
