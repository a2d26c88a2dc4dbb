/**
 * Bundles the bench pages with Metro, starting from Expo's defaults for this folder and borrowing
 * module resolution and transform options from the app's own configuration.
 */
const { resolve } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const { resolver, transformer } = require("../../metro.config");

const root = resolve(__dirname, "../..");
const config = getDefaultConfig(__dirname);
// The bench pages import files outside their own folder, and Metro only finds files in folders it
// watches.
config.watchFolders = [resolve(root, "node_modules"), resolve(root, "src"), resolve(root, "schools")];
config.resolver.nodeModulesPaths = [resolve(root, "node_modules")];
// Uses the same module resolution and transforms as the app.
config.resolver.resolveRequest = resolver.resolveRequest;
config.transformer.getTransformOptions = transformer.getTransformOptions;
module.exports = config;
