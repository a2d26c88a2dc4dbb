const { resolve } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const { transformer } = require("../../metro.config");

const root = resolve(__dirname, "../..");
const config = getDefaultConfig(__dirname);
config.watchFolders = [resolve(root, "node_modules"), resolve(root, "src")];
config.resolver.nodeModulesPaths = [resolve(root, "node_modules")];
// Built as the app is.
config.transformer.getTransformOptions = transformer.getTransformOptions;
module.exports = config;
