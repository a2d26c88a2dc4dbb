/*
 * Tests how analytics events are built, queued, stored and sent. The first tests call the pure
 * functions with small hand-made states, while the later ones open a store with selected bundles
 * and inspect both its state and the requests collected in `sent`. Event ids are consecutive
 * numbers in string form, so an expected list of ids shows order and loss at once. Several tests
 * depend on the order of dispatches, joins and awaits, because they check what happens between two
 * of those steps.
 */
import { cacheVersions, notifications } from "@/core/constants";
import { navigated, signedIn } from "@/core/constants/testing/told";
import { persistBundle } from "@/core/persist";
import { persist } from "@/core/storage";
import type { Action, ActionType, Bundle } from "@/core/store";
import { openCourses } from "@/courses/testing/openCourses";
import { courseAnswer, productFetched } from "@/courses/testing/products";
import { buildEvents } from "./building/builders";
import { addWatchTime } from "./building/learning";
import { analyticsBundle } from "./bundles/analyticsBundle";
import { pageVisitTrackerBundle } from "./bundles/pageVisitTrackerBundle";
import { analyticsRecorder } from "./bundles/recorderBundle";
import { seoAndIdMappingBundle } from "./bundles/seoAndIdMappingBundle";
import { tavoAnalyticsData } from "./bundles/tavoAnalyticsBundle";
import type { AnalyticsEvent } from "./events/record";
import { type AnalyticsState, initialState, mergeStored, putBack, queueVisits } from "./sending/queue";

/**
 * Only the watched time and the playback position vary; the fixed ids make all reports belong to
 * the same file of the same lesson.
 */
const report = (timeWatched: number, currentVideoTime: number) => ({
  bundleId: 0,
  isTrial: false,
  courseId: 512,
  lessonId: 9031,
  fileId: 77,
  timeWatched,
  currentPosition: { currentSlide: 0, currentVideoTime },
});

const VERSION = cacheVersions.TAVO_ANALYTICS_VERSION;
// Storage outlives a single test, so events saved by one test would otherwise be loaded by the
// next.
beforeEach(() => void persist.removeKey("tavoAnalytics:data"));

test("adds up the watch time of a lesson's file in a single event", () => {
  // Times are added, 10 + 12 = 22, but the position is the furthest one reached: 30 stays although
  // the second report is at 25. The key ends with the ids of course, lesson and file, so both
  // reports land in one entry.
  const held = addWatchTime(addWatchTime({}, report(10, 30), {}), report(12, 25), {});
  expect(held["0_0_512_9031_77"].o_event_properties).toMatchObject({ n_watch_time: 22, n_max_position: 30 });
});

/** Simulates the navigation without an open page. */
const inView: Bundle = {
  name: "inView",
  selectNavigationCurrentNavId: () => 0,
  selectNavigationParams: () => ({}),
};

/**
 * The status decides between the two start events: 0 is expected to give test_started and 1
 * test_resumed.
 */
const attempt = (status: number) => ({
  testplayer: { userQuizInfo: { status, id: 9 }, testInfo: { courseId: 3 }, testId: 5 },
});
const started = { s_event_name: "test_started", o_product_properties: { n_product_id: 3, n_quiz_id: 5 } };
/** An action that contains only the data from which its analytics events are created. */
type Sketch = { [Type in ActionType]: { type: Type } & Part<StoreMessages[Type]> }[ActionType];
/**
 * Makes members optional at every depth, so a case can leave out whatever its builder doesn't
 * read. The conditional type handles each part of a union separately.
 */
type Part<Whole> = Whole extends object ? { [Member in keyof Whole]?: Part<Whole[Member]> } : Whole;

const visit: Sketch = { type: "@test/visitedQuestion", payload: { options: { currentQuestionId: 7 } } };
/**
 * The answer is stored under question 7, the id that `visit` refers to. Null must count as skipped
 * and 2 as answered.
 */
const taking = (answer: unknown) => ({
  testplayer: { testInfo: { courseId: 3 }, userAnswersbyId: { 7: { answer } }, testId: 5 },
});

// Each row holds a name, an action, the state and the expected events. In the late payment, course
// 4 and the empty coupon of the action must win over course 5 and "OTHERS" at the checkout.
// Currency 13 is the thirteenth in the list, ZAR. Lesson 9 joins four completed lessons and makes
// 5, but in the offline case it is already in the list, so the total stays 2. Bundle 44 belongs to
// the open course 4, hence bundle 0 for course 3.
test.each<[string, Sketch, object, object[]]>([
  ["a new attempt", { type: "@test/startTestSuccess" }, attempt(0), [started]],
  ["an open attempt", { type: "@test/startTestSuccess" }, attempt(1), [{ s_event_name: "test_resumed" }]],
  ["a question left empty", visit, taking(null), [{ s_event_name: "question_skipped" }]],
  ["a question with an answer", visit, taking(2), [{ s_event_name: "question_answered" }]],
  ["a payment that must not be reported", { type: "PAYMENT_VERIFY_SUCCESS" }, {}, []],
  [
    "a payment that was confirmed while another product is at the checkout",
    {
      type: "PAYMENT_VERIFY_SUCCESS",
      isEventNeedToBeProcessed: true,
      courseId: 4,
      couponCode: "",
      order: { orderId: 9, checkoutPriceDetails: { amountPayable: 20 }, courseData: { courseType: 1 } },
    },
    { payment: { courseId: 5, coupon: { couponCode: "OTHERS" } } },
    [
      {
        s_event_name: "payment_success",
        o_product_properties: { n_product_id: 4 },
        o_event_properties: { n_order_id: 9, n_amount: 20, s_coupon_code: "unavailable" },
      },
      { s_event_name: "product_paid_enrolled", o_product_properties: { n_product_id: 4 } },
    ],
  ],
  [
    "a bundle at the checkout",
    {
      type: "CHECKOUT_COURSE_SUCCESS",
      response: { course: { id: 4, course_type: 3, currency: 13 } },
    },
    {},
    [
      {
        o_product_properties: { n_bundle_id: 4, n_product_id: 4 },
        o_event_properties: { s_currency: "ZAR" },
      },
    ],
  ],
  [
    "a completed fifth lesson",
    { type: "@courses/markLessonAsCompleteSuccess", response: { response: { lesson_id: 9 } } },
    {
      courses: { currentCourseId: 3 },
      courseCompletionStats: { courseCompletionData: { 3: [5, 6, 7, 8] }, completedLessonData: { 3: {} } },
    },
    [{ o_event_properties: { n_total_lessons_completed: 5 } }],
  ],
  [
    "a lesson that was completed offline and is reported while another course is open",
    {
      type: "@courses/markLessonAsCompleteSuccess",
      response: { response: { lesson_id: 9 } },
      courseId: 3,
    },
    {
      courses: { currentCourseId: 4, currentBundleId: 44, currentProductType: 3 },
      courseCompletionStats: { courseCompletionData: { 3: [9, 8], 4: [1] } },
    },
    [{ o_event_properties: { n_total_lessons_completed: 2 }, o_product_properties: { n_bundle_id: 0 } }],
  ],
  [
    "a liked post",
    {
      type: notifications.NEW_USER_LIKE_ADDED,
      data: { user_like: { id: 5, user_id: 1, content_id: 6, content_type: 1 } },
      contentId: 6,
      contentType: 1,
      likeId: 5,
    },
    { newsfeedData: { currentNewsfeedCategoryId: 4 } },
    [{ o_product_properties: { n_product_type: 8, n_category_id: 4, n_product_id: 6 } }],
  ],
  ["a change of page", navigated(), {}, []],
])("%s", (_, action, state, expected) => {
  const events = buildEvents(action as Action, state);
  // The number of events is compared explicitly, so an empty expected list means that nothing may
  // be reported. The next check is partial and ignores fields that a row doesn't mention.
  expect(events).toHaveLength(expected.length);
  expect(events).toMatchObject(expected);
});

/**
 * Creates events that have nothing but an id, counting up from `from`: events(2, 20) has the ids
 * "20" and "21".
 */
const events = (count: number, from = 0) =>
  Array.from({ length: count }, (_, index) => ({ s_event_id: `${from + index}` }) as AnalyticsEvent);
const ids = (list?: readonly AnalyticsEvent[]) => list?.map(({ s_event_id }) => s_event_id);

// A batch of 20 is put back in front of 2 queued events. Without a rejection all 22 remain. A 422
// without details drops the whole batch and leaves 2, while one that names two events drops just
// those and leaves 18 + 2 = 20.
test.each([
  ["no network", undefined, 22],
  ["a server error", { errorCode: 500, errorMessage: "Down" }, 22],
  ["a rejected batch without details", { errorCode: 422, errorMessage: "No" }, 2],
  [
    "a batch with two rejected events",
    {
      errorCode: 422,
      errorMessage: JSON.stringify({ failedEvents: [{ s_event_id: "3" }, { s_event_id: "4" }] }),
    },
    20,
  ],
])("after %s, the remaining events are sent again in the same order", (_, error, left) => {
  const state = { ...initialState(), otherTAVOEvents: events(2, 20) };
  const { otherTAVOEvents } = putBack(state, events(20), error as never);
  expect(otherTAVOEvents).toHaveLength(left);
  // The two events that were already queued must remain last, because those of the batch are
  // older.
  expect(ids(otherTAVOEvents)?.slice(-2)).toEqual(["20", "21"]);
});

test("the oldest events are deleted if the queue is too long, and stored events are sent before new ones", () => {
  // The queue holds the ids 20 to 254. Putting 0 to 19 back in front would make 255 events, and
  // the expected first id "20" shows that the older ones were dropped.
  const full = { ...initialState(), otherTAVOEvents: events(235, 20) };
  expect(ids(putBack(full, events(20)).otherTAVOEvents)?.[0]).toBe("20");
  // The stored time lies 1e9 milliseconds, more than eleven days, in the future. Merging must
  // bring it back to the present at the latest.
  const merged = mergeStored(
    { ...initialState(), otherTAVOEvents: events(3, 5) },
    { otherTAVOEvents: events(5), visitsQueuedAt: Date.now() + 1e9 },
  );
  expect(merged.visitsQueuedAt).toBeLessThanOrEqual(Date.now());
  expect(ids(merged.otherTAVOEvents)).toEqual(["0", "1", "2", "3", "4", "5", "6", "7"]);
});

test("page visits are sent once their product is known, and deleted if it is still unknown after two days", () => {
  const hour = 3_600_000;
  const [event] = events(1);
  // At hour 42, visit 1 is known and moves to the queue. Visit 2 is unknown and 42 hours old, so
  // it is deleted, while visit 3 is 41 hours old and keeps waiting.
  const pageVisitedEvents = {
    1: { event, isKnown: true, capturedAt: 0 },
    2: { event, isKnown: false, capturedAt: 0 },
    3: { event, isKnown: false, capturedAt: hour },
  };
  const { otherTAVOEvents, pageVisitedEvents: left } = queueVisits(
    { ...initialState(), pageVisitedEvents },
    42 * hour,
  );
  expect([otherTAVOEvents?.length, Object.keys(left ?? {})]).toEqual([1, ["3"]]);
});

// The first visit passes course id 1 but expects 42, so the id found through the title takes
// precedence. A bundle is expected to carry its own id as both product and bundle id.
test.each([
  [
    "a lesson that was opened through a link",
    "moss",
    1,
    { n_product_id: 42, n_bundle_id: 0, n_product_type: 1 },
  ],
  ["a bundle", "kit", 0, { n_product_id: 43, n_bundle_id: 43, n_product_type: 3 }],
])(
  "the visit to %s contains the ids that belong to the title in the link",
  (_, productSeo, courseId, expected) => {
    const bundles = [analyticsRecorder, tavoAnalyticsData(), pageVisitTrackerBundle, seoAndIdMappingBundle];
    const { store } = openCourses([...bundles, inView]);
    store.dispatch(navigated("lessonPlayer"));
    // Both products arrive before the visit, so that their titles can already be matched to ids
    // when it is captured.
    store.dispatch(productFetched(courseAnswer({ id: 42, seo_title: "moss", course_type: 1 })));
    store.dispatch(productFetched(courseAnswer({ id: 43, seo_title: "kit", course_type: 3 })));
    store.doThrowPageVisitAction("lessonPlayer", 7, { productSeo, courseId });
    // The visit is kept under 7, the second argument of the call above.
    const { event, isKnown } = store.selectTavoAnalyticsData().pageVisitedEvents[7];
    expect(isKnown).toBe(true);
    expect(event.o_product_properties).toMatchObject(expected);
  },
);

test("events that occur while a batch is being prepared are sent with the next one", async () => {
  const { store, sent } = openCourses([analyticsRecorder, tavoAnalyticsData(), seoAndIdMappingBundle]);
  store.dispatch({ type: notifications.USER_SIGNEDOUT });
  // The promise is deliberately not awaited yet: the next event has to be dispatched while this
  // batch is still in preparation.
  const sending = store.doSendTAVOAnalyticsEvent();
  store.dispatch({ type: "@tavoAnalytics/recorded", events: events(1) });
  await sending;
  expect((sent[0].body as AnalyticsEvent[]).map(({ s_event_name }) => s_event_name)).toEqual(["logout"]);
  // The late event must neither slip into the batch nor get lost when the queue is emptied.
  expect(store.selectTavoAnalyticsData().otherTAVOEvents).toHaveLength(1);
});

test("events of a learner who has signed out are sent with their id only, whoever is signed in by then", async () => {
  const { store, sent } = openCourses([analyticsRecorder, tavoAnalyticsData(), seoAndIdMappingBundle]);
  const record = (from: number) =>
    store.dispatch({ type: "@tavoAnalytics/recorded", events: events(1, from) });
  // One event is recorded before signing out and one after. The logout event between them still
  // belongs to learner 101, and only the last one has the id 0.
  record(0);
  store.dispatch({ type: notifications.USER_SIGNEDOUT });
  record(1);
  await store.doSendTAVOAnalyticsEvent();
  const doers = (sent[0].body as AnalyticsEvent[]).map(({ o_user_properties: doer }) => doer?.n_id);
  expect(doers).toEqual([101, 101, 0]);
});

test("stored events are sent as their learner's, even if the learner signed out before analytics had loaded", async () => {
  // The stored events must exist under the current version before the analytics bundle joins,
  // since that is when they are expected to be picked up.
  persist.setValue("tavoAnalytics:data", { otherTAVOEvents: events(1) }, VERSION);
  const { store, sent } = openCourses([analyticsRecorder, seoAndIdMappingBundle]);
  store.dispatch({ type: notifications.USER_SIGNEDOUT });
  // Joining after the sign-out is the point of this test: the stored event must still get id 101
  // although nobody is signed in any more.
  store.join([tavoAnalyticsData()]);
  store.dispatch({ type: "@tavoAnalytics/recorded", events: events(1, 1) });
  await store.doSendTAVOAnalyticsEvent();
  const doers = (sent[0].body as AnalyticsEvent[]).map(({ o_user_properties: doer }) => doer?.n_id);
  // Only the ends of the batch are compared. The first is the stored event, the last is the one
  // recorded after signing out.
  expect([doers[0], doers.at(-1)]).toEqual([101, 0]);
});

test("actions before analytics has loaded are reported, too, and errors in analytics don't affect them", async () => {
  const { store } = openCourses([analyticsRecorder, seoAndIdMappingBundle]);
  store.dispatch(signedIn());
  // The login was dispatched before these bundles joined, so only the recorder can have kept it
  // for them.
  store.join([analyticsBundle, tavoAnalyticsData()]);
  store.dispatch({ type: "@noteBook/deleteNotesSuccess", notesId: 1, response: null });
  // Null options leave nothing to read a question id from. The cast gets this invalid action past
  // the type check.
  const broken = { type: "@test/visitedQuestion", payload: { options: null } } as never;
  expect(() => store.dispatch(broken)).not.toThrow();
  const names = store.selectTavoAnalyticsData().otherTAVOEvents.map(({ s_event_name }) => s_event_name);
  expect(names.slice(0, 2)).toEqual(["login", "notes_deleted"]);
});

test("events are stored while more events occur, after those of the last start", async () => {
  // Reads what has really been written to storage, not the state of the store.
  const stored = () =>
    persist.getValueSync<AnalyticsState>("tavoAnalytics:data", VERSION, 0)?.otherTAVOEvents;
  persist.setValue("tavoAnalytics:data", { otherTAVOEvents: events(2) }, VERSION);
  const { store } = openCourses([
    analyticsRecorder,
    tavoAnalyticsData(),
    seoAndIdMappingBundle,
    persistBundle,
  ]);
  const record = (from: number) =>
    store.dispatch({ type: "@tavoAnalytics/recorded", events: events(1, from) });
  record(2);
  // Storage still has only the old events right after recording, so writing is delayed and not
  // part of the dispatch.
  expect(ids(stored())).toEqual(["0", "1"]);
  // Seven events follow at intervals of 60 milliseconds. If each of them restarted the delay,
  // nothing new would have been stored by the end of the loop.
  for (let from = 3; from < 10; from++) {
    record(from);
    await new Promise((resolve) => setTimeout(resolve, 60));
  }
  expect(ids(stored())?.slice(0, 5)).toEqual(["0", "1", "2", "3", "4"]);
  // Eleven batches of 100 join the ten earlier events, 1110 in total, and the queue must stop at
  // 1000.
  for (let from = 10; from < 1100; from += 100)
    store.dispatch({ type: "@tavoAnalytics/recorded", events: events(100, from) });
  expect(store.selectTavoAnalyticsData().otherTAVOEvents).toHaveLength(1000);
});

test("the watch time of limited courses is sent exactly once, even after a server error and an expired session", async () => {
  let isDown = true;
  // The handler reads `isDown` at each request, so changing the variable later brings the server
  // back for the same store.
  const { store, sent } = openCourses([analyticsRecorder, analyticsBundle], () => {
    if (isDown) throw { error: { errorCode: 503, errorMessage: "Down" } };
    return {};
  });
  const play = (hasCourseTimeRestriction: boolean) =>
    store.dispatch({
      type: "@courseAnalytics/courseTimeConsumed",
      data: { ...report(10, 0), courseId: 5, mediaType: 6, hasCourseTimeRestriction },
    });
  // Playback without a time restriction must not create an event, which is why only two are
  // expected after three calls.
  play(false);
  play(true);
  play(true);
  await store.doReportAnalytics();
  store.dispatch({ type: notifications.USER_SIGNEDOUT });
  // The failed events have moved to the retry list and must survive the sign-out there.
  expect(store.selectAnalyticsData()).toMatchObject({ events: [], eventsToRetry: [{}, {}] });
  isDown = false;
  await store.doReportAnalytics();
  const [first, second] = sent[sent.length - 1].body as { eventId: number; eventType: number }[];
  // The two events need different, rising ids even though their contents are the same.
  expect([first.eventType, second.eventId > first.eventId]).toEqual([30_002, true]);
  expect(store.selectAnalyticsData().eventsToRetry).toEqual([]);
});
