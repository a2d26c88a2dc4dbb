/*
 * Checks the search across the whole school and the one inside a bundle, with attention to how
 * many requests the app sends. Most tests begin with openSearch, which signs in, opens the page
 * and fills the field but leaves submitting to the test. Requests are counted from the school's
 * log or, where a particular one must fail, noted by a route in the browser. Scrolling is repeated
 * in toPass blocks, because further results load at their own pace.
 */
import type { SampleSchool } from "../sample-school/index";
import { visit } from "./device";
import { openSignedIn } from "./learner";
import { type App, expect, test } from "./support";

/**
 * The focus is checked before typing, as the page is expected to place the cursor in the field by
 * itself. The field is returned so that a test can submit or replace the words.
 */
async function openSearch(app: App, school: SampleSchool, words: string) {
  await openSignedIn(app, school);
  await visit(app, school, "global-search");
  const field = app.page.getByPlaceholder("Search");
  await expect(field).toBeFocused();
  await field.fill(words);
  return field;
}

test("found lessons load page by page, stay in the list after opening one, and a failed search shows an error", async ({
  app,
  school,
  page,
}) => {
  await openSearch(app, school, "cell");
  // With a single failure, the request sent by selecting the tab would succeed, and the error
  // might never be seen there.
  school.fault({ kind: "status", method: "POST", path: "/search", status: 500, times: 2 });
  await page.getByRole("button", { name: "Search" }).click();
  await page.getByRole("tab", { name: "LESSON" }).click();
  await expect(page.getByText("The school's server has a problem. Please try again.")).toBeVisible();
  await page.getByRole("button", { name: "Search" }).click();
  await expect(page.getByText("The First Ninety Seconds")).toBeVisible();
  // The value called page is an offset that grows in steps of 10, so three pages are 0, 10 and 20.
  const askedFor = () =>
    school
      .requests({ method: "POST", path: "/learner/v1/search" })
      .map(({ body }) => (body as { search: { page: number } }).search.page);
  await expect(async () => {
    // The wheel acts on whatever is under the pointer, so the pointer is moved over the list
    // first. The short timeout below makes a failed try lead quickly to the next scroll.
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 2000);
    await expect(page.getByText("You're All Caught Up")).toBeInViewport({ timeout: 300 });
  }).toPass();
  // The first page (offset 0) is requested three times: by the first search and by the selected tab, which both fail,
  // and by the second search, which succeeds.
  expect(askedFor()).toEqual([0, 0, 0, 10, 20]);

  await page.getByText("Soil").click();
  await expect(page.getByText("You're All Caught Up")).toBeHidden();
  await page.goBack();
  await expect(page.getByText("You're All Caught Up")).toBeVisible();
  // Still five, so going back showed the loaded results and didn't ask for them again.
  expect(askedFor()).toHaveLength(5);
});

test("a failed search shows its error, and a failed further page keeps the results before it", async ({
  app,
  school,
  page,
}) => {
  const asked: string[] = [];
  // Makes two requests fail on their first attempt: the second page of "cell" and the first page
  // of "cloud". The second attempt at "cell 10" is already in the list and is let through, as are
  // all other searches.
  await page.route("**/learner/v1/search*", (route) => {
    const { keyword, page: offset } = route.request().postDataJSON().search;
    const search = `${keyword} ${offset}`;
    // Must be determined before the push, or every search would look like a repeated one.
    const isFirst = !asked.includes(search);
    asked.push(search);
    return isFirst && ["cell 10", "cloud 0"].includes(search) ? route.abort() : route.continue();
  });
  const field = await openSearch(app, school, "cell");
  await field.press("Enter");
  await page.getByRole("tab", { name: "LESSON" }).click();
  await page.getByRole("button", { name: "Try Again" }).click();
  await expect(page.getByText("The First Ninety Seconds")).toBeAttached();
  // The repeated request has to be out before the words change. Otherwise it could fall between
  // the two attempts for "cloud" and break the last check.
  await expect.poll(() => asked.filter((search) => search === "cell 10")).toHaveLength(2);
  await field.fill("cloud");
  await field.press("Enter");
  await expect(page.getByText("Something went wrong here.")).toBeVisible();
  // The error belongs to the new search, so results of the old one must not remain beside it.
  await expect(page.getByText("The First Ninety Seconds")).toHaveCount(0);
  await field.press("Enter");
  await expect(page.getByText("Cumulus")).toBeVisible();
  // No further results of the first search were requested between the two attempts.
  expect(asked.slice(asked.indexOf("cloud 0")).slice(0, 2)).toEqual(["cloud 0", "cloud 0"]);
});

test("a batch in the search results opens on the school's website, and back returns to the search", async ({
  app,
  school,
  page,
}) => {
  const field = await openSearch(app, school, "spring field");
  await field.press("Enter");
  await page.getByText("Spring Field School").last().click();
  await expect(page.frameLocator("iframe").getByText("Coming classes")).toBeVisible();
  await page.goBack();
  await expect(page.getByText("Search results for 'spring field'")).toBeVisible();
  // Opening the batch has cleared the search results, so the app requests them again.
  await expect
    .poll(() => school.requests({ method: "POST", path: "/learner/v1/search" }).length)
    .toBeGreaterThan(1);
});

test("found lessons of a bundle load page by page while scrolling", async ({ app, school, page }) => {
  await openSignedIn(app, school);
  await visit(app, school, "home/sky-and-weather");
  await page.getByRole("button", { name: "Search", exact: true }).click();
  await page.getByPlaceholder("Search in bundle").fill("cloud");
  await page.getByPlaceholder("Search in bundle").press("Enter");
  await page.getByRole("tab", { name: "LESSON (25)" }).click();
  await expect(page.getByText("Cumulus").first()).toBeVisible();
  const asked = () => school.requests({ method: "POST", path: "/learner/v1/search" }).length;
  // Selecting the tab sends no request of its own here, unlike in the search across the school.
  expect(asked()).toBe(1);
  await expect(async () => {
    await page.mouse.move(200, 500);
    await page.mouse.wheel(0, 600);
    // In steps of 10, 25 lessons take three requests: 10, 10 and 5. The count never falls, so if
    // it has gone past 3 no further try can pass.
    expect(asked()).toBe(3);
  }).toPass({ timeout: 60_000 });
  await page.getByText("You're All Caught Up").scrollIntoViewIfNeeded();
});

test("a test from the search is visible on its series' page, and a selected section stays selected", async ({
  app,
  school,
  page,
}) => {
  await openSearch(app, school, "Animals 5");
  await page.getByRole("button", { name: "Search" }).click();
  await page.getByRole("tab", { name: "LESSON" }).click();
  await page.getByText("Animals 5 | Entrance Biology Series").click();
  // A ratio of 1 asks for the whole button to be in the window, not just an edge of it.
  await expect(page.getByRole("button", { name: "Animals 5 Completed" })).toBeInViewport({ ratio: 1 });

  await page.getByRole("button", { name: /Plants.* of 4/ }).click();
  await expect(page.getByText("Plants 4")).toBeVisible();
  const animals = page.getByRole("button", { name: /Animals.* of 6/ });
  await animals.scrollIntoViewIfNeeded();
  // Measured after scrolling and before the click. Closing the other section changes the page's
  // height, and the clicked button must end up where it was, which the poll gives the layout time
  // to reach.
  const before = await animals.boundingBox();
  await animals.click();
  await expect(page.getByText("Plants 4")).toBeHidden();
  await expect.poll(() => animals.boundingBox()).toEqual(before);
});
