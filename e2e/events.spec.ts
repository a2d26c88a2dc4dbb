import { openSignedIn } from "./learner";
import { expect, test } from "./support";

test("what a learner did while the event service was down reaches it later, each thing once", async ({
  app,
  school,
  page,
}) => {
  school.fault({ kind: "status", method: "POST", path: "/events", status: 500, times: 1 });
  await openSignedIn(app, school);
  const tries = () => school.requests().filter(({ path }) => path.startsWith("/events")).length;
  await expect.poll(tries, { timeout: 20_000 }).toBe(1);
  await page.evaluate(() => {
    const { now } = Date;
    Date.now = () => now() + 200_000;
  });
  await page.getByRole("tab").nth(1).click();
  const names = () =>
    (school.data().events as { s_event_name?: string }[]).map((event) => event.s_event_name);
  await expect.poll(names, { timeout: 30_000 }).toContain("page_visit");
  expect(names().filter((name) => name === "active")).toHaveLength(1);
});
