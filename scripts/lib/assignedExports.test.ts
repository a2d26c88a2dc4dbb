/*
 * Runs the plugin alone on a short source text and collapses whitespace in the result, so Babel's
 * line breaks don't matter.
 */
import { transformSync } from "@babel/core";

const written = (code: string) =>
  transformSync(code, {
    plugins: [require.resolve("./assignedExports")],
    configFile: false,
  })?.code?.replaceAll(/\s+/g, " ");

test("an assigned exported variable is declared separately from its export", () => {
  expect(written("export let kit; export const load = () => { kit = 1; };")).toBe(
    "let kit; export { kit }; export const load = () => { kit = 1; };",
  );
});
