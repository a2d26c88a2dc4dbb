const { resolve } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");

// Built with the framework's default settings, so all libraries run at the start.
const root = resolve(__dirname, "../..");
const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(root, "node_modules")];
config.resolver.nodeModulesPaths = [resolve(root, "node_modules")];
module.exports = config;
