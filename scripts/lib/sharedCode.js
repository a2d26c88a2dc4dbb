// Metro puts code that several lazy chunks share into a common chunk, which loads before the first screen. If the lazy
// chunks always load in the same order, the first lazy chunk can contain the shared code, and the common chunk gets
// smaller.
const COMMON = "/__common.js";
const RUNTIME = "/__expo-metro-runtime.js";
const OWN = "/__app.js";

const startsWith = (chunk, file) => [...chunk.entries].some(({ path }) => path.endsWith(file));

/** All modules that a chunk needs, except for modules that it loads later with `import()`. */
function modulesOf({ entries, graph }) {
  const found = new Set(entries);
  for (const { dependencies } of found)
    for (const { absolutePath, data } of dependencies.values()) {
      const module = !data.data.asyncType && graph.dependencies.get(absolutePath);
      if (module) found.add(module);
    }
  return found;
}

/**
 * Browsers parse several files in parallel, so the libraries and the app's own modules get separate files. The entry
 * file itself stays nearly empty: when an error is thrown at the start, even a caught one, the browser parses the entry
 * file again to find the error's position.
 */
function splitEntry({ chunks, chunksByPath }, libraries) {
  const all = [...chunks];
  const runtime = all.find(({ name }) => name === RUNTIME);
  const entry = all.find(({ isEntry, sealed }) => isEntry && !sealed);
  const own = new libraries.constructor(OWN, new Set(), entry.graph, entry.options, false, true);
  for (const module of entry.deps) {
    if (entry.entries.has(module)) continue;
    const target = module.path.includes("node_modules") ? libraries : own;
    entry.deps.delete(module);
    target.deps.add(module);
    chunksByPath.set(module.path, target);
  }
  libraries.preModules = runtime.preModules;
  chunks.delete(runtime);
  for (const { requiredChunks } of chunks) requiredChunks.delete(runtime);
  chunks.add(own);
  entry.requiredChunks.add(own);
}

function moveSharedCode({ chunks, chunksByPath }, order) {
  const all = [...chunks];
  const common = all.find(({ name }) => name === COMMON);
  const targets = order.map((file) => all.find((chunk) => startsWith(chunk, file)));
  if (!common || targets.includes(undefined)) return;
  const others = all.filter((chunk) => chunk.isAsync && !chunk.sealed && !targets.includes(chunk));
  const neededEarlier = new Set(others.flatMap((chunk) => [...modulesOf(chunk)]));
  const needs = targets.map(modulesOf);
  for (const module of common.deps) {
    if (neededEarlier.has(module)) continue;
    const target = targets[needs.findIndex((modules) => modules.has(module))] ?? targets[0];
    common.deps.delete(module);
    target.deps.add(module);
    chunksByPath.set(module.path, target);
  }
  if (!common.deps.size) splitEntry({ chunks, chunksByPath }, common);
}

/**
 * Moves the code that only the files in `order` share from the common chunk to the first of these files that needs the
 * code. The app must always load the files in this order.
 */
exports.keepSharedCode = (...order) => {
  const naming = require("@expo/metro-config/build/serializer/computeChunkFilenames");
  const { precomputeChunkFilenames } = naming;
  // The names contain a hash of the content, so the code must be moved before the names are computed.
  naming.precomputeChunkFilenames = (args) => {
    moveSharedCode(args, order);
    return precomputeChunkFilenames(args);
  };
};
