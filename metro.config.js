const { getDefaultConfig } = require("expo/metro-config");
const { importDirectly } = require("./scripts/lib/directImports");
const { providePdfFiles } = require("./scripts/lib/pdfFiles");
const { readSchoolBuild, warnOfLocalAddresses } = require("./scripts/lib/schoolBuild");
const { keepSharedCode } = require("./scripts/lib/sharedCode");

// Finished builds leave out what nothing uses. The switches stand here because every command that builds an app reads
// this file: a command that is given none makes the same app.
process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH = "1";
process.env.EXPO_UNSTABLE_TREE_SHAKING = "1";
// For browsers alone, names are exported as plain values. Getters, which follow a variable that is assigned anew later,
// would cost the start a tenth of its time; libraries of the phone rely on them.
if (process.argv.includes("export") && process.argv.includes("web"))
  process.env.EXPO_UNSTABLE_LIVE_BINDINGS = "false";

providePdfFiles();
const config = getDefaultConfig(__dirname);

// A module runs when it is first used, so that the start of the app runs no more than its first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// The builder makes an exception for modules that reach a library with effects of its own, which nearly all do. Our own
// ones wait all the same: `import "./file"` alone runs a module for its effects. An index hands out each name by a getter,
// so that whoever takes one name of it doesn't run all its modules.
const worker = require("@expo/metro-config/build/transform-worker/metro-transform-worker");
const { applyImportSupport } = worker;
const isOurs = (name) => /^(@\/|\.)/.test(name);
worker.applyImportSupport = (ast, args) => {
  if (args.filename.includes("node_modules")) return applyImportSupport(ast, args);
  const { nonInlinedRequires, customTransformOptions } = args.options;
  const isIndex = /\/index(\.web)?\.tsx?$/.test(args.filename);
  const options = {
    ...args.options,
    nonInlinedRequires: nonInlinedRequires?.filter((name) => !isOurs(name)),
    customTransformOptions: { ...customTransformOptions, ...(isIndex && { liveBindings: "true" }) },
  };
  return applyImportSupport(ast, { ...args, options });
};

config.serializer.customSerializer = importDirectly(config.serializer.customSerializer);

// Each of these waits for the one before it, see `loadLater`.
keepSharedCode("/main-screen/content.tsx", "/rooms/early.ts", "/rooms/later.ts");

// "school/logo" is the file that this school's build names "logo", "school/values" the one that names them. The app for many schools has no configuration.
const build = readSchoolBuild();
const { files } = build;
// Finished apps are made by "export", those for Android by "export:embed".
if (process.argv.some((word) => word.startsWith("export"))) warnOfLocalAddresses(build);
config.resolver.resolveRequest = (context, request, platform) => {
  const [, name] = request.match(/^school\/(\w+)$/) ?? [];
  if (name && !files[name]) return { type: "empty" };
  return context.resolveRequest(context, name ? files[name] : request, platform);
};

module.exports = config;
