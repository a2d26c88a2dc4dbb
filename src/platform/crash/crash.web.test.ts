/*
 * Fills the browser's crash reporter with 1000 breadcrumbs and checks that the oldest are dropped.
 */
import { crash } from ".";

test("only the latest breadcrumbs are kept", () => {
  for (let step = 0; step < 1000; step++) crash.leaveBreadcrumb(`step ${step}`);
  const trail = globalThis.__device?.crash?.breadcrumbs ?? [];
  expect(trail.at(-1)).toBe("step 999");
  expect(trail.length).toBeLessThan(500);
});
