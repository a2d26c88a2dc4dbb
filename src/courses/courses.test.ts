/*
 * Checks the functions that convert the school's answers and the store bundles behind completions,
 * playback positions, enrolment, authors, attachments and reviews. The conversion tests call a
 * function with a small literal and compare the result. The store tests pass bundles and often a
 * mock server function to `openCourses`, dispatch actions or call `do…` methods, and then read
 * selectors or the requests recorded in `sent`. Requests that a bundle starts by itself run
 * asynchronously, so a test awaits `settle` before it looks at their effects. Stored values
 * outlive a store, which lets a second `openCourses` act as a restart of the app.
 */
import { cacheVersions, network_actions } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { persistBundle } from "@/core/persist";
import { persist } from "@/core/storage";
import { navigationBundle } from "@/navigation";
import { attachmentBundle } from "./bundles/attachmentBundle";
import { authorsBundle } from "./bundles/authorsBundle";
import { courseCompletionStatsBundle } from "./bundles/courseCompletionStatsBundle";
import { enrollmentBundle } from "./bundles/enrollmentBundle";
import { resumeMediaBundle } from "./bundles/resumeMediaBundle";
import { reviewBundle } from "./bundles/reviewBundle";
import { ratingShares } from "./bundles/reviews";
import { unsentCompletionsBundle } from "./bundles/unsentCompletionsBundle";
import { courseAnalyticsActions, reviewApiAtions } from "./constants";
import { type QuizAnswer, setMockTestDetails } from "./conversion/mockTests";
import { calaculateTopicsAnalytics } from "./conversion/topicAnalytics";
import { FindMockTestStatus, validityCheck } from "./status/productStatus";
import { openCourses, settle } from "./testing/openCourses";
import { setPlayTimeRestrictions, updateRemainingCourseTime } from "./watch-time/playTime";
import { decryptData, encryptData } from "./watch-time/scramble";

beforeEach(() => {
  for (const name of ["log", "warn", "error"] as const) jest.spyOn(console, name).mockImplementation();
});
// This also puts back `Date.now` if the test that moves the clock fails before its own
// `mockRestore`.
afterEach(() => jest.restoreAllMocks());

/**
 * Two attempts add up to a `totalTimeSpent` of 120, because each takes 60 unless `more` overrides
 * it.
 */
const attempt = (score: number, more = {}) => ({ score, status: 2 as const, time_taken: 60, ...more });
/**
 * With 20 marks, a score of 12 is 60 % and a score of 18 is 90 %.
 */
const quiz = (more: Partial<QuizAnswer>): QuizAnswer => ({ id: 1, marks: 20, ...more });

describe("tests of a product", () => {
  test("have the results of the first and the latest attempt, unless they are still being evaluated", () => {
    const of = (test: QuizAnswer) => setMockTestDetails([test], {}).mockTestDetails[1];
    expect(of(quiz({ user_quiz_data: [attempt(12), attempt(18)] }))).toMatchObject({
      firstAttemptPercent: 60,
      latestAttemptPercent: 90,
      latestAttemptScore: 18,
      totalTimeSpent: 120,
      mockTestStatus: 100,
    });
    // The score of 12 must not show up as 60 % while a question awaits evaluation. The flag tells
    // this 0 apart from a real one.
    expect(of(quiz({ user_quiz_data: [attempt(12, { qn_eval_pending: 1 })] }))).toMatchObject({
      firstAttemptPercent: 0,
      firstAttemptIsUnderEvaluation: true,
    });
    // Dividing 3 by 0 marks would give Infinity, so a test without marks has to report 0.
    expect(of(quiz({ marks: 0, user_quiz_data: [attempt(3)] })).latestAttemptPercent).toBe(0);
    // Broken JSON becomes an empty object instead of an exception that would stop the conversion.
    expect(of(quiz({ quiz_config: "{x" })).quizConfig).toEqual({});
  });

  test("count towards a topic's average only if they have a duration", () => {
    const tests = [
      quiz({ duration: 60, user_quiz_data: [attempt(16)] }),
      quiz({ id: 2, user_quiz_data: [attempt(8)] }),
    ];
    // The attempts reach 80 % and 40 %. Only the test with a duration counts for `avgPercent`,
    // which stays 80, while `userAvgPercent` is the mean of both, 60.
    expect(calaculateTopicsAnalytics(setMockTestDetails(tests, {}))).toMatchObject({
      avgPercent: 80,
      userAvgPercent: 60,
    });
  });

  test.each([
    [undefined, undefined, 2],
    [-1, undefined, 2],
    [-2, -1, 5],
    [undefined, -1, 5],
    [1, 2, 4],
  ])("with a start in %s and an end in %s hours have the status %i", (start, end, status) => {
    // A missing hour becomes null, which means no limit on that side. An end in the past gives 5
    // with or without a start, and a missing start counts as already begun.
    const at = (hours?: number) => (hours === undefined ? null : Date.now() + hours * 3_600_000);
    expect(FindMockTestStatus(at(start), at(end))).toBe(status);
  });
});

test.each([
  [346, "Valid for 346 days"],
  [365, "Valid for 1 Year"],
  [400, "Valid for 1.1 years"],
  [1, "Valid for 1 day"],
])("formats %i days as %s", (days, text) => {
  // 400 / 365 is about 1.096, which is shown with one decimal.
  expect(validityCheck(days, false)).toBe(text);
});

describe("play time", () => {
  const answer = { total_allocated_time: 3600, paid_av_playtime: 1000, is_bought: true };
  test.each([
    [{ remainingAllocatedTime: 2000, totalAllocatedPlayTime: 3600 }, 2000, 1600],
    [{ remainingAllocatedTime: 2700, totalAllocatedPlayTime: 3600 }, 2600, 1000],
    [{ remainingAllocatedTime: 0, totalAllocatedPlayTime: 3600 }, 0, 3600],
    [{ remainingAllocatedTime: 5, totalAllocatedPlayTime: 7200 }, 2600, 1000],
  ])("with the phone's own count %j leaves %i seconds", (record, remaining, consumed) => {
    // The server's count leaves 3600 - 1000 = 2600 seconds. The smaller of this and the phone's
    // own count applies, so 2000 wins but 2700 doesn't, and a stored 0 is a real count, not a
    // missing one. The record with a total of 7200 is ignored because it belongs to a different
    // allocation.
    const allowance = setPlayTimeRestrictions(answer, true, record);
    expect([allowance.remainingAllocatedTime, allowance.consumedPlayTime]).toEqual([remaining, consumed]);
  });

  test("stops at 0, and decreases only when a buyer plays audio or video", () => {
    const coursePlayTimeRestrictionDetails = {
      remainingAllocatedTime: 90,
      isPlayTimeRestrictionEnabled: true,
    };
    const courses = { 512: { courseDetails: { coursePlayTimeRestrictionDetails } } } as never;
    const left = (report: object) =>
      updateRemainingCourseTime(courses, { courseId: 512, timeWatched: 120, ...report } as never)[512]
        .courseDetails?.coursePlayTimeRestrictionDetails.remainingAllocatedTime;
    // Watching 120 seconds with 90 left ends at 0, not at -30. The trial report and the one with
    // media type 6 leave the 90 untouched.
    expect([left({ mediaType: 1 }), left({ mediaType: 1, isTrial: true }), left({ mediaType: 6 })]).toEqual([
      0, 90, 90,
    ]);
  });

  test("is the same after it was stored and read", () => {
    const record = { remainingAllocatedTime: 1800, totalAllocatedPlayTime: 3600 };
    const scrambled = encryptData(record, "512:", true) as string;
    expect(scrambled).toMatch(/^[0-9a-f]+$/);
    expect(decryptData(scrambled, "512:", true)).toEqual(record);
  });
});

describe("completed lessons", () => {
  // The tests share one storage, and a completion left in it could turn up in the list of the next
  // store.
  afterEach(() => {
    for (const key of ["unsentCompletions", "courseCompletionStats"]) void persist.removeKey(key);
  });
  const lesson = (lesson_id: number) => ({ course_id: 512, lesson_id, section_id: 3 });

  test("are fetched once, with the latest first", async () => {
    // The mock tells requests apart by their body: marking a lesson as completed sends one,
    // fetching the list doesn't.
    const { store, sent } = openCourses([courseCompletionStatsBundle], (_url, body) =>
      body ? { section_id: 3 } : { stats: [lesson(5), lesson(7)] },
    );
    await settle();
    expect(store.selectCurrentCourseCompletionStats()).toEqual([5, 7]);
    // Lesson 7 is already in the list, so completing it again moves it to the front instead of
    // adding a duplicate.
    await store.doMarkLessonAsComplete(7, 512, true);
    expect(store.selectCurrentCourseCompletionStats()).toEqual([7, 5]);
    await store.doMarkLessonAsIncomplete(5, 512);
    expect(store.selectCurrentCourseCompletionStats()).toEqual([7]);
    expect(sent.map(({ method }) => method)).toEqual(["get", "post", "delete"]);
  });

  test("are not fetched again if there are none", async () => {
    const { store, sent } = openCourses([courseCompletionStatsBundle], () => ({ stats: [] }));
    await settle();
    // An empty list must count as loaded; otherwise this action could trigger another request.
    store.dispatch({ type: "APP_IDLE" });
    await settle();
    expect(sent).toHaveLength(1);
  });

  test("are still fetched after one lesson was completed while the list was missing", async () => {
    let isDown = true;
    const { store, sent } = openCourses([courseCompletionStatsBundle], (_url, body) => {
      if (body) return { section_id: 3 };
      if (isDown) throw "No network";
      return { stats: [lesson(5)] };
    });
    await settle();
    isDown = false;
    // The first request for the list has failed, so this completion must not make a list of one
    // lesson pass for the loaded one. The second "get" brings [5], and lesson 9, which the server
    // has accepted, isn't added to it.
    await store.doMarkLessonAsComplete(9, 512, false);
    await settle();
    expect(sent.filter(({ method }) => method === "get")).toHaveLength(2);
    expect(store.selectCurrentCourseCompletionStats()).toEqual([5]);
  });

  test("are merged with the stored list if they are added before the list has loaded", async () => {
    const { COURSE_COMPLETION_STATS_VERSION: version } = cacheVersions;
    await persist.setValue("courseCompletionStats", { 512: [5, 7] }, version);
    let breakOff = () => {};
    // This promise stays open until `breakOff` rejects it, which keeps the request for the list
    // pending while lesson 9 is completed. After the failure, the stored 5 and 7 must still be
    // there behind the new 9.
    const list = new Promise((_, reject) => {
      breakOff = () => reject("No network");
    });
    const { store } = openCourses([courseCompletionStatsBundle, persistBundle], (_url, body) =>
      body ? { section_id: 3 } : list,
    );
    await settle();
    await store.doMarkLessonAsComplete(9, 512, false);
    breakOff();
    await settle();
    expect(store.selectCurrentCourseCompletionStats()).toEqual([9, 5, 7]);
  });

  test("that were not sent yet are kept when the list loads", async () => {
    const open = () =>
      openCourses([courseCompletionStatsBundle], (_url, body) => {
        if (body) throw "No network";
        return { stats: [lesson(5)] };
      }).store;
    // The first store can't send lesson 9 and is then abandoned, as if the app had been closed.
    // The second one gets [5] from the server and has to put the unsent 9 in front, or the learner
    // would lose the completion.
    await open().doMarkLessonAsComplete(9, 512, false);
    const later = open();
    await settle();
    expect(later.selectCurrentCourseCompletionStats()).toEqual([9, 5]);
  });

  /** Opens the store with a mocked server. Requests that mark a lesson as completed fail while `failure` is set. */
  const openFailing = (school: { failure: number }) => {
    const app = openCourses([courseCompletionStatsBundle, unsentCompletionsBundle], (_url, body) => {
      // The mock reads `school` at each request, so a test can change `failure` while the store is
      // open. While it is set, requests for the list fail too.
      if (school.failure) throw { error: { errorCode: school.failure, errorMessage: "No" } };
      return body ? { section_id: 3 } : { stats: [] };
    });
    const marks = () => app.sent.flatMap(({ method, body }) => (method === "post" ? [body] : []));
    return { ...app, marks };
  };

  test.each([
    ["no network", 600],
    ["a server error", 500],
    ["a captive portal", 602],
    ["an expired session", 401],
  ])("added with %s are stored at once, and sent later", async (_, failure) => {
    const school = { failure };
    const { store } = openFailing(school);
    await settle();
    // The call resolves without an error, and the lesson counts as completed although its request
    // has failed.
    expect(await store.doMarkLessonAsComplete(9, 512, false)).toBeUndefined();
    expect(store.selectCurrentCourseCompletionStats()).toEqual([9]);

    // The app restarts while the school's server still fails.
    const later = openFailing(school);
    await settle();
    // `later` records its own requests, so this one is the attempt that the restarted app makes
    // from the stored completion.
    expect(later.marks()).toHaveLength(1);
    // Each time the network returns, the completion is sent again, until the server has accepted it.
    for (school.failure of [500, 0, 0]) {
      // The loop assigns each value to `school.failure` itself. The first pass fails with 500, the
      // second is accepted and the third must send nothing, so together with the attempt at the
      // start there are 3 requests.
      later.store.dispatch({ type: network_actions.ONLINE, connType: "wifi" });
      await settle();
    }
    expect(later.marks()).toHaveLength(3);
    expect(later.marks()[2]).toMatchObject({ lesson_id: 9 });
  });

  test("are sent again after a server error, but not after a rejection", async () => {
    const school = { failure: 500 };
    const { store, marks } = openFailing(school);
    await settle();
    await store.doMarkLessonAsComplete(9, 512, false);
    school.failure = 404;
    // A 404 is final for this lesson: the call returns the message, and lesson 8 is neither listed
    // nor kept for another attempt.
    expect(await store.doMarkLessonAsComplete(8, 512, false)).toEqual({ message: "No" });
    expect(store.selectCurrentCourseCompletionStats()).toEqual([9]);

    school.failure = 0;
    const start = Date.now();
    const clock = jest.spyOn(Date, "now");
    for (const seconds of [30, 70, 140]) {
      // Moving `Date.now` forward makes a retry that depends on elapsed time due without real
      // waiting. Over the three idle moments, lesson 9 goes out exactly once more, because the
      // server then accepts it.
      clock.mockReturnValue(start + seconds * 1000);
      store.dispatch({ type: "APP_IDLE" });
      await settle();
    }
    clock.mockRestore();
    expect(marks()).toMatchObject([{ lesson_id: 9 }, { lesson_id: 8 }, { lesson_id: 9 }]);
  });
});

describe("playback positions", () => {
  // With the defaults, the stored link is `?link:0:12.5:moss`, made of the slide, the video time
  // and the key.
  const report = (lessonId: number, fileId = 1, seconds = 12.5) => ({
    type: courseAnalyticsActions.COURSE_TIME_CONSUMED,
    data: {
      bundleId: 0,
      isTrial: false,
      timeWatched: 5,
      courseId: 512,
      lessonId,
      fileId,
      mediaType: 1,
      currentPosition: { currentSlide: 0, currentVideoTime: seconds, key: "moss" },
    },
  });

  test("are stored for each file, and a report causes no re-render", async () => {
    const { store } = openCourses([resumeMediaBundle()]);
    await settle();
    const before = store.selectResumeMediaPositionData();
    store.dispatch(report(88));
    store.dispatch(report(88, 2, 3));
    const all = store.selectResumeMediaPositionData();
    // The lesson's own link is that of the file reported last, while `filePositions` keeps one for
    // each file.
    expect(all["512.88"].link).toBe("?link:0:3:moss");
    expect(all["512.88"].filePositions).toEqual({
      1: { link: "?link:0:12.5:moss" },
      2: { link: "?link:0:3:moss" },
    });
    store.dispatch(report(88, 2, 9));
    // `toBe` compares identity. File 2 has moved from 3 to 9, but the selector still returns the
    // same object, so a component that compares by reference doesn't render again.
    expect(store.selectResumeMediaPositionData()).toBe(all);
    expect(before).toEqual({});
  });

  test("are deleted for the lesson that was played longest ago if there are too many", async () => {
    const { store } = openCourses([resumeMediaBundle()]);
    await settle();
    for (let lessonId = 1; lessonId <= 2000; lessonId++) store.dispatch(report(lessonId));
    // Playing lesson 1 again moves it to the end. Lesson 2 is now the oldest, and the new lesson
    // 2001 pushes it out of the 2000 entries.
    store.dispatch(report(1));
    store.dispatch(report(2001));
    // A key such as `512.3` isn't an integer key, so `Object.keys` lists the entries in insertion
    // order, which here is the order of playing.
    const keys = Object.keys(store.selectResumeMediaPositionData());
    expect([keys.length, keys[0], keys.at(-1)]).toEqual([2000, "512.3", "512.2001"]);
    expect(store.selectResumeMediaLastLessonForCourse()).toBe(2001);
  });

  test("are read again when the player is opened again, and not during playback", async () => {
    const { store } = openCourses([resumeMediaBundle(), navigationBundle()]);
    await settle();
    const visit = (navigationId: number) => store.dispatch(navigated("lessonPlayer", { navigationId }));
    const position = () => store.selectResumeMediaCurrentLessonPosition()?.link;
    store.dispatch(report(88));
    visit(1);
    expect(position()).toBe("?link:0:12.5:moss");
    // The new position is stored, but the selected one stays at 12.5 during visit 1, even after an
    // event with the same navigation id. The new id of visit 2 makes the selector take the stored
    // 400.
    store.dispatch(report(88, 1, 400));
    store.doSendSubNavChangeEvent(1, {});
    expect(position()).toBe("?link:0:12.5:moss");
    visit(2);
    expect(position()).toBe("?link:0:400:moss");
  });
});

test("an author without links has empty texts", async () => {
  const { store } = openCourses([authorsBundle()], () => [
    { id: 3, name: "Ada", bio: null, social_links: null },
  ]);
  await store.doFetchAuthors(512);
  expect(store.selectCurrentAuthorData()?.authorsData).toMatchObject([
    { authorName: "Ada", bio: "", youtube: "", whatsapp: "", telegram: "" },
  ]);
});

test("attachments are always requested with their own action", async () => {
  const { store, sent } = openCourses([attachmentBundle], () => ({ content_signed_url: "https://c.test/*" }));
  await store.doFetchAttachmentForLesson({ course_id: 512, lesson_id: 88, action: 5 } as never);
  // The caller passes 5, but the request must carry 11, so the action in the argument has no
  // influence.
  expect(sent[0].body).toMatchObject({ action: 11 });
  expect(store.selectAttachmentData().contentSignedUrl).toBe("https://c.test/*");
});

describe("a learner who wanted to enrol before signing in", () => {
  const go = (prevScreen: string, currentScreen: string) => navigated(currentScreen, { prevScreen });

  test("is enrolled once after signing in, but not if they have left the product", async () => {
    const { store, facts, sent } = openCourses([enrollmentBundle]);
    facts.selectSharedIsUserLoggedIn = false;
    store.doSetUserEnrollAction(512, 1, [9], 101);
    // Going to the sign-in screen keeps the wish to enrol, and coming back signed in fulfils it.
    // The login fact therefore has to change before the second navigation.
    store.dispatch(go("courseDetails", "signin"));
    facts.selectSharedIsUserLoggedIn = true;
    store.dispatch(go("signin", "courseDetails"));
    await settle();
    expect(sent).toHaveLength(1);
    expect(sent[0]).toMatchObject({ url: expect.stringMatching(/\/512$/), body: { pricing_id: 101 } });
    store.doSetUserEnrollAction(512, 1);
    // Leaving for the store resets the course id to 0, so a later sign-in finds no course to enrol
    // in.
    store.dispatch(go("courseDetails", "store"));
    expect(store.selectAutoEnrollmentData().courseId).toBe(0);
  });
});

describe("reviews", () => {
  test("have the percentage of ratings for each number of stars", () => {
    // A rating of 4.5 counts as five stars, which makes 3 of 4 ratings, or 75 %.
    expect(ratingShares({ "5.0": 2, "4.5": 1, "1.0": 1 })).toMatchObject({
      total: 4,
      shares: { five: 75, one: 25 },
    });
    const { shares } = ratingShares({ "5.0": 1, "4.0": 7 });
    // The exact shares are 12.5 and 87.5. Both are rounded up, so the shares can add up to 101.
    expect(shares).toMatchObject({ five: 13, four: 88 });
    // The screen shows the percentages in this order.
    expect(Object.keys(shares)).toEqual(["five", "four", "three", "two", "one"]);
    expect(ratingShares(null).total).toBe(0);
  });

  test("can be deleted even if the response to an earlier attempt was lost", async () => {
    const gone = { error: { errorCode: 404, errorMessage: "There is no such review" } };
    const { store } = openCourses([reviewBundle], (url) => {
      // The review is already gone from the server, which is the result the learner wanted, so a
      // 404 has to count as success.
      if (url.endsWith("/9")) throw gone;
      return { reviews: [], my_review: null, summary: {} };
    });
    const draft = { course_id: 512, userName: "Maya", comment: "", rating: 4, reviewId: 9 };
    expect(await store.doDeleteReview(draft)).toBeUndefined();
  });

  test("of another product in a late response don't replace the current ones", async () => {
    const { store, facts } = openCourses([reviewBundle], () => ({ reviews: [], summary: {} }));
    await store.doFetchReviews(512, 1, 10, "Maya", 101);
    facts.selectCurrentCourseId = 513;
    await store.doFetchReviews(513, 1, 10, "Maya", 101);
    const response = {
      reviews: [],
      summary: { page_number: 1, total_matched_pages: 1, total_matched_records: 0 },
    };
    // Dispatching the success by hand fixes the order: the answer for product 512 arrives after
    // 513 has become the current one.
    store.dispatch({
      type: reviewApiAtions.REVIEW_API_SUCCESS,
      courseId: 512,
      response,
      userId: 101,
      userName: "",
    });
    expect(store.selectCurrentReviewData()?.allReviews).toEqual([]);
  });

  test("start with the learner's own review, also after it was written, changed or deleted", async () => {
    const summary = { page_number: 1, total_matched_pages: 1, total_matched_records: 2 };
    const mine = { id: 9, user_id: 101, comment: "100%", rating: 4 };
    const other = { id: 8, user_id: 121, comment: "a%20b", rating: 5, user: { name: "Ben" } };
    // A request with a body is the update, one without a body to a URL ending in `/9` is the
    // deletion, and the rest ask for the list.
    const { store } = openCourses([reviewBundle], (url, body) =>
      body
        ? { ...mine, comment: "new" }
        : url.endsWith("/9")
          ? {}
          : { reviews: [other, mine], my_review: mine, summary },
    );
    const comments = () => store.selectCurrentReviewData()?.allReviews?.map(({ comment }) => comment);
    await store.doFetchReviews(512, 1, 10, "Maya", 101);
    // The learner's review is in both `reviews` and `my_review` but is shown once, in first place.
    // `a%20b` is decoded to `a b`, while `100%`, which isn't a valid escape sequence, is kept as
    // it is.
    expect(comments()).toEqual(["100%", "a b"]);
    const draft = { course_id: 512, userName: "Maya", comment: "new", rating: 4, reviewId: 9 };
    expect(await store.doUpdateReviews(draft)).toBeUndefined();
    expect(comments()).toEqual(["new", "a b"]);
    await store.doDeleteReview(draft);
    expect(comments()).toEqual(["a b"]);
    expect(store.selectCurrentReviewData()).toMatchObject({ isCurrentUserReviewed: false, fetchStatus: 2 });
  });
});
