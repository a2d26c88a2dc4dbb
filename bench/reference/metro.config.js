const { resolve } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");

// Settings of the minimal app with which the app's start time is compared. They are Expo's defaults, without
// lazy imports, so the minimal app runs all its libraries at the start.
const root = resolve(__dirname, "../..");
const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(root, "node_modules")];
config.resolver.nodeModulesPaths = [resolve(root, "node_modules")];
module.exports = config;
