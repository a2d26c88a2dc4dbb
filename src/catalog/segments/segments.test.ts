/*
 * Tests the segments from the parsed records to the store. A small tree of segments serves the
 * tests of paths and levels. For saving, `open` builds a store with a mocked request and records
 * the actions, so that the tests can check the order in which a save reports its steps. The last
 * test calls the reducer directly.
 */
import { authActions } from "@/auth";
import { fetchStatus, notifications } from "@/core/constants";
import { navigated } from "@/core/constants/testing/told";
import { type Action, type Bundle, composeStore } from "@/core/store";
import { segmentActions, segmentStates } from "@/courses";
import { segmentBundle } from "../bundles/segmentBundle";
import { levelAbove, placeOf } from "./levels";
import { getSlugSegmentId, pathOf, setSegmentsList } from "./records";
import { reducer } from "./reducer";

/**
 * Without `inside` there is no subsegment_order, so the segment is a leaf. The cast allows fields
 * that these tests don't need to be left out.
 */
const segment = (id: number, ancestry: string | null, inside?: number[]) =>
  ({
    id,
    ancestry,
    name: `S${id}`,
    slug: `s${id}`,
    subsegment_order: inside && JSON.stringify(inside),
  }) as never;
/**
 * The tree is 3 > 8 > 12, with 9 beside 8 under 3, and 4 alone at the top.
 */
const list = setSegmentsList({
  all_segments: [
    segment(3, null, [8, 9]),
    segment(8, "3", [12]),
    segment(9, "3"),
    segment(12, "3/8"),
    segment(4, null),
  ],
});

test("the path of a segment and the level above it are known", () => {
  // 99 isn't in the list, so pathOf falls back to the bare id.
  expect([12, 4, 99].map((id) => pathOf(id, list))).toEqual(["3/8/12", "4", "99"]);
  expect(placeOf(12, list)).toEqual({ currentSegment: "S12", ancestors: " (S3 > S8)" });
  expect(placeOf(4, list).ancestors).toBe("");
  // For 8 the level is the list of its parent 3. For 3 it is the top level, from which 12 drops
  // out because it lies inside 8.
  expect([levelAbove(8, [3, 4], list), levelAbove(3, [3, 4, 12], list)]).toEqual([
    [8, 9],
    [3, 4],
  ]);
  expect(getSlugSegmentId("s9", list)).toBe(9);
});

test("an invalid product order counts as empty, and the segment is kept", () => {
  // The index serves as the id, so Object.values returns the results in the order of the inputs.
  const all_segments = ["", "{", "[7]", null].map(
    (product_order, id) => ({ ...(segment(id, null) as object), product_order }) as never,
  );
  const orders = Object.values(setSegmentsList({ all_segments })).map(({ productOrder }) => productOrder);
  expect(orders).toEqual([[], [], [7], []]);
});

/** Creates a store with the segments' store bundle. `patch` mocks the request that saves a segment. */
function open(patch: () => Promise<unknown>) {
  const taken: Action[] = [];
  const store = composeStore([
    {
      name: "requests",
      selectNavigationCurrentScreen: () => "store",
      getExtraArgs: () => ({ httpApi: { patch } }) as never,
      getMiddleware: () => () => (next) => (action) => {
        // Recorded before it is passed on, so the list keeps the order of dispatch.
        taken.push(action);
        return next(action);
      },
    } as Bundle,
    segmentBundle,
  ]);
  return { store, types: () => taken.map(({ type }) => type) };
}

beforeEach(() => {
  for (const name of ["log", "warn", "error"] as const) jest.spyOn(console, name).mockImplementation();
});

test("a learner's segment takes effect after the server has accepted it", async () => {
  const { store, types } = open(async () => ({ response: {} }));
  const saving = store.doSetSegment(12, "3/8/12", true);
  // Checked before the await, when the request has started but has no answer yet.
  expect(types()).toEqual([segmentActions.SET_SEGMENT_REQUEST]);
  expect(await saving).toBeUndefined();
  expect(types().slice(1)).toEqual([
    authActions.SET_USER_SEGMENT_ID,
    segmentActions.SET_SEGMENT_SUCCESS,
    segmentActions.FETCH_SEGMENT_PRODUCTS,
    notifications.CLEAR_CACHE,
  ]);
  expect([store.selectSegmentState(), store.selectDetailsPageSegmentId()]).toEqual([
    segmentStates.SET_SEGMENT,
    12,
  ]);
});

test("a rejected segment changes nothing, and the error is returned", async () => {
  const { store, types } = open(() => Promise.reject({ error: { errorCode: 404, errorMessage: "Gone" } }));
  expect(await store.doSetSegment(12, "3/8/12", true)).toEqual({ message: "Gone" });
  expect(types().slice(1)).toEqual([segmentActions.SET_SEGMENT_FAILURE]);
  expect(store.selectSegmentFetchStatus()).toBe(fetchStatus.FAILED);
});

test("a visitor's segment is only stored on the device, and removed for another school", () => {
  const { store } = open(() => Promise.reject(new Error("no request is due")));
  // This path doesn't call `patch` and has no await, so the state can be checked without waiting
  // for the promise.
  void store.doSetSegment(12, "3/8/12", false);
  expect([store.selectVisitorSegmentId(), store.selectCurrentSegmentPath()]).toEqual([12, "3/8/12"]);
  store.doRemoveLocalSegment();
  expect([store.selectVisitorSegmentId(), store.selectDetailsPageSegmentId()]).toEqual([null, null]);
});

test("an invitation link can contain the segment for the sign-up", () => {
  const params = { segmentId: "12", segmentPath: "3/8/12" };
  // The initial state has no current segment, which is why the sign-up screen reads the link. The
  // text "12" becomes the number 12.
  const invited = reducer(undefined, navigated("signupauth", { params }));
  expect(invited).toMatchObject({ currentSegment: 12, visitorSegmentId: 12, currentSegmentPath: "3/8/12" });
});
