/*
 * Runs the import rules on pairs of an importing file and an import target: first pairs that must
 * pass, then pairs that must fail. `judgeImport` works on the two strings alone, so the paths
 * needn't exist on disk. Loading its module doesn't scan the repository, because that starts only
 * when the script itself is the process's entry.
 */
import { judgeImport } from "./check-imports";

// Passing means `undefined`. `../index` from the chooser page resolves to the same unit, `auth`,
// so the index and order rules are never reached.
test.each([
  ["src/catalog/store/useStoreScreen.ts", "@/courses"],
  ["src/catalog/store/page.tsx", "@/newsfeed"],
  ["src/catalog/store/Store.tsx", "../products/rows"],
  ["src/app/store/bundles.ts", "@/analytics"],
  ["src/app/navigation/pages.ts", "@/player/course-player/page"],
  ["src/player/pages.ts", "./course-player/page"],
  ["src/app/navigation/rooms/later.ts", "@/player/pages"],
  ["src/auth/chooser/page.tsx", "../index"],
  ["src/core/http/a.ts", "./b"],
  ["src/core/files/index.ts", "@/platform/files"],
  ["src/ui-mobile/icons/Icon.tsx", "@/assets/icons/font.ttf"],
  ["src/ui-mobile/fields/Select.tsx", "@/ui-mobile/controls"],
])("%s may import %s", (from, target) => expect(judgeImport(from, target)).toBeUndefined());

// The third column is a part of the expected message. Folders in one row may not import each
// other: `catalog` and `downloads` both have row 2, and 2 >= 2 is a fault.
test.each([
  ["src/catalog/store/useStoreScreen.ts", "@/newsfeed", "does not come before"],
  ["src/catalog/index.ts", "@/downloads", "does not come before"],
  ["src/auth/a.ts", "@/checkout", "does not come before"],
  ["src/player/index.ts", "./course-player/page", "imports a page"],
  ["src/player/index.ts", "./pages", "imports a page"],
  ["src/catalog/store/page.tsx", "@/player/course-player/page", "imports a page"],
  ["src/catalog/store/page.tsx", "@/player/controls", "reaches past an index"],
  ["src/catalog/store/page.tsx", "@/ui-mobile/controls", "only the kit"],
  ["src/core/http/a.ts", "@/core/log/redact", "reaches past an index"],
  ["src/core/http/a.ts", "@/ui-mobile/theme", "imports upwards"],
  ["src/core/quiz/index.ts", "@/exams", "imports upwards"],
  ["src/core/quiz/index.ts", "../../../schools/sample.json", "outside the app"],
  ["src/core/quiz/index.ts", "@/somewhere", "in no layer"],
])("%s may not import %s", (from, target, fault) =>
  expect(judgeImport(from, target)).toEqual(expect.stringContaining(fault)),
);
