/*
 * Tests the path of a review from the route and store values to the requests that are sent. The
 * first tests call the callbacks directly and look at which product a review goes to and in what
 * order requests follow a deletion. The later ones draw the form and check what happens to typed
 * text and stars when data arrives, a request fails or the learner leaves. `open` connects both
 * kinds to a store whose server replies are given by the test, and `sent` lists the requests.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { navigatorScreens as screens } from "@/core/constants";
import { persist } from "@/core/storage";
import type { AppStore } from "@/core/store";
import { reviewBundle } from "@/courses/bundles/reviewBundle";
import { openCourses, settle } from "@/courses/testing/openCourses";
import { loadPageTexts } from "@/i18n";
import { setTopLevelNavigator } from "@/navigation";
import { fakeNavigator } from "@/navigation/testing/fakeNavigator";
import { AddReviews } from "../add-review/AddReviews";
import { createReviewCallbacks } from "./callbacks";
import { constructData, type ReviewStore } from "./constructData";

jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  // The form is drawn without a navigator around it, where the real hook would throw.
  useIsFocused: () => true,
}));
beforeAll(loadPageTexts);
let moves: string[];
beforeEach(() => {
  // Stored reviews of an earlier test would otherwise be able to appear in the next one.
  void persist.removeAllKeysWithPrefix("reviewBundle:");
  const navigator = fakeNavigator("home", screens.ADD_REVIEW);
  setTopLevelNavigator(navigator.container);
  moves = navigator.moves;
});

/**
 * A signed-in learner with no product open. Each test adds the course or bundle that it needs.
 */
const known: ReviewStore = {
  currentReviewData: null,
  schoolReviewData: undefined,
  currentCourseId: 0,
  currentBundleId: 0,
  userEnrollmentState: 2,
  sharedUserId: 101,
  sharedUserName: "Maya",
  sharedIsUserLoggedIn: true,
  sharedUserProfilePhoto: null,
};
const form = (params: object = {}) => ({ name: screens.ADD_REVIEW, params: { ...params } });
const helper = { StripHTML: (text: string) => text, decodeServerData: (text: string) => text };
const mine = { id: 9, comment: "Fine", rating: 4.5 };
const summary = { page_number: 1, total_matched_pages: 1, total_matched_records: 0 };

/**
 * The default reply has the fields of a single review as well as those of a list, so it suits both
 * saving and fetching.
 */
function open(data: ReturnType<typeof constructData>, reply?: Parameters<typeof openCourses>[1]) {
  const { store, sent } = openCourses([reviewBundle], reply ?? (() => ({ ...mine, reviews: [], summary })));
  return { sent, store, callbacks: createReviewCallbacks(store as unknown as AppStore, () => data) };
}

// The course wins if both ids are set: 5 and 7 give 5. An `id` of 0 in the route wins over either.
test.each([
  ["a course", { currentCourseId: 5, currentBundleId: 7 }, form(), 5],
  ["a bundle without an open course", { currentBundleId: 7 }, form(), 7],
  ["the school, even if a course was open before", { currentCourseId: 5 }, form({ id: 0 }), 0],
  ["the school, on its page", {}, { name: screens.SCHOOL_REVIEW }, 0],
  ["nothing while the product is unknown", {}, form(), undefined],
])("a review is about %s", async (_, inView, route, expected) => {
  const { callbacks, sent } = open(constructData({ ...known, ...inView }, route));
  const refusal = await callbacks.onSubmitReview("Maya", undefined, "Fine", 4);
  const posted = sent.map(({ body }) => body as { course_id: number });
  // An unknown product must lead to no request at all, hence the empty list.
  expect(posted.map(({ course_id }) => course_id)).toEqual(expected === undefined ? [] : [expected]);
  expect(Boolean(refusal)).toBe(expected === undefined);
});

test("the list is fetched after the server has deleted a review, and not after an error", async () => {
  const data = constructData({ ...known, currentCourseId: 5 }, form());
  let isRefused = true;
  const { callbacks, sent } = open(data, (url) => {
    // Only the deletion of review 9 has a URL with this ending, so the list could still be fetched
    // while deletions are refused.
    if (isRefused && url.endsWith("/9")) throw "Busy";
    return { reviews: [], summary };
  });
  const remove = () => callbacks.onHandleDeleteReview("Maya", 9, "Fine", 4.5);
  expect(await remove()).toMatchObject({ message: "Busy" });
  isRefused = false;
  expect(await remove()).toBeFalsy();
  // `deleteReview` doesn't wait for the list, so its request needs time to be sent before `sent`
  // is read.
  await settle();
  // The refused deletion adds no `get`: the single one follows the second `delete`.
  expect(sent.map(({ method }) => method)).toEqual(["delete", "delete", "get"]);
});

describe("the form", () => {
  const own = {
    reviewId: 9,
    createdAt: "2026-03-05",
    comment: "Fine",
    rating: 4.5,
    userName: "Maya",
    approvedStatus: 0,
  };
  const reviewed = {
    ...known,
    currentCourseId: 5,
    currentReviewData: { fetchStatus: 2, allReviews: [own], isCurrentUserReviewed: true },
  } as ReviewStore;
  // `update` draws the form again with new store values but the same callbacks, which go on
  // reading the first data. That works because the course stays 5 in these tests.
  const draw = (store: ReviewStore, params = {}, reply?: Parameters<typeof open>[1]) => {
    const data = constructData(store, form(params));
    const { callbacks, sent } = open(data, reply);
    const view = render(<AddReviews data={data} callbacks={callbacks} helper={helper} />);
    const update = (next: ReviewStore) =>
      view.rerender(
        <AddReviews data={constructData(next, form(params))} callbacks={callbacks} helper={helper} />,
      );
    return { sent, update };
  };
  const field = () => screen.getByPlaceholderText("Write your review");
  // The asynchronous `act` lets the promises started by the press settle before the test goes on.
  const press = (name: string) => act(async () => void fireEvent.press(screen.getByRole("button", { name })));
  const empty = { ...known, currentCourseId: 5 };

  test("keeps half a star of an earlier review when only the text is changed", async () => {
    const { sent } = draw(reviewed);
    fireEvent.changeText(field(), "Finer");
    await press("SAVE");
    // `patch` shows that the review was updated, not added. The rating is a string because
    // `draftOf` converts it.
    expect(sent[0]).toMatchObject({ method: "patch", body: { comment: "Finer", rating: "4.5" } });
  });

  test("starts with the stars from the previous page, and shows the learner's own review when it arrives", async () => {
    const { update } = draw(empty, { reviewData: 3 });
    expect(screen.getByRole("radio", { name: "3 / 5" })).toBeChecked();
    update(reviewed);
    expect(field().props.value).toBe("Fine");
  });

  test("keeps the typed text when the learner's own review arrives, and when the request fails", async () => {
    const { update, sent } = draw(empty, {}, () => {
      throw "Busy";
    });
    // Both changes are made before the review arrives, so its text "Fine" must not replace them.
    fireEvent.press(screen.getByRole("radio", { name: "2 / 5" }));
    fireEvent.changeText(field(), "Too short");
    update(reviewed);
    await press("SAVE");
    expect(screen.getByRole("alert")).toHaveTextContent("Busy");
    expect(field().props.value).toBe("Too short");
    expect(sent).toHaveLength(1);
  });

  test("asks before changes are discarded, and closes immediately if there are none", async () => {
    draw(empty);
    fireEvent.changeText(field(), "So");
    await press("Go Back");
    // The question is shown and no navigation has happened yet.
    expect([screen.queryByText("Discard Changes ?") !== null, moves]).toEqual([true, []]);
    await press("NO, KEEP EDITING");
    // Emptying the field restores the initial state, so the second press leaves without a question
    // and makes the only move.
    fireEvent.changeText(field(), "");
    await press("Go Back");
    expect(moves).toHaveLength(1);
  });
});
