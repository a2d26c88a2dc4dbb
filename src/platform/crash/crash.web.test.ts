import { crash } from ".";

test("the trail of a page that stays open for long ends with the latest steps and has a limit", () => {
  for (let step = 0; step < 1000; step++) crash.leaveBreadcrumb(`step ${step}`);
  const trail = globalThis.__device?.crash?.breadcrumbs ?? [];
  expect(trail.at(-1)).toBe("step 999");
  expect(trail.length).toBeLessThan(500);
});
