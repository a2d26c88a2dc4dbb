/*
 * Checks the redirection of imports on a small module graph. Source texts are parsed into just
 * those parts of Metro's graph that `leadPastIndexes` reads. That function changes the graph in
 * place, so the test afterwards reads the page's imports from the same graph.
 */
import { parse } from "@babel/parser";
import { leadPastIndexes } from "./directImports";

/** Creates a module graph from paths and source texts. The texts import other modules by their path. */
function graphOf(texts: Record<string, string>) {
  const modules = Object.entries(texts).map(([path, text]) => {
    const ast = parse(text, { sourceType: "module" });
    // Imports and re-exports name a source. It is null for `export const`, which adds no
    // dependency.
    const sources = ast.program.body.flatMap((it) => ("source" in it && it.source ? [it.source.value] : []));
    const dependencies = new Map(
      sources.map((name) => [name, { absolutePath: name, data: { name, data: { asyncType: null } } }]),
    );
    return [path, { path, dependencies, output: [{ data: { ast } }] }] as const;
  });
  return { dependencies: new Map(modules) };
}

test("an import from an index leads to the defining module, unless an index has side effects", () => {
  const graph = graphOf({
    "/src/page.ts":
      'import { Wide as Big, useSize } from "/src/kit/index.ts"; import { send } from "/src/http/index.ts";',
    "/src/kit/index.ts":
      'export { Button as Wide } from "/src/buttons/index.ts"; export const useSize = () => 1;',
    "/src/buttons/index.ts": 'export { default as Button } from "/src/buttons/Button.ts";',
    "/src/buttons/Button.ts": "export default 1;",
    "/src/http/index.ts": 'start(); export { send } from "/src/http/send.ts";',
    "/src/http/send.ts": "export const send = 1;",
  });
  leadPastIndexes(graph);
  const page = graph.dependencies.get("/src/page.ts");
  // A redirected import has a new source name that starts with "@", so its path is found through
  // the page's dependencies.
  const pathOf = (name: string) =>
    [...(page?.dependencies.values() ?? [])].find(({ data }) => data.name === name)?.absolutePath;
  const taken = page?.output[0].data.ast.program.body.flatMap((it) =>
    it.type !== "ImportDeclaration"
      ? []
      : it.specifiers.map((one) => [
          one.local.name,
          "imported" in one && "name" in one.imported && one.imported.name,
          pathOf(it.source.value),
        ]),
  );
  // `Wide` leads through `Button` to `default`. `useSize` is defined in the index itself, and
  // `start()` keeps `send` in place.
  expect(taken).toEqual([
    ["useSize", "useSize", "/src/kit/index.ts"],
    ["Big", "default", "/src/buttons/Button.ts"],
    ["send", "send", "/src/http/index.ts"],
  ]);
});
