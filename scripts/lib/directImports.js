// Importing a name from an `index.ts` would add all modules behind that index to the same chunk. In release builds for
// the web, this step redirects each import to the module that defines the name.
const { treeShakeSerializer } = require("@expo/metro-config/build/serializer/treeShakeSerializerPlugin");
const {
  getKeyForDependency,
  hashKey,
} = require("@expo/metro-config/build/transform-worker/collect-dependencies");

const INDEX = /\/src\/.*\/index(\.web)?\.tsx?$/;

const bodyOf = (module) => module?.output[0].data.ast?.program.body ?? [];
const nameOf = (node) => node.name ?? node.value;

function moduleAt(graph, { dependencies }, source) {
  const found = [...dependencies.values()].find(({ data }) => data.name === source && !data.data.asyncType);
  return found && graph.dependencies.get(found.absolutePath);
}

/** Finds the module that defines a name which an `index.ts` exports, and the name inside that module. */
function originOf(graph, module, name) {
  if (!module || !INDEX.test(module.path)) return undefined;
  // An `index.ts` with side effects must still run, so imports from it are not redirected.
  if (bodyOf(module).some(({ type }) => type === "ExpressionStatement")) return undefined;
  for (const { type, source, specifiers } of bodyOf(module)) {
    const specifier =
      type === "ExportNamedDeclaration" &&
      source &&
      specifiers.find((one) => one.type === "ExportSpecifier" && nameOf(one.exported) === name);
    if (!specifier) continue;
    const next = moduleAt(graph, module, source.value);
    const held = nameOf(specifier.local);
    return next && (originOf(graph, next, held) ?? { module: next, name: held });
  }
  return undefined;
}

/** The property that contains the imported name, for each type of syntax node. */
const TAKEN = { ImportSpecifier: "imported", ExportSpecifier: "local" };

function leadToOrigin(graph, module, statement) {
  const target = statement.source && moduleAt(graph, module, statement.source.value);
  if (!target || !INDEX.test(target.path)) return [statement];
  const added = [];
  statement.specifiers = statement.specifiers.filter((specifier) => {
    const member = TAKEN[specifier.type];
    const origin = member && originOf(graph, target, nameOf(specifier[member]));
    if (!origin) return true;
    const name = `@${origin.module.path}`;
    const key = hashKey(getKeyForDependency({ name, asyncType: null, isESMImport: true }));
    module.dependencies.set(key, {
      absolutePath: origin.module.path,
      data: { name, data: { key, asyncType: null } },
    });
    const taken = { ...specifier, [member]: { type: "Identifier", name: origin.name } };
    added.push({
      ...statement,
      specifiers: [taken],
      source: { ...statement.source, value: name, extra: undefined },
    });
    return false;
  });
  return statement.specifiers.length ? [statement, ...added] : added;
}

exports.leadPastIndexes = (graph) => {
  for (const module of graph.dependencies.values()) {
    const { ast } = module.output[0].data;
    if (!ast || module.path.includes("node_modules")) continue;
    ast.program.body = bodyOf(module).flatMap((statement) => leadToOrigin(graph, module, statement));
  }
};

/** Redirects the imports after unused exports have been removed, and before the final code is generated. */
exports.importDirectly = (serializer) =>
  Object.assign(async (entry, preModules, graph, options) => {
    const { serializerOptions } = options;
    if (!serializerOptions?.splitChunks) return serializer(entry, preModules, graph, options);
    await treeShakeSerializer(entry, preModules, graph, options);
    exports.leadPastIndexes(graph);
    return serializer(entry, preModules, graph, {
      ...options,
      serializerOptions: { ...serializerOptions, usedExports: false },
    });
  }, serializer);
