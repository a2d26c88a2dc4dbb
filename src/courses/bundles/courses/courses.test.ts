/*
 * Tests the courses bundle from the outside: a test navigates to a screen or calls an action
 * creator, lets the pending promises settle, and then reads selectors or the list of requests
 * sent. Stores are built in different ways, depending on what a test must control: `open` answers
 * by path, `openCached` hands out a cached response together with a newer one that arrives later,
 * and one test runs the real HTTP bundle on a fake network. The sample course 512 has lessons 87
 * and 88 in section 3 and lesson 91 in section 4. The customer config is shared by all tests, so
 * the pricing model is set again before each one.
 */
import { getCustomerConfig, replaceConfig } from "@/core/config-state";
import { type LikeContentType, notifications } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { httpBundle } from "@/core/http";
import { fakeFetch } from "@/core/http/testing/fakeFetch";
import { persistBundle } from "@/core/persist";
import type { Bundle } from "@/core/store";
import type { ProductAnswer } from "../../conversion/answers";
import { openCourses, settle } from "../../testing/openCourses";
import { courseAnswer } from "../../testing/products";
import { courseCompletionStatsBundle } from "../courseCompletionStatsBundle";
import { coursesBundle } from "../coursesBundle";

const sell = (pricing_model: string) =>
  replaceConfig({ customerConfig: { ...getCustomerConfig(), pricing_model } as never });

// Jest moves this call above the imports, so the factory can't use an imported name and has to
// load its module with `require`.
jest.mock("@/platform/build", () => require("@/core/http/testing/build").testBuild);

beforeEach(() => {
  sell("one_time_payment");
  for (const name of ["log", "warn", "error"] as const) jest.spyOn(console, name).mockImplementation();
});
afterEach(() => jest.restoreAllMocks());

/**
 * A reply of `undefined` means that the test has no answer of its own, and the default answers in
 * `open` apply. Any other value, including null or an empty list, is sent as the response.
 */
type Reply = (path: string, body?: unknown) => unknown;
const noSubscriptions = { subscription_access: null, tier_access: [] };

/** Opens the store with a mocked server that knows course 512 by the name "mosses". */
function open(reply: Reply = () => undefined, product: Partial<ProductAnswer> = {}) {
  // The order of the checks matters, because the last line answers every path that nothing else
  // has claimed with the product itself. A new kind of request needs its own check before it.
  const app = openCourses([coursesBundle(), persistBundle], (url, body) => {
    const path = url.split("/learner/")[1];
    const own = reply(path, body);
    if (own !== undefined) return own;
    if (path.includes("course_ids")) return [{ id: 512, course_type: 1, seo_title: "mosses" }];
    if (path.includes("subscriptions")) return noSubscriptions;
    return path.includes("access_data") ? { is_enrolled: true } : courseAnswer(product);
  });
  // The facts must change before the message is dispatched, because selectors that run during the
  // dispatch already read the new screen and its params. Several rounds of settling follow, since
  // one request can depend on another: a name leads to an id, the id to the product, and the
  // product to the access data.
  const go = async (currentScreen: string, params: object, isForwardNavigation = true) => {
    const prevScreen = app.facts.selectNavigationCurrentScreen;
    app.facts.selectNavigationCurrentScreen = currentScreen;
    app.facts.selectNavigationData = { ...params };
    app.store.dispatch(navigated(currentScreen, { prevScreen, params: { ...params }, isForwardNavigation }));
    for (let turn = 0; turn < 4; turn++) await settle();
  };
  const paths = () => app.sent.map(({ url }) => url.split("/learner/")[1]);
  return { ...app, go, paths };
}

const player = { productSeo: "mosses", sectionId: 4, lessonId: 91 };

describe("the current product", () => {
  test("is found by its name, opens at the link's lesson, and has the learner's access", async () => {
    const { store, go, paths } = open(undefined, { is_bought: false });
    await go("lessonPlayer", player);
    expect(paths()).toEqual(["v17/courses/course_ids", "v17/courses/512", "v17/courses/access_data/512"]);
    expect(store.selectCurrentLessonTitle()).toBe("Lesson 91");
    expect(store.selectCurrentSectionTitle()).toBe("Naming");
    // The product itself says `is_bought: false`, so this state has to come from the access data,
    // which the mocked server answers with `is_enrolled: true`.
    expect(store.selectUserEnrollmentState()).toBe(1);
  });

  test("takes its section from the open lesson, even if the route contains another section", async () => {
    const { store, go } = open();
    await go("lessonPlayer", { ...player, sectionId: 3 });
    expect(store.selectCurrentCourseSectionId()).toBe(4);
    // The mismatch is now the other way round: the request names section 4, but lesson 88 belongs
    // to section 3. Nothing is awaited before the check, so the lesson has to change
    // synchronously.
    store.doSetCurrentAccessingLesson({ courseId: 512, sectionId: 4, lessonId: 88 }, 88);
    expect(store.selectCurrentCourseSectionId()).toBe(3);
  });

  test("opens at the first lesson if the link's lesson no longer exists", async () => {
    const { store, go } = open();
    await go("lessonPlayer", { ...player, lessonId: 999 });
    expect(store.selectCurrentLessonTitle()).toBe("Lesson 87");
  });

  test("has a 404 error if its name is unknown", async () => {
    // The empty list is a successful response. The error arises in `doGetIdForSeoTitle`, which
    // throws when no product has been found.
    const { store, go } = open((path) => (path.includes("course_ids") ? [] : undefined));
    await go("courseDetails", { productSeo: "gone" });
    expect(store.selectSeoToIdFetchStatus()).toBe(3);
    expect(store.selectSeoToIdFetchError()).toMatchObject({ errorCode: 404 });
  });

  test("stays at the same lesson when the learner comes back", async () => {
    const { store, go, sent } = open();
    await go("lessonPlayer", player);
    store.doSetCurrentAccessingLesson({ courseId: 512, sectionId: 3, lessonId: 88 }, 88);
    const requests = sent.length;
    await go("StandalonePdfPlayer", { navigationId: 1 });
    // The route still names lesson 91. Lesson 88, chosen inside the player, must win because this
    // is a navigation back and not a forward one.
    await go("lessonPlayer", player, false);
    expect([store.selectCurrentLessonId(), store.selectCurrentCourseSectionId()]).toEqual([88, 3]);
    expect(sent).toHaveLength(requests);
    // Unlike the PDF screen, this one names the course in its own params. Passing through it must
    // not reset the lesson either.
    await go("courseAnalytics", { courseId: 512 });
    await go("lessonPlayer", player, false);
    expect([store.selectCurrentLessonId(), store.selectCurrentCourseSectionId()]).toEqual([88, 3]);
  });
});

test("a bundle's page has no course in view, and the subscription plans keep the course", async () => {
  const { store, go } = open((path) =>
    path.endsWith("/604") ? courseAnswer({ id: 604, course_type: 3 }) : undefined,
  );
  const inView = () => [
    store.selectCurrentCourseId(),
    store.selectCurrentBundleId(),
    store.selectUnknownTitles(),
  ];
  const course = { courseId: 512, bundleId: 604, productSeo: "shelf", subProductSeo: "mosses" };
  // Two forms of the bundle's route, each reached from two screens, give four cases. The second
  // form carries `courseId: 0` and a name. The checkout is a trap of its own, because its
  // `courseId` is the id of the bundle, 604, and must not remain as the course in view.
  for (const bundle of [{ bundleId: 604 }, { courseId: 0, bundleId: 604, productSeo: "shelf" }])
    for (const [screen, params] of [
      ["courseDetails", course],
      ["fastCheckout", { courseId: 604 }],
    ] as const) {
      await go(screen, params);
      await go("courseDetails", bundle, false);
      expect(inView()).toEqual([0, 604, []]);
    }
  await go("courseDetails", course);
  await go("subscriptionPlans", { subscriptionId: 605 });
  expect(store.selectCurrentCourseId()).toBe(512);
});

describe("a cached product", () => {
  const lessons = courseAnswer().lessons ?? [];
  const ended = { end_date: "2020-01-01T00:00:00Z" };

  /** Opens lesson 91 with a cached response. The test decides when the newer one arrives or fails. */
  async function openCached(cached: Partial<ProductAnswer>, access = {}, accessByBundle = {}) {
    // These stand in until the promise below is created. Its executor runs synchronously, so both
    // have their real functions before `openCached` returns them.
    let arrive = (_newer: Partial<ProductAnswer>) => {};
    let fail = () => {};
    const renewed = new Promise((resolve, reject) => {
      arrive = (newer) => resolve({ response: courseAnswer(newer) });
      fail = () => reject({ error: { errorCode: 600, errorMessage: "No network" } });
    });
    // The product comes with `renewed`, a promise of the newer response, as a cached answer does.
    // Any other request is taken as one for access data, and `bundle_id` decides whether the
    // course's own answer or the one through a bundle is returned.
    const get = async (url: string, { bundle_id }: { bundle_id?: number }) => {
      if (url.endsWith("courses/512")) return { response: courseAnswer(cached), renewed };
      return bundle_id ? accessByBundle : access;
    };
    // Takes the place of the real HTTP bundle by using its name and supplying an `httpApi` that
    // can only `get`.
    const requests = { name: "httpBundle", getExtraArgs: () => ({ httpApi: { get } }) } as unknown as Bundle;
    const { store, facts } = openCourses([coursesBundle(), requests, persistBundle]);
    facts.selectNavigationCurrentScreen = "lessonPlayer";
    /** Whether the player has shown the course as expired, and as not expired. */
    const shown = new Set<boolean>();
    // Subscribing before the navigation records the states in between as well. A course that was
    // shown as expired for a moment and then as open would leave both values in the set.
    store.subscribe(() => {
      if (store.selectCurrentCourseDetails() && !store.selectIsCurrentCourseAwaited())
        shown.add(store.selectIsCourseExpired());
    });
    const params = { courseId: 512, sectionId: 4, lessonId: 91 };
    store.dispatch(navigated("lessonPlayer", { params, isForwardNavigation: true }));
    const read = async () => {
      for (let turn = 0; turn < 4; turn++) await settle();
      return [store.selectCurrentLessonId(), store.selectIsCourseExpired()];
    };
    return { arrive, fail, read, shown };
  }

  // The first two lessons are 87 and 88, so that cached product lacks lesson 91 and can only fall
  // back to 87. The other one has lesson 91 but an end date in the past. `whatStands` is the
  // lesson and the expiry shown once no newer response can come.
  test.each<[string, Partial<ProductAnswer>, whatStands: unknown[]]>([
    ["lacks the lesson to open", { lessons: lessons.slice(0, 2) }, [87, false]],
    ["says that access has ended", ended, [91, true]],
  ])("that %s is used only if the newer one doesn't arrive", async (_, cached, whatStands) => {
    const online = await openCached(cached);
    // Lesson 0 and no expiry mean that nothing from the cached product has been used yet, because
    // the newer one may still arrive.
    expect(await online.read()).toEqual([0, false]);
    online.arrive({});
    expect(await online.read()).toEqual([91, false]);
    const offline = await openCached(cached);
    await offline.read();
    offline.fail();
    expect(await offline.read()).toEqual(whatStands);
  });

  // Never settles, like a newer response that is still on its way. A case that uses it passes only
  // if the decision doesn't wait for that response.
  const silence = new Promise(() => undefined);
  const bought = { is_bought: true };
  const renewedAs = (reply: object) => Promise.resolve({ response: reply });
  test.each<[string, access: object, accessByBundle: object, isExpired: boolean]>([
    ["opens at once if a bundle gives access", { response: bought, renewed: silence }, {}, false],
    ["opens if the newer access data allows it", { response: ended, renewed: renewedAs(bought) }, {}, false],
    ["opens if it was bought since the last visit", { response: {}, renewed: renewedAs(bought) }, {}, false],
    [
      "stays expired after one newer response",
      { response: ended, renewed: renewedAs(ended) },
      { response: ended, renewed: silence },
      true,
    ],
  ])("that has expired and is in a bundle %s", async (_, access, accessByBundle, isExpired) => {
    // The bundle with id 8 gives the expired course a second possible source of access, which
    // `get` answers with `accessByBundle`.
    const { read, shown } = await openCached({ ...ended, bundles: [{ id: 8 }] }, access, accessByBundle);
    expect(await read()).toEqual([91, isExpired]);
    // The set must hold exactly one value: the player went straight to the right result and never
    // showed the opposite first.
    expect([...shown]).toEqual([isExpired]);
  });

  test("that can serve is shown at once, and not replaced", async () => {
    const { arrive, read } = await openCached({});
    expect(await read()).toEqual([91, false]);
    // The newer product lacks lesson 91. If it replaced the cached one, the learner would be moved
    // to lesson 87 while already in lesson 91.
    arrive({ lessons: lessons.slice(0, 2) });
    expect(await read()).toEqual([91, false]);
  });
});

test("a course in memory is awaited if it lacks the lesson to open, but not while it is refreshed later", async () => {
  let isBusy = false;
  const { store, go } = open((path) =>
    isBusy && path.endsWith("/512") ? new Promise(() => undefined) : undefined,
  );
  const isAwaited = async (params: object) => {
    await go("lessonPlayer", { courseId: 512, sectionId: 4, ...params });
    return store.selectIsCurrentCourseAwaited();
  };
  // Lesson 999 is missing here too, but the server has already given its full answer, so there is
  // nothing left to wait for.
  expect(await isAwaited({ lessonId: 999 })).toBe(false);
  isBusy = true;
  // Makes the course out of date and starts a new request, which never gets an answer because
  // `isBusy` is set. The old product stays in memory, so the open lesson isn't interrupted.
  store.doClearCourseData(512);
  await settle();
  expect(store.selectCurrentCourseFetchStatus()).toBe(1);
  expect(store.selectIsCurrentCourseAwaited()).toBe(false);
  // The same params as in the first check now give the opposite result: the request that is still
  // pending could bring the missing lesson. Lesson 91 is in memory and needs no waiting.
  expect(await isAwaited({ lessonId: 999 })).toBe(true);
  expect(await isAwaited({ lessonId: 91 })).toBe(false);
});

describe("a product request", () => {
  // Compares the whole path, since the path for access data ends with the same id.
  const details = (path: string) => path === "v17/courses/512";

  test("is repeated if the product changed while it was pending", async () => {
    const network = fakeFetch();
    let isBought = false;
    let answer = () => {};
    network.answer = ({ path }) => {
      // The body is built when the request comes in, not when it is answered. The first reply
      // therefore still says that the product isn't bought, although it is released after the
      // purchase.
      const body = path.endsWith("/512") ? courseAnswer({ is_bought: isBought }) : {};
      return isBought ? { body } : new Promise((resolve) => (answer = () => resolve({ body })));
    };
    const { store, facts } = openCourses([coursesBundle(), httpBundle, persistBundle]);
    facts.selectNavigationCurrentScreen = "courseDetails";
    const params = { courseId: 512 };
    store.dispatch(navigated("courseDetails", { params, isForwardNavigation: true }));
    await settle();
    isBought = true;
    // Product 9 was never loaded. Expiring it must neither fetch it nor leave an empty entry for
    // it, which the last check of this test confirms.
    store.dispatch({ type: "@notifications/dataExpired", courseIds: [512, 9] });
    answer();
    for (let turn = 0; turn < 4; turn++) await settle();
    expect(network.sent.map(({ path }) => path.split("/").pop())).toEqual(["512", "512"]);
    expect(store.selectUserEnrollmentState()).toBe(2);
    expect(store.selectAllCoursesDetails()[9]).toBeUndefined();
  });

  test("stores no partial product if it fails, and is repeated after the product has changed", async () => {
    let isDown = true;
    const { store, go } = open((path) => {
      if (details(path) && isDown) throw "No network";
    });
    await go("courseDetails", { courseId: 512 });
    expect(store.selectCurrentCourseError()).toMatchObject({ errorMessage: "No network" });
    expect(store.selectCurrentCourseDetails()).toBeNull();
    isDown = false;
    // No navigation follows. The message that the data has expired is enough to get the failed
    // request repeated.
    store.doClearCourseData(512);
    for (let turn = 0; turn < 4; turn++) await settle();
    expect(store.selectCurrentCourseDetails()?.courseTitle).toBe("Mosses");
  });

  test("for another product's name doesn't bring that product back", async () => {
    let answer = () => {};
    const found = [{ id: 513, course_type: 1, seo_title: "ferns" }];
    const { store, go } = open((path) =>
      path.includes("course_ids") ? new Promise((resolve) => (answer = () => resolve(found))) : undefined,
    );
    await go("courseDetails", { productSeo: "ferns" });
    await go("courseDetails", { courseId: 512 });
    answer();
    await settle();
    // The late answer is still recorded as a finished lookup, but the current course stays 512 and
    // doesn't become 513.
    expect([store.selectCurrentCourseId(), store.selectSeoToIdFetchStatus()]).toEqual([512, 2]);
  });

  test.each([
    ["by the tier that is still valid", false, 602],
    ["without a bundle if it was bought on its own", true, undefined],
  ])("identifies a subscriber's course %s", async (_name, isSingle, bundle_id) => {
    sell("combined_type");
    const tomorrow = new Date(Date.now() + 86_400_000).toISOString();
    const tier = (tier_id: number, end_date: string) => ({ tier_id, is_bought: true, end_date });
    // Tier 602 ends tomorrow, while tier 603 comes first in the list with a fixed, earlier end
    // date. Taking simply the first bought tier would give 603 and fail the test.
    const access = {
      subscription_access: { subscription_id: 601 },
      tier_access: [tier(603, "2026-01-01"), tier(602, tomorrow)],
      course_access: { is_bought: isSingle, end_date: tomorrow },
    };
    const reply = (path: string) => {
      // Overrides the default answer, which would say that the learner is enrolled. The enrollment
      // state checked below can then come only from the subscription data.
      if (path.includes("access_data")) return {};
      return path.includes("subscriptions") ? access : undefined;
    };
    const { store, go, sent } = open(reply, { is_bought: false });
    await go("courseDetails", { courseId: 512 });
    // If no such request was sent, `params` is undefined and the next line throws. The case that
    // expects no `bundle_id` can't pass by accident that way.
    const { params } = sent.find(({ url }) => url.endsWith("courses/512")) ?? {};
    expect((params as { bundle_id?: number }).bundle_id).toBe(bundle_id);
    expect(store.selectUserEnrollmentState()).toBe(2);
  });
});

test("a plan is fetched when its own page opens, even if it was reached from one of its courses", async () => {
  sell("combined_type");
  const tomorrow = new Date(Date.now() + 86_400_000).toISOString();
  const access = {
    subscription_access: { subscription_id: 601 },
    tier_access: [{ tier_id: 602, is_bought: true, end_date: tomorrow }],
    course_access: { is_bought: false, end_date: null },
  };
  const { go, paths } = open((path) => (path.includes("fetch_access_details") ? access : undefined));
  await go("courseDetails", { courseId: 512 });
  // Tier 602 gives access to the course, but opening the course alone must not load that plan as a
  // product.
  expect(paths()).not.toContain("v17/courses/602");
  await go("subscriptionPlans", { subscriptionId: 604 });
  await go("courseDetails", { courseId: 0, bundleId: 604 });
  expect(paths()).toContain("v17/courses/604");
});

test("unlocking a lesson on a sequential path sends one request at a time, and opens the lesson afterwards", async () => {
  let answer = (_reply: object) => {};
  const { store, go, sent } = open(
    (path) => (path.includes("content_access") ? new Promise((resolve) => (answer = resolve)) : undefined),
    { sequential_learning_enabled: true, unlocked_content: [] },
  );
  await go("lessonPlayer", { courseId: 512, sectionId: 3, lessonId: 87 });
  const step = {
    courseId: 512,
    sectionId: 3,
    lessonId: 88,
    sequentialPathEnabled: true,
    sequentialPathData: { pathType: "lesson" as const, previousId: 87 },
  };
  // The second call comes while the first request is still unanswered, as with a double tap, and
  // must not send another one.
  store.doSetCurrentAccessingLesson(step, 88);
  store.doSetCurrentAccessingLesson(step, 88);
  await settle();
  const asked = sent.filter(({ method }) => method === "post");
  expect(asked.map(({ body }) => body)).toEqual([
    { course_id: 512, content_type: "lesson", sectionId: 3, content_id: 88, prev_lesson_id: 87 },
  ]);
  answer({ unlocks_at: "2026-01-01" });
  await settle();
  expect(store.selectCurrentLessonDetails()).toMatchObject({ id: 88, isLessonLocked: false });

  // Lesson 87 is requested on the sequential path, and then lesson 91 without it, which opens
  // without unlocking. The later choice must stand when a reply arrives afterwards.
  store.doSetCurrentAccessingLesson({ ...step, lessonId: 87 }, 87);
  store.doSetCurrentAccessingLesson({ courseId: 512, sectionId: 4, lessonId: 91 }, 91);
  await settle();
  answer({ unlocks_at: "2026-01-01" });
  await settle();
  expect(store.selectCurrentLessonId()).toBe(91);
});

test("unlocking a lesson on a sequential path waits until the previous lesson's completion was sent", async () => {
  let failure = 503;
  let take = (_reply: object) => {};
  // A request without a body is the fetch of the stats. Posts to any other path unlock lessons and
  // succeed at once, while posts of completions first fail and later wait for `take`, so the test
  // controls their order.
  const { store, sent } = openCourses([coursesBundle(), courseCompletionStatsBundle], (url, body) => {
    if (!body) return { stats: [] };
    if (!url.includes("/stats")) return { unlocks_at: "2026-01-01" };
    if (failure) throw { error: { errorCode: failure, errorMessage: "Busy" } };
    return new Promise((resolve) => (take = resolve));
  });
  const posts = () => sent.flatMap(({ method, url }) => (method === "post" ? url.split("/").at(-1) : []));
  const step = { courseId: 512, sectionId: 3, lessonId: 88, sequentialPathEnabled: true };
  // The 503 error isn't a rejection of the completion, so it is kept as unsent. The learner can go
  // on, but the server doesn't know yet that lesson 87 is done.
  await store.doMarkLessonAsComplete(87, 512, false);
  failure = 0;
  store.doSetCurrentAccessingLesson(step, 88);
  await settle();
  // Opening lesson 88 sends the kept completion of lesson 87 again. The request to unlock must not
  // be among the posts until the server has taken that completion.
  expect(posts()).toEqual(["stats", "stats"]);
  take({ section_id: 3 });
  await settle();
  expect(posts()).toEqual(["stats", "stats", "content_access"]);

  // Here the completion of lesson 88 is still on its way when lesson 89 is opened. The unlocking
  // has to wait for that same request, so just one more post to the stats is expected and not a
  // second copy.
  void store.doMarkLessonAsComplete(88, 512, false);
  store.doSetCurrentAccessingLesson({ ...step, lessonId: 89 }, 89);
  await settle();
  take({ section_id: 3 });
  await settle();
  expect(posts().slice(3)).toEqual(["stats", "content_access"]);
});

const inDays = (days: number) => new Date(Date.now() + days * 86_400_000).toISOString();
/**
 * A test whose only quiz ended yesterday. The last case below combines it with a trial, to show
 * that an expired trial alone isn't enough when there is nothing left to buy.
 */
const closed: Partial<ProductAnswer> = { course_type: 2, quizzes: [{ id: 1, end_time: inDays(-1) }] };

test.each<[string, Partial<ProductAnswer>, boolean]>([
  ["a trial", { activation_type: 1 }, true],
  ["a free plan", { activation_type: 3 }, true],
  ["a purchase", { activation_type: 2 }, false],
  ["a trial of a closed test", { activation_type: 1, ...closed }, false],
])("after %s has expired, a first purchase may still be possible, case %#", async (_, product, expected) => {
  const { store, go } = open(undefined, { ...product, end_date: inDays(-3) });
  await go("courseDetails", { courseId: 512 });
  expect([store.selectIsCourseExpired(), store.selectIsTrialOver()]).toEqual([true, expected]);
});

test("counted play time is kept after a sign-out, but only for the same learner", async () => {
  replaceConfig({ customerConfig: { ...getCustomerConfig(), is_watchtime_restriction_enabled: true } });
  // Each call opens a new store, so time counted in an earlier call can come back only from
  // storage. The learner's id must be set before the course opens. With `timeWatched` left at 0,
  // nothing is reported and the stored value is just read.
  const remaining = async (learnerId: number, timeWatched = 0) => {
    const { store, go, facts } = open(undefined, { total_allocated_time: 3600 });
    facts.selectSharedUserId = learnerId;
    await go("courseDetails", { courseId: 512 });
    const report = { courseId: 512, mediaType: 1, timeWatched, hasCourseTimeRestriction: true };
    if (timeWatched) store.doReportCourseAnalytics(report as never);
    const left = store.selectCurrentCoursePlayTimeRestrictionDetails()?.remainingAllocatedTime;
    store.dispatch({ type: notifications.USER_SIGNEDOUT } as never);
    return left;
  };
  // The calls run one after the other, and the order matters. Learner 101 uses 600 of 3600 and has
  // 3000 left, finds the same 3000 after signing out, and learner 102 still has the full 3600.
  expect([await remaining(101, 600), await remaining(101), await remaining(102)]).toEqual([3000, 3000, 3600]);
});

test("a like for a post with the same id doesn't change a lesson", async () => {
  const { store, go } = open();
  await go("lessonPlayer", { courseId: 512, sectionId: 3, lessonId: 88 });
  // The content id is 88 in both likes, the same as the open lesson's id, so only the content type
  // can tell them apart. Type 1 must leave the lesson alone, and type 3 must change it.
  const like = (contentType: LikeContentType) => ({
    data: { user_like: { id: 7, user_id: 1, content_id: 88, content_type: contentType } },
    contentId: 88,
    contentType,
  });
  store.dispatch({ type: notifications.NEW_USER_LIKE_ADDED, likeId: 7, ...like(1) });
  expect(store.selectCurrentLessonDetails()?.isLiked).toBe(false);
  store.dispatch({ type: notifications.NEW_USER_LIKE_ADDED, likeId: 7, ...like(3) });
  expect(store.selectCurrentLessonDetails()).toMatchObject({ isLiked: true, likeId: 7, likeCount: 1 });
  // Removing the like has to undo all three values: the flag, the like's id, and the count, which
  // goes from 1 back to 0.
  store.dispatch({ type: notifications.USER_LIKE_REMOVED, ...like(3) });
  expect(store.selectCurrentLessonDetails()).toMatchObject({ isLiked: false, likeId: null, likeCount: 0 });
});
