const { resolve } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");

// Expo's default settings have no lazy imports, so the reference app runs all its libraries at the start.
const root = resolve(__dirname, "../..");
const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(root, "node_modules")];
config.resolver.nodeModulesPaths = [resolve(root, "node_modules")];
module.exports = config;
