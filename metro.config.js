// How a build splits the code into files (chunks)
//
// Modules run on first use, in release builds as in unit tests. So a module can't rely on another one having run before.
// Code that must run first is called by the entry point, `src/app/entry.ts`.
//
// Release builds leave out unused exports. In web builds, an import also skips the `index.ts` and leads directly to the
// module that defines the name (`scripts/lib/directImports.js`), so a long `index.ts` costs nothing.
//
// If several lazy chunks share code, Metro loads this code before the first screen. To keep the start small,
// there are only four chunks, which always load in this order. Shared code is in the first chunk that needs
// it (`scripts/lib/sharedCode.js`):
//
// 1. The first screen. In browsers it consists of three files, which are parsed in parallel: libraries, the app's own
//    modules, and the entry.
// 2. The lists and cards of the first screen: `src/catalog/main-screen/content.tsx`.
// 3. The widgets above these lists, and the search: `src/app/navigation/rooms/early.ts`.
// 4. All other pages and store bundles: `src/app/navigation/rooms/later.ts`. This chunk waits until the first screen has
//    its data.
//
// Only large libraries have chunks of their own. Load them with `import()` where they are needed.
//
// On a first start, chunks 2 and 3 are fetched while the first screen is being rendered. The screen's
// products and widgets are requested before the render (`src/app/start/beginAhead.ts`), so the code for these
// requests is in chunk 1.
//
// Until the code runs, `public/index.html` shows placeholders. `npm run bench` checks the size of the first download.
const { resolve } = require("node:path");
const { getDefaultConfig } = require("expo/metro-config");
const { importDirectly } = require("./scripts/lib/directImports");
const { providePdfFiles } = require("./scripts/lib/pdfFiles");
const { readSchoolBuild, warnOfLocalAddresses, warnOfMissingValues } = require("./scripts/lib/schoolBuild");
const { keepSharedCode } = require("./scripts/lib/sharedCode");

// Tree shaking for release builds. The flags are set here because every build command reads this file.
process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH = "1";
process.env.EXPO_UNSTABLE_TREE_SHAKING = "1";
// With live bindings, each export is compiled to a getter. In web builds, this would slow the start down by a
// tenth. Native builds need live bindings, because some of their libraries rely on them.
if (process.argv.includes("export") && process.argv.includes("web"))
  process.env.EXPO_UNSTABLE_LIVE_BINDINGS = "false";

providePdfFiles();
const config = getDefaultConfig(__dirname);

// Modules run on first use (inline requires), so that the start runs only the code that the first screen needs.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// By default, Metro doesn't inline the require of a module that imports a library with side effects, directly
// or indirectly. Nearly all of the app's modules do, so their requires are inlined here anyway. To run a
// module only for its side effects, import it without names: `import "./file"`.
// Index files export through getters, so that importing one name doesn't run all modules behind the index.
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

// The app always loads these chunks in this order, so each can use code from the chunks before it.
keepSharedCode("/main-screen/content.tsx", "/rooms/early.ts", "/rooms/later.ts");

// An import of "school/logo" resolves to the file that this school's build names "logo", and "school/values"
// to the build's own JSON file. If the build doesn't name a file, the import resolves to an empty module.
const build = readSchoolBuild();
const { files } = build;
warnOfMissingValues(build);
// Only release builds warn of local URLs. They run "export", or "export:embed" for Android.
if (process.argv.some((word) => word.startsWith("export"))) warnOfLocalAddresses(build);
// In browsers, every `Pressable` that is imported from React Native comes from this file, which supports `hitSlop`.
const pressable = resolve(__dirname, "src/platform/touch-area/Pressable.tsx");
config.resolver.resolveRequest = (context, request, platform) => {
  const isReplaced = platform === "web" && request.endsWith("/exports/Pressable");
  if (isReplaced && context.originModulePath !== pressable)
    return { type: "sourceFile", filePath: pressable };
  const [, name] = request.match(/^school\/(\w+)$/) ?? [];
  if (name && !files[name]) return { type: "empty" };
  return context.resolveRequest(context, name ? files[name] : request, platform);
};

module.exports = config;
