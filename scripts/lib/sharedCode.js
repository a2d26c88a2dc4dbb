// The builder puts what two later files of code share into one that loads before the first screen. Where all other later
// files load after a certain one, that one can bring the shared code along instead.
const COMMON = "/__common.js";
const RUNTIME = "/__expo-metro-runtime.js";
const OWN = "/__app.js";

const startsWith = (chunk, file) => [...chunk.entries].some(({ path }) => path.endsWith(file));

/** All modules that a file of code needs at once. */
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
 * Browsers read several files at the same time, so libraries and the app's own modules get one each. The file that starts
 * them holds nothing else: for an error at the start, even a caught one, a browser reads that file once more to say where.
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

/** Moves the code that the files of `order` share among themselves into the first of them that needs it. */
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

/** None of these files may load before the ones that are named ahead of it. */
exports.keepSharedCode = (...order) => {
  const naming = require("@expo/metro-config/build/serializer/computeChunkFilenames");
  const { precomputeChunkFilenames } = naming;
  // Files are named after what is in them, so the code has to move before.
  naming.precomputeChunkFilenames = (args) => {
    moveSharedCode(args, order);
    return precomputeChunkFilenames(args);
  };
};
