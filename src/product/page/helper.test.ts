/*
 * Checks the product page's helper functions: texts for dates and status, averages of test
 * results, and the lists of lessons, bundle members and words. The clock is fixed for every test,
 * because several expected texts depend on the current time. The fixtures hold only the fields
 * that the helpers read, which is why they are cast to the full types.
 */
import type { Lesson, Lessons, MockTests, Sections } from "@/courses";
import { loadPageTexts } from "@/i18n";
import { productPageHelper as helper } from "./helper";

beforeAll(loadPageTexts);
// The time has no zone, so it is 10:00 local time. The expected texts below count from this
// moment.
beforeEach(() => jest.useFakeTimers({ now: new Date("2026-03-04T10:00:00") }));
// Restores the real clock, so that the fixed time doesn't outlast a test.
afterEach(() => jest.useRealTimers());

const { expiersOn, getExpiryTimeDetails, getOverallValidity } = helper;

// On March 4th, 14 hours remain from 10:00 to the end of the day. The day before is already
// expired, and its validity text is empty.
test.each([
  ["2026-03-03", "Expired On Mar 3rd 2026", "Expired Mar 3, 2026", ""],
  ["2026-03-04", "Expires On Mar 4th 2026", "Expires On Mar 4, 2026", "Valid for 14 hours"],
  ["2026-03-06", "Expires On Mar 6th 2026", "Expires On Mar 6, 2026", "Valid for 2 days"],
])("access until %s includes the whole day", (end, ...texts) => {
  expect([getOverallValidity(end, 30), getExpiryTimeDetails(end), expiersOn(end)]).toEqual(texts);
});

// The start lies one second ahead, so the product isn't live yet. An end equal to the current time
// already counts as over, and status 3 wins over an end in the past.
test.each([
  [{}, "Live"],
  [{ courseStartDate: "2026-03-04T10:00:01" }, ""],
  [{ courseStartDate: "2026-03-01", courseEndDate: "2026-03-05" }, "Live"],
  [{ courseEndDate: "2026-03-04T10:00:00" }, ""],
  [{ courseStatus: 3, courseEndDate: "2026-03-01" }, "Coming Soon"],
])("the status of a product with %j is %j", (product, status) => {
  expect(helper.testStatus({ courseStatus: 2, ...product })).toBe(status);
});

const attempt = (
  firstAttemptPercent: number,
  firstSubmittedStatus = 2,
  firstAttemptIsUnderEvaluation = false,
) => ({
  firstAttemptPercent,
  firstSubmittedStatus,
  firstAttemptIsUnderEvaluation,
});

// (50 + 62.5 + 62.5) / 3 is 58.333, shown as 58.33. In the second row only 12.5 counts: the others
// have status 3, are under evaluation, or have no details.
test.each([
  [[attempt(50), attempt(62.5, 4), attempt(62.5)], "58.33"],
  [[attempt(12.5), attempt(90, 3), attempt(90, 2, true), undefined], "12.5"],
  [[attempt(90, 3)], "NA"],
])("the average of the first attempts %j is %s", (tests, average) => {
  // Spreading the array into an object turns its indexes into keys, which match the ids made from
  // the same indexes.
  const mockTests = { mockTestIds: tests.map((_, id) => id), mockTestDetails: { ...tests } };
  expect(helper.calculateAvgPercent(mockTests as unknown as MockTests)).toBe(average);
});

const lesson = (id: number, lessonTag: string, more: Partial<Lesson> = {}) =>
  ({ id, lessonTag, sectionId: 7, isHidden: false, ...more }) as Lesson;

test("consecutive lessons with the same tag are grouped, and lessons without a tag come last", () => {
  // Lesson 5 has the tag of the first group but doesn't join it, because lesson 4 stands between
  // them.
  const lessons = [lesson(1, "x"), lesson(2, "x"), lesson(3, ""), lesson(4, "y"), lesson(5, "x")];
  const groups = helper.getSectionalListofAllLesson(lessons).map(({ title, data }) => [title, data.length]);
  expect(groups).toEqual([
    ["x", 2],
    ["y", 1],
    ["x", 1],
    ["", 1],
  ]);
  expect([helper.getSectionalListofAllLesson([]), helper.getSectionalListofAllLesson(null)]).toEqual([
    [],
    [],
  ]);
});

test("only the open section shows its lessons, without hidden ones", () => {
  const sectionIds = Array.from({ length: 10 }, (_, index) => index + 1);
  // Id 9 has no details and lesson 2 is hidden, so only lesson 3 is left for section 7.
  const known = [lesson(1, "", { sectionId: 1 }), lesson(2, "", { isHidden: true }), lesson(3, "")];
  const lessons = { lessonIds: [1, 9, 2, 3], lessonDetails: { 1: known[0], 2: known[1], 3: known[2] } };
  const { data } = helper.getRendererData({ sectionIds } as Sections, lessons as unknown as Lessons, 7);
  expect(data).toHaveLength(11);
  // Section 7 has row 6, so its lesson follows in row 7. Its `dataId` is 3 because the position
  // counts the skipped lessons too.
  expect(data[7]).toEqual({ type: 1, id: 3, dataId: 3, parentId: 7 });
  expect([data[0].sectionIndex, data.at(-1)?.sectionIndex]).toEqual(["01", "10"]);
});

// Id 2 is both a course and a test, and the test wins. Id 9 is unknown and is left out.
test("a bundle lists its known products in its own order", () => {
  const members = {
    allBundleCoursesIds: [5, 2, 9, 1],
    courses: { coursesDetails: { 1: "course", 2: "course" } },
    test: { testsDetails: { 2: "test" } },
    telegrams: { telegramsDetails: { 5: "group" } },
  };
  expect(helper.getproductSummariesToRender(members as never)).toEqual(["group", "test", "course"]);
});

test.each([
  ["see https://lumen.school/a_(b)|www.x.org", [0, 1, 1]],
  [" WWW.lumen.school, today", [0, 1, 0]],
  ["www. http:// lumen.school", [0, 0, 0]],
])("the links in %j", (text, expected) => {
  expect(helper.doCheckForLinksInDescription(text).map(({ isLink }) => Number(isLink))).toEqual(expected);
});
