const { getDefaultConfig } = require("expo/metro-config");
const { findDefinition } = require("./scripts/build/findDefinition");

const config = getDefaultConfig(__dirname);

// A module runs when it is first used, so that the start of the app runs no more than its first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});
config.transformerPath = require.resolve("./scripts/build/transformer");
config.resolver.resolveRequest = (context, request, platform) => {
  const filePath = findDefinition(request);
  return filePath ? { type: "sourceFile", filePath } : context.resolveRequest(context, request, platform);
};

module.exports = config;
