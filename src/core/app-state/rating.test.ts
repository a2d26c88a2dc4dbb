/*
 * Runs the rating bundle inside a whole app whose server replies are given as plain values keyed
 * by path, under fake timers. A test signs a learner in through `app.facts`, lets time pass with
 * `seconds`, and then compares the selected rating details with the requests that were sent.
 * `app.replies` can be changed between steps, so one app can go through success and failure in
 * turn.
 */
import { notifications, ratingState, userState } from "@/core/constants";
import { signedIn as signIn } from "@/core/constants/testing/told";
import { userLoginStatus } from "@/core/identity";
import { persist, storage } from "@/core/storage";
import { openApp, seconds } from "./testing/openApp";

const RATING = "/appstore_reviews";
/**
 * The fixed clock lets a test expect exact times, such as `NOW + 5000` after a failed answer.
 */
const NOW = 1_800_000_000_000;
const signedIn = { studentId: 5, userLoginStatus: userLoginStatus.LOGGED_IN_VERIFIED };

async function openSignedIn(replies: Record<string, unknown>) {
  const app = openApp(replies);
  Object.assign(app.facts, { learner: signedIn });
  await seconds(0);
  return app;
}

// Storage is emptied because a rating stored by one test would be restored in the next, and the
// fetch that the next one counts would not happen.
beforeEach(() => {
  storage.clearAll();
  for (const name of ["log", "info", "warn"] as const) jest.spyOn(console, name).mockImplementation();
  jest.useFakeTimers({ now: NOW });
});
afterEach(() => jest.clearAllTimers());

test("the rating record is fetched once per sign-in, and never for visitors", async () => {
  const app = openApp({ [RATING]: { id: 3, updated_at: "2026-01-02T00:00:00Z", ask_later_count: 1 } });
  await seconds(15);
  expect(app.requestsTo(RATING)).toBe(0);
  Object.assign(app.facts, { learner: signedIn });
  await seconds(60);
  expect(app.requestsTo(RATING)).toBe(1);
  expect(app.store.selectUserRatingDetails()).toMatchObject({
    id: 3,
    lastReviewDateInMs: Date.UTC(2026, 0, 2),
    askLaterCount: 1,
    reviewState: ratingState.NOT_RATED,
  });
  // An empty reply is valid. Its missing fields become defaults, so the first learner's id 3 must
  // give way to 0.
  app.replies[RATING] = {};
  Object.assign(app.facts, { learner: { ...signedIn, studentId: 6 } });
  app.store.dispatch(signIn(6));
  await seconds(1);
  expect(app.requestsTo(RATING)).toBe(2);
  expect(app.store.selectUserRatingDetails()).toMatchObject({ id: 0, lastReviewDateInMs: 0 });
});

test("a stored record only replaces the first fetch after an app start", async () => {
  persist.setValue("ratingBundle:UserRating", { askLaterCount: 4 }, 52);
  const app = await openSignedIn({ [RATING]: { id: 3 } });
  // The stored value has a single field. The others come from the initial record, hence id 0.
  expect(app.store.selectUserRatingDetails()).toMatchObject({ id: 0, askLaterCount: 4 });
  expect(app.requestsTo(RATING)).toBe(0);
  // This makes the fetch status idle again but leaves the restore state as it is, so the server is
  // asked and the stored count of 4 is not read again.
  app.store.dispatch({ type: notifications.CLEAR_CACHE });
  await seconds(1);
  expect(app.store.selectUserRatingDetails()).toMatchObject({ id: 3, askLaterCount: 0 });
});

test("ratings are sent, and the learner counts as asked even if sending fails", async () => {
  const app = await openSignedIn({ [RATING]: { id: 3 }, "/update_review": "" });
  await app.store.doUpdateRatingStatus(ratingState.RATED, userState.HAPPY_USER, "", 2);
  await app.store.doUpdateRatingStatus(ratingState.RATED, userState.HAPPY_USER, "Good", 0);
  // The second call passed 0 as the count, and 0 does not replace the 2 from the first call.
  expect(app.store.selectUserRatingDetails()).toMatchObject({ id: 3, askLaterCount: 2, reviewState: 1 });
  const body = { user_state: 1, review_state: 1, device_type: 1 };
  expect(app.sent.slice(-2).map((request) => request.body)).toEqual([body, { ...body, description: "Good" }]);

  // A reply to a new rating nests the id under `review`, unlike the reply to the fetch.
  app.replies[RATING] = { review: { id: 8 } };
  await app.store.doCreateRatingRecord(ratingState.NOT_RATED, userState.UNHAPPY_USER);
  expect(app.store.selectUserRatingDetails()).toMatchObject({ id: 8, askLaterCount: 2, reviewState: 0 });

  app.replies[RATING] = "down";
  jest.setSystemTime(NOW + 5000);
  await app.store.doCreateRatingRecord(ratingState.RATED, userState.HAPPY_USER);
  // The answer was RATED, which is 1, but a failed request leaves the former 0 in place and moves
  // just the date.
  expect(app.store.selectUserRatingDetails()).toMatchObject({
    lastReviewDateInMs: NOW + 5000,
    reviewState: 0,
  });
});
