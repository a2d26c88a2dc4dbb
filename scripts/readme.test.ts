/*
 * Fails if the stored README differs from one whose tables are generated afresh.
 */
import { readFileSync } from "node:fs";
import { withTables } from "./readme";

test("the README contains all values and files of a build (`npx tsx scripts/readme.ts` updates it)", () => {
  const readme = readFileSync("README.md", "utf8");
  expect(withTables(readme)).toBe(readme);
  // Without the marker comments, `withTables` would change nothing and the comparison would pass,
  // so this looks for a real row.
  expect(readme).toContain("| **`SCHOOL_ID`** |");
});
