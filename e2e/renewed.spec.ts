/*
 * Checks that the app picks up data that changed on the server since it last asked, without
 * disturbing what the learner is doing. The tests load a page once, change the school's data or
 * its answers, and open a page again. Where timing matters, holdBack delays the newer answer until
 * the learner is in the middle of an edit, and calling letGo releases it.
 */
import { grant } from "../sample-school/catalog/holds";
import type { SampleSchool } from "../sample-school/index";
import { follow, holdBack, visit } from "./device";
import { openSignedIn } from "./learner";
import { expect, test } from "./support";

const added = "Came from the web";
const lesson = "home/field-biology/section/10031/lesson/1003001";

/**
 * Copies an existing note, so the new entry has the same fields, and gives it an id and a text of
 * its own. It goes to the front of the list. If no note starts with "The wagtail", nothing is
 * added.
 */
function addNote(school: SampleSchool) {
  const { entries } = school.data().notebooks;
  const note = entries.find(({ notes }) => String(notes).startsWith("The wagtail"));
  if (note) entries.unshift({ ...note, id: 53_900, notes: added });
}

function addReview(school: SampleSchool) {
  const { reviews } = school.data().courses;
  reviews.unshift({
    ...reviews[0],
    id: 55_900,
    course_id: 1003,
    user_id: 139,
    comment: added,
    approve_status: 1,
  });
}

// The fourth value is optional: the bookmarks row has none, so its test skips the click on a tab.
for (const [what, path, add, tab] of [
  ["a lesson's notes", lesson, addNote, "Bookmarks"],
  ["a course's notes", "bookmarks?courseId=1003", addNote],
  ["reviews", lesson, addReview, "More"],
] as const)
  test(`new entries since the last visit appear without reopening the page: ${what}`, async ({
    app,
    school,
    page,
  }) => {
    await openSignedIn(app, school);
    const open = async () => {
      // The wait starts before the visit and ends after the click, as either step may trigger the
      // request. Which address to wait for follows from the function that adds the entry.
      const answered = page.waitForResponse(add === addNote ? /notebooks\?/ : /reviews\?/);
      await visit(app, school, path);
      if (tab) await page.getByRole("tab", { name: tab }).click();
      await answered;
    };
    await open();
    // The first visit has loaded the old entries by now, so the new one can't be part of what the
    // app already knows.
    add(school);
    await open();
    await expect(page.getByText(added)).toBeVisible();
  });

test("a note stays open for editing while newer notes are inserted above it", async ({
  app,
  school,
  page,
}) => {
  const open = () => visit(app, school, "bookmarks?courseId=1003");
  const last = page.getByText("00:00:24");
  await openSignedIn(app, school);
  await open();
  await expect(last).toBeVisible();
  addNote(school);
  const letGo = await holdBack(page, "**/notebooks?*");
  await open();
  // The newer answer is still held back, so the note seen here comes from the earlier visit.
  await expect(last).toBeVisible();
  await page.getByRole("button", { name: "Options" }).first().click();
  await page.getByRole("button", { name: "edit" }).click();
  const field = page.getByPlaceholder("Add description");
  await field.fill("It came back twice");
  letGo();
  // Has to come before the check of the field: it shows that the newer list has been applied while
  // the form was open.
  await expect(page.getByText(added)).toBeAttached();
  await expect(field).toHaveValue("It came back twice");
  await expect(last).toBeAttached();
});

test("a note stays open for editing while a newer product list shows a purchase on another device", async ({
  app,
  school,
  page,
}) => {
  await openSignedIn(app, school);
  await expect(page.getByRole("tab", { name: "Learn" })).toBeVisible();
  await expect(page.getByText("Field Biology").first()).toBeVisible();
  // Granted after the first product list is on screen, so the next list differs from the one the
  // app has.
  grant(school.data(), { learner: 101, product: 1012, as: "purchased", endsAt: null });
  const list = "**/v17/courses/?*";
  const letGo = await holdBack(page, list);
  await app.open();
  await follow(app, `${school.settings.WEB_URL}/learn/bookmarks?courseId=1003`);
  await page.getByRole("button", { name: "Options" }).first().click();
  await page.getByRole("button", { name: "edit" }).click();
  const field = page.getByPlaceholder("Add description");
  await field.fill("It came back twice");
  // Waits from before the release, or the response could slip past.
  const told = page.waitForResponse(list);
  letGo();
  await told;
  await page.waitForTimeout(1000); // long enough for the app to apply the list
  await expect(field).toHaveValue("It came back twice");
});

test("a lesson that is new since the last visit opens from its link", async ({ app, school, page }) => {
  // Shadows the text of the same name above: here it is the id of the lesson that the first visit
  // must not see.
  const added = 1003004;
  const course = /\/courses\/1003\?/;
  await openSignedIn(app, school);
  // Passes on the server's real answer without the new lesson, as if the lesson didn't exist yet.
  await page.route(course, async (route) => {
    const response = await route.fetch();
    const { lessons, ...others } = await response.json();
    const known = lessons.filter(({ id }: { id: number }) => id !== added);
    await route.fulfill({ response, json: { ...others, lessons: known } });
  });
  await visit(app, school, lesson);
  await expect(page.getByText("9 Lessons")).toBeVisible();
  await page.unroute(course);
  // From here the course arrives complete. The path now ends in "lesson/1003004", which the app
  // hasn't seen in the first answer.
  await visit(app, school, lesson.replace("1003001", String(added)));
  await expect(page.getByText("Ten Minutes by the Pond").first()).toBeInViewport();
});
