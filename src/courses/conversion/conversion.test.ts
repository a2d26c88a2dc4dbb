/*
 * Checks the conversion from the server's format end to end: most cases build a response with
 * courseAnswer and lessonAnswer, change a few fields and run it through setCourseDetails. The
 * helpers for access, signed addresses and test slides are also called directly. Cases that depend
 * on the current time compute their dates relative to now, while the release schedule sends its
 * own current_time and so uses fixed dates.
 */
import { checkRootPathForMedia } from "../lesson-files/contentFolder";
import { courseAnswer, lessonAnswer } from "../testing/products";
import { checkIsCourseExpired, getBundleType, setSubscriptionAccessDetails } from "./access";
import type { MemberAnswer, ProductAnswer } from "./answers";
import { setCourseDetails } from "./courseDetails";
import { setQueryParams } from "./signedAddresses";
import { readTestSlideName } from "./testSlides";

/**
 * Silences the warnings about invalid JSON and records them, so that a test can count them.
 */
const warnings = jest.spyOn(console, "warn").mockImplementation();
// Clears the recorded calls but keeps the silent implementation. Without this, the count of one
// warning below would depend on the tests that ran before.
beforeEach(() => warnings.mockClear());
afterAll(() => jest.restoreAllMocks());

/**
 * Overrides replace whole fields of the default course, so a test that passes lessons gets exactly
 * those lessons.
 */
const convert = (more: Partial<ProductAnswer>) => setCourseDetails(courseAnswer(more));
/**
 * An hour has 3,600,000 milliseconds. Negative hours give a time in the past.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();

describe("a syllabus", () => {
  test("lists only sections with visible lessons, and only the ids of hidden lessons", () => {
    const { sections, lessons, totalLessons } = convert({
      lessons: [
        lessonAnswer(87, { is_trial: true, pdf_file_name: '[{"name":"a"}]' }),
        lessonAnswer(91, { section_id: 4, hide_lesson: 1 }),
      ],
    });
    // Section 4 contains only the hidden lesson 91, so it isn't listed, although its details still
    // exist with an empty list of lessons.
    expect(sections?.sectionIds).toEqual([3]);
    expect(sections?.sectionDetails[3]).toMatchObject({ attachmentCount: 1, freeLessonCount: 1 });
    expect(sections?.sectionDetails[4].lessonIds).toEqual([]);
    // The total is 2 because it also counts the hidden lesson.
    expect([lessons?.lessonIds, lessons?.totalHiddenLessonsIds, totalLessons]).toEqual([[87], [91], 2]);
  });

  // Covers three kinds of bad content: text that can't be parsed, the valid JSON "null" where a
  // list is expected, and a list whose only entry is null.
  test("ignores invalid JSON in a lesson", () => {
    const { lessons, hasAttachments } = convert({
      lessons: [
        lessonAnswer(87, { lesson_data: '[{"src', pdf_file_name: null }),
        lessonAnswer(88, { pdf_file_name: "null" }),
        lessonAnswer(91, { lesson_data: "[null]" }),
      ],
    });
    expect(lessons?.lessonDetails[87].slides.slideIds).toEqual([]);
    expect(lessons?.lessonDetails[91].slides.slideIds).toEqual([]);
    expect(lessons?.lessonDetails[88].slides.slideIds).toEqual([0]);
    expect(hasAttachments).toBe(false);
    // Only the truncated text causes a warning. "null" and "[null]" parse without an error and are
    // handled afterwards.
    expect(warnings).toHaveBeenCalledTimes(1);
  });

  test("locks lessons and their files until their scheduled release", () => {
    // Both lessons get the same files, so the results differ only through the schedule.
    const attached = { pdf_file_name: '[{"name":"a"}]', slides: [{ src_type: 3, src: "Moss.pdf" }] };
    const { lessons, hasAttachments, sections } = convert({
      lessons: [lessonAnswer(87, attached), lessonAnswer(88, attached)],
      drip_data: { dripping_data: '{"87":3}', start_time: "2026-03-10T09:00:00" },
      current_time: "2026-03-12T09:00:00",
    });
    // Three days after 10 March is 13 March, and the server's clock says 12 March, so the lesson
    // is one day short of its release.
    expect(lessons?.lessonDetails[87]).toMatchObject({
      dripData: { releaseDate: "Mar 13 '26", isReleased: false },
      attachmentUrls: [],
      hasDownloadableSlides: false,
    });
    // Lesson 88 isn't in the schedule. Its release time can't be computed, which gives an empty
    // date and keeps it locked.
    expect(lessons?.lessonDetails[88].dripData).toMatchObject({ releaseDate: "", isReleased: false });
    // Neither lesson is released, so their attachments must not show up in the totals either.
    expect([hasAttachments, sections?.sectionDetails[3].attachmentCount]).toEqual([false, 0]);
  });

  test.each([
    [undefined, [false, false]],
    [[], [true, true]],
    [
      [{ content_id: 87, unlocks_at: "2026-01-01" }, { content_id: 88 }],
      [false, true],
    ],
  ])("on a sequential path with %j unlocked has the locked lessons %j", (unlocked_content, locked) => {
    // The missing list leaves both lessons open and the empty one locks both. In the third case,
    // lesson 88 is in the list but has no time, so it stays locked.
    const { lessons } = convert({ sequential_learning_enabled: true, unlocked_content });
    expect([87, 88].map((id) => lessons?.lessonDetails[id].isLessonLocked)).toEqual(locked);
  });

  test("encodes a test in its slide's file name, and uses a placeholder if the test doesn't exist", () => {
    // The two ids differ on purpose: the slide refers to resource_quiz_id, but the file name must
    // start with id.
    const quizzes = [{ id: 6301, resource_quiz_id: 9, marks: 20, start_time: "2026-03-12T09:00:00+05:30" }];
    // The addresses are text while resource_quiz_id is a number, so the lookup has to match "9"
    // with 9. No test has the number 10.
    const slides = [
      { src_type: 7, src: "Roots & Shoots 50%", url: "9" },
      { src_type: 7, src: "Gone", url: "10" },
    ];
    const { lessons } = convert({ quizzes, lessons: [lessonAnswer(87, { slides, lesson_type: 5 })] });
    const [first, second] = Object.values(lessons?.lessonDetails[87].slides.slideDetails ?? {});
    expect(first.fileName).toMatch(/^6301\.test\?name=.*&maxRetakesAllowed=0&$/);
    // The name contains an ampersand and a percent sign, which would break the query string if
    // they weren't encoded. All values come back as text, so a missing end date reads "null" and
    // the marks read "20".
    expect(readTestSlideName(first.fileName)).toMatchObject({
      name: "Roots & Shoots 50%",
      scheduleStartDate: "2026-03-12T09:00:00+05:30",
      scheduleEndDate: "null",
      marks: "20",
    });
    expect(second.fileName).toBe("aaa.test");
  });

  test.each([
    ["an open webinar", { provider: 11, status: 2, end_time: inHours(1) }, 21],
    ["one that was cut short", { provider: 11, status: 3, end_time: inHours(1) }, 8],
    ["one that is over", { provider: 11, status: 2, end_time: inHours(-1) }, 8],
    ["a meeting without a recording", { provider: 7, end_time: inHours(-1), lesson_data: null }, 21],
    ["a stream without a recording", { lesson_type: 10, lesson_data: "[]" }, 22],
  ])("shows the right kind of slide for %s", (_name, live, kind) => {
    // The row is spread after lesson_type, so the last row can replace type 7 with type 10.
    const { lessons } = convert({ lessons: [lessonAnswer(87, { lesson_type: 7, ...live })] });
    expect(lessons?.lessonDetails[87].slides.slideDetails[0].fileType).toBe(kind);
  });
});

test("a batch doesn't count tracks as free products, and groups its products by kind", () => {
  const member = (id: number, course_type: MemberAnswer["course_type"]) => ({
    id,
    course_type,
    is_free: true,
    lesson_count: 4,
  });
  // All three members are free, so the two totals below differ only through the type of the
  // product that contains them.
  const members = { bundle_courses: [member(1, 1), member(2, 16), member(3, 4)], lessons: null };
  expect(convert({ ...members, course_type: 17 }).numberOfFreeCourses).toBe(2);
  const bundle = convert({ ...members, course_type: 3 });
  expect(bundle.numberOfFreeCourses).toBe(3);
  // The four lessons of member 3 are reported as tests, because its type belongs to the test
  // series.
  expect(bundle.bundleCourses.testSeries.testSeriesDetails?.[3]).toMatchObject({
    testCount: 4,
    lessonCount: 0,
  });
  expect([bundle.bundleCourses.allBundleCoursesIds, bundle.lessons]).toEqual([[1, 2, 3], null]);
});

describe("access", () => {
  test("by subscription lasts one day longer than access to a single course", () => {
    // Twelve hours past the end is within the extra day of a subscription tier, but too late for
    // the single course, which gets the same values.
    const ended = { is_bought: true, end_date: inHours(-12) };
    const access = setSubscriptionAccessDetails({
      subscription_access: { subscription_id: 601, is_bought: false, end_date: inHours(50) },
      tier_access: [
        { tier_id: 602, ...ended },
        { tier_id: 603, is_bought: true, end_date: inHours(-30) },
      ],
      course_access: ended,
    });
    // Tier 603 ended 30 hours ago and is dropped. Subscription 601 is reported although it isn't
    // bought, so its id alone doesn't prove a purchase.
    expect(access).toMatchObject({ purchasedIds: [602], subscriptionId: 601, isIndividualPurchased: false });
    expect(getBundleType(true, access)).toBe("subscription_bundle");
  });

  test("lasts until the end of its last day, but access to a test ends at the exact time", () => {
    // Midnight in the local time zone, the first moment of the current day.
    const today = new Date().setHours(0, 0, 0, 0);
    expect(checkIsCourseExpired(new Date(today).toISOString())).toBe(false);
    // One millisecond before midnight belongs to yesterday, so that last day is already over.
    expect(checkIsCourseExpired(new Date(today - 1).toISOString())).toBe(true);
    // The access itself runs for another 9000 hours. The end of the test, an hour ago, decides.
    expect(checkIsCourseExpired(inHours(9000), inHours(-1))).toBe(true);
  });

  test("uses the buyers' folder for purchased files, and a separate URL for live classes", () => {
    const course = convert({ content_signed_url: "https://c.test/trial/7/trial/*?sig=1" });
    // Only the first "trial" in the path is replaced. The second one belongs to the rest of the
    // path and must survive, as must the signature.
    expect(course.paidContentSignedUrl).toBe("https://c.test/paid/7/trial/*?sig=1");
    // This course has no live address, so the query comes from the content address. The next check
    // adds a live address and expects its query instead.
    expect(setQueryParams(course, 2, false)).toBe("sig=1");
    expect(setQueryParams({ ...course, liveContentSignedUrl: "https://l.test/*?sig=2" }, 1, false)).toBe(
      "sig=2",
    );
  });

  test.each([
    ["https://c.test/sdrm/resources/1", "sdrm"],
    ["https://c.test/resources/1", "resource"],
    ["/sdrm/1", "ndrm"],
    [null, "ndrm"],
  ])("to %s is requested for the folder %s", (address, folder) => {
    // A path without a host counts as "ndrm" even if it contains "sdrm", and so does a missing
    // address.
    expect(checkRootPathForMedia(address)).toBe(folder);
  });
});

test.each([
  [undefined, undefined],
  [null, undefined],
  [false, false],
  [true, true],
])("a bundle that sends %s for discussions and notes has the value %s", (sent, known) => {
  const { isDiscussionEnabled, isNotesEnabled } = convert({
    is_disscussion_enabled: sent as boolean,
    is_notes_enabled: sent as boolean,
  });
  // Null has to end up as undefined, not false, because false would switch the feature off for the
  // courses in the bundle.
  expect([isDiscussionEnabled, isNotesEnabled]).toEqual([known, known]);
});
