/*
 * Checks how a learner or visitor chooses a segment and what the app does when that fails or there
 * is nothing to choose. The tests switch to the "segments" scene before the app opens. From there
 * they prepare a failing request or an empty list and follow the pages as a user would.
 */
import { openSignedIn } from "./learner";
import { expect, expectMessage, test } from "./support";

test("a visitor chooses a segment, sees its products, and isn't asked again", async ({
  app,
  school,
  page,
}) => {
  school.scene("segments");
  school.fault({ kind: "status", path: "/learner/v11/segment", status: 500, times: 1 });
  await app.open();
  await page.getByRole("button", { name: "Try Again" }).click();
  await page.getByText("University entrance").click();
  await page.getByRole("button", { name: "Next" }).click();
  // The choice takes two steps, and the first one alone must not be enough to save.
  await expect(page.getByRole("button", { name: "Save" })).toBeDisabled();
  await page.getByText("Languages and humanities").click();
  await page.getByRole("button", { name: "Save" }).click();
  await expectMessage(page, "You have successfully enrolled to Languages and humanities!");
  await expect(page.getByText("Courses").first()).toBeVisible();
  // A second start goes straight to the products, so the choice must have been kept.
  await app.open();
  await expect(page.getByText("Courses").first()).toBeVisible();
  const asked = school.requests({ path: "/learner/v17/courses/" }).map(({ query }) => query);
  // Looks at the latest product request. The id is compared as text because it comes from the
  // query.
  expect(asked.at(-1)).toMatchObject({ segment_id: "22" });
});

test("a rejected change of the segment shows an error and keeps the page open", async ({
  app,
  school,
  page,
}) => {
  school.scene("segments");
  await openSignedIn(app, school);
  // Fails the change itself and not the loading of the segments, so the page can still be filled
  // in and saved.
  school.fault({ kind: "status", method: "PATCH", path: "/learner/v11/segment", status: 500 });
  await page.getByRole("button", { name: /menu/i }).first().click();
  await page.getByText("Switch Segment").click();
  await expect(page.getByText("You are currently in Years 11 and 12 (School years) segment.")).toBeVisible();
  await page.getByText("Just for me").click();
  await page.getByRole("button", { name: "Save" }).click();
  await expectMessage(page, "The school's server has a problem. Please try again.");
});

test("a school that requires a segment but has none can be used without one", async ({
  app,
  school,
  page,
}) => {
  school.scene("segments");
  // Emptied before the app opens, so that its first request already finds no segments.
  Object.assign(school.data().segments, { all: [], order: null });
  await app.open();
  await expect(page.getByText("Reading the Weather").filter({ visible: true }).first()).toBeVisible();
  await page.getByRole("tab", { name: "Learn" }).click();
  await expect(page.getByRole("button", { name: "Sign In", exact: true })).toBeVisible();
});
