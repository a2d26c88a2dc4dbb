/*
 * Runs store bundles in tests against a simulated server instead of the network. Selectors that
 * the given bundles lack are replaced by stubs that return values from `facts`, and a small extra
 * bundle supplies the signed-in learner and the `httpApi` object. Each request made through that
 * object is recorded in `sent` and then answered by the test's `reply`. A test typically
 * dispatches to `store`, awaits `settle`, and then checks the state or `sent`.
 */
import { notifications } from "@/core/constants";
import { type Action, appTimeBundle, type Bundle, composeStore } from "@/core/store";

/** Return values of selectors that are stubbed because a test doesn't include their store bundles. */
const atStart = {
  selectCurrentCourseId: 512 as number,
  selectCurrentBundleId: 0,
  selectCurrentLessonId: 88,
  selectCurrentLessonDetails: null as unknown,
  selectCurrentCourseDetails: null as unknown,
  selectCurrentBundleDetails: null as unknown,
  selectNavigationCurrentScreen: "store" as string,
  selectNavigationCurrentNavId: 1,
  selectCanInternetFetchApiData: true,
  selectIsOnline: true,
  selectSharedIsUserLoggedIn: true,
  selectSharedUserName: "Maya",
  selectSharedUserEmail: "maya@lumen.school",
  selectSharedUserId: 101,
  selectSharedUserProfilePhoto: null,
  selectCurrentCourseFetchStatus: 2,
  selectCurrentBundleFetchStatus: 0,
  selectUserEnrollmentState: 0,
  selectOwnership: "no",
  selectCurrentTestCourseId: 0,
  selectIsCourseCertificateEnabled: false,
  selectSubscriptionDetails: null as unknown,
  selectCurrentCourseCompletionStats: null as number[] | null,
  selectResumeMediaLastLessonForCourse: null as number | null,
  selectNavigationData: {} as Record<string, unknown>,
  selectNavigationPrevScreen: null as string | null,
  selectViewerLocation: 1,
  selectSharedIsUserIsActive: true,
  selectSessionInfoFetchStatus: 0,
  selectUserSegmentId: null as number | null,
  selectPricing: {} as Record<number, object>,
  selectUnEnrolledCourses: null as unknown,
  selectCurrentBatchSeo: "",
  selectProducts: { fetchStatus: 2, isDirtyData: false, courses: {} },
  selectProductsList: {} as Record<number, object>,
  selectCurrentSubscriptionId: 0,
};
export type Facts = typeof atStart;
type Reply = (url: string, body?: unknown, query?: unknown) => unknown;

/**
 * Creates a store from store bundles, with a simulated server. A text thrown by `reply` becomes the message
 * of a failed request, and an object is passed on as the rejection.
 */
export function openCourses(bundles: Bundle[], reply: Reply = () => ({})) {
  // The copy keeps a test's assignments away from later calls. It is shallow, so nested objects
  // such as `selectPricing` are shared and should be replaced, not mutated.
  const facts = { ...atStart };
  const sent: { method: string; url: string; body?: unknown; params?: unknown }[] = [];
  const answer = async (method: string, url: string, body?: unknown, params?: unknown) => {
    // Recorded before the reply runs, so failed requests appear in `sent` too.
    sent.push({ method, url, body, params });
    try {
      return { response: await reply(url, body, params) };
    } catch (reason) {
      // An `Error` is an object as well, so it is passed on as it is, without the wrapping below.
      if (typeof reason === "object") throw reason;
      // For example, `throw "Closed"` in `reply` rejects with errorCode 500 and errorMessage
      // "Closed".
      throw { error: { errorCode: 500, errorMessage: String(reason) } };
    }
  };
  const call = (method: string) => (url: string, body?: unknown, params?: unknown) =>
    answer(method, url, body, params);
  // A selector that a given bundle defines is left out here, so the stub can't replace the real
  // one.
  const others = Object.keys(facts).filter((name) => !bundles.some((bundle) => name in bundle));
  // Each stub reads `facts` when called, so a value that the test changes later shows up in the
  // next call.
  const selectors = others.map((name) => [name, () => facts[name as keyof Facts]]);
  const surroundings = {
    name: "authenticationData",
    // Signing out empties this state, after which `getLearner` returns undefined.
    getReducer:
      () =>
      (state = { studentId: 101 }, { type }: Action) =>
        type === notifications.USER_SIGNEDOUT ? {} : state,
    getLearner: ({ studentId }: { studentId?: number }) => studentId,
    getExtraArgs: () => ({
      httpApi: {
        // The second argument of `get` is the query, not a body as in the other methods.
        get: (url: string, params?: unknown) => answer("get", url, undefined, params),
        post: call("post"),
        patch: call("patch"),
        delete: call("delete"),
      },
    }),
    ...Object.fromEntries(selectors),
  } as unknown as Bundle;
  return { store: composeStore([surroundings, appTimeBundle, ...bundles]), facts, sent };
}

/**
 * Promise callbacks that are already queued run before this timer fires. A `reply` that itself
 * waits longer than 5 ms needs a longer pause.
 */
export const settle = () => new Promise((resolve) => setTimeout(resolve, 5));
