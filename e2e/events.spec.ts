/*
 * Lets the school reject one request to /events and checks that the page visits recorded by then
 * arrive later, none of them twice. It compares requests tried with visits stored.
 */
import { passTime } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

interface Sent {
  s_event_name?: string;
  o_event_properties?: { n_nav_ts?: number };
}

test("events that were recorded while the event service was down are sent later, each only once", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  const visits = () =>
    (school.data().events as Sent[])
      .filter(({ s_event_name }) => s_event_name === "page_visit")
      .map((event) => event.o_event_properties?.n_nav_ts);
  const tries = () => school.requests().filter(({ path }) => path.startsWith("/events")).length;
  await expect.poll(() => visits().length).toBeGreaterThan(0);

  const before = { tries: tries(), visits: visits().length };
  school.fault({ kind: "status", method: "POST", path: "/events", status: 500, times: 1 });
  await page.getByRole("tab").nth(1).click();
  await passTime(app, 200);
  await page.getByRole("tab").nth(2).click();
  await expect.poll(tries).toBeGreaterThan(before.tries);
  expect(visits()).toHaveLength(before.visits);

  await passTime(app, 400);
  await page.getByRole("tab").nth(0).click();
  // The last press can account for one new visit, so a second one must stem from the time of the
  // failure.
  await expect.poll(() => visits().length).toBeGreaterThan(before.visits + 1);
  // A visit that was stored twice would repeat its n_nav_ts and make the set smaller than the
  // list.
  expect(new Set(visits()).size).toBe(visits().length);
});
