/*
 * Renders the product page's components with small hand-made records and checks which texts appear
 * and which callbacks run. Most cases are tables whose last column is the expected result, often
 * compared through the shared helper `has`. The countdown runs on a fake clock, and the last test
 * executes the generated player page in jsdom.
 */
import { act, fireEvent, render, screen, waitFor } from "@testing-library/react-native";
import { JSDOM } from "jsdom";
import { fetchStatus, urls } from "@/core/constants";
import { loadPageTexts } from "@/i18n";
import { links } from "@/platform/links";
import { WebFrame } from "@/platform/webview";
import {
  type Author,
  CountDownToLive,
  CourseContentMeta,
  CoursePreviewThumbnail,
  Faq,
  getWebViewPage,
  ProductAuthors,
  ProductHeader,
  ProductReviews,
  type ProductReviewsProps,
  SectionHeaderWithSearch,
} from ".";
import { CoursePreviewPlayer } from "./CoursePreviewThumbnail";
import { socialLinksOf } from "./socialLinks";

// The tests look elements up by their English texts, so the translations must be loaded before the
// first render.
beforeAll(loadPageTexts);

/**
 * Returns those of the given texts that are on the screen, in the order of the arguments and not
 * of the screen. A string has to match an element's whole text, so "Test" doesn't find "Tests",
 * and a text that occurs twice makes `queryByText` throw.
 */
const has = (...texts: string[]) => texts.filter((text) => screen.queryByText(text));

test.each([
  ["is kept free while the ratings load", { fetchStatus: fetchStatus.IN_PROGRESS }, 1],
  ["isn't kept free if the ratings have failed to load", { fetchStatus: fetchStatus.FAILED }, 0],
  ["isn't kept free if there are no ratings", { fetchStatus: fetchStatus.SUCCESS, noOfUsersRated: 0 }, 0],
])("the place of the rating %s", (_, courseReviewData, count) => {
  render(
    <ProductHeader
      data={{ courseDetails: { courseRating: 4.5 }, isCoursePurchased: true, courseReviewData }}
    />,
  );
  // Hidden elements are included because a rating that is rendered but hidden still takes up its
  // place.
  expect(screen.queryAllByText("4.5", { includeHiddenElements: true })).toHaveLength(count);
});

describe("reviews", () => {
  // Reviews are approved unless a test passes 0. The name contains the id, so a test can tell
  // which cards were drawn.
  const review = (reviewId: number, approvedStatus = 1) => ({
    ...{ reviewId, approvedStatus, createdAt: "2026-03-05", rating: 4, userName: `Learner ${reviewId}` },
    comment: "<b>Great&nbsp;course</b>",
  });
  // The tests of this group share this list and nothing empties it. The table below presses
  // nothing, so the list is still empty when the editing test starts.
  const calls: unknown[][] = [];
  // Makes a callback that records its name and arguments: `note("add")(3)` appends `["add", 3]`.
  const note =
    (name: string) =>
    (...given: unknown[]) =>
      calls.push([name, ...given]);
  const props: ProductReviewsProps = {
    courseData: { courseId: 5 },
    rating: 4.2,
    isCourseReviewDataFetchInProgress: false,
    isCourseReviewFetchFailedOrEmptyData: false,
    isCoursePurchased: true,
    goToCourseReview: note("all"),
    onHandleAddReview: note("add"),
    onEditReview: note("edit"),
    // Deletes the entity and the tags without putting a space in their place, which is why the
    // comment is looked up as "Greatcourse" below.
    StripHTML: (text) => text.replace(/&nbsp;|<[^>]+>/g, ""),
    decodeServerData: (text) => text,
  };
  // The expected lists in the table must keep this order, because `has` returns its matches in the
  // order of `parts`.
  const parts = ["Reviews And Ratings", "out of 5", "VIEW ALL REVIEWS", "Rate this course"];
  const [heading, summary, all, prompt] = parts;
  const six = [1, 2, 3, 4, 5, 6].map((id) => review(id));
  const written = { isCurrentUserReviewed: true };

  // A single unapproved review gets neither the summary nor the link to all reviews: the summary
  // needs an approved review or a second one, and the link needs a second one. The prompt depends
  // on `isCurrentUserReviewed` and on the purchase, not on whose reviews are in the list.
  test.each<[string, Partial<ProductReviewsProps>, string[]]>([
    [
      "the learner's own review, which isn't approved yet",
      { courseReviewData: { allReviews: [review(1, 0)], ...written } },
      [heading],
    ],
    [
      "six reviews, of which the first is the learner's own",
      { courseReviewData: { allReviews: six, ...written } },
      [heading, summary, all],
    ],
    ["six reviews by others", { courseReviewData: { allReviews: six } }, parts],
    ["no reviews yet", { courseReviewData: { allReviews: [] } }, [prompt]],
    [
      "no reviews, for a learner without the product",
      { courseReviewData: { allReviews: [] }, isCoursePurchased: false },
      [],
    ],
    ["reviews that couldn't be loaded", { isCourseReviewFetchFailedOrEmptyData: true }, []],
  ])("%s", (_, more, shown) => {
    render(<ProductReviews {...props} {...more} />);
    expect(has(...parts)).toEqual(shown);
    // This matters for the cases with six reviews, where the strip must stop after the fourth
    // card.
    expect(screen.queryByText("Learner 5")).toBeNull();
  });

  test("the learner's own review can be edited until it is approved, and a pressed star opens the form for a new one", () => {
    // Only a pending review in first place can be edited. `isCurrentUserReviewed` is left out, so
    // the prompt with the stars is rendered next to the learner's own review and one render covers
    // both.
    const own = review(1, 0);
    render(<ProductReviews {...props} courseReviewData={{ allReviews: [own, review(2)] }} />);
    fireEvent.press(screen.getAllByText("Greatcourse")[0]);
    // The second review is approved, so this press must not add an entry to `calls`.
    fireEvent.press(screen.getAllByText("Greatcourse")[1]);
    fireEvent.press(screen.getByRole("radio", { name: "3 / 5" }));
    fireEvent.press(screen.getByText("WRITE A REVIEW"));
    expect(calls).toEqual([
      ["edit", 5, own],
      ["add", 3],
      ["add", null],
    ]);
  });
});

// The last column holds the total number of calls after each second. With 2500 ms left, 500 ms
// remain after two seconds, so the call is first seen after the third, and the total then stays at
// 1.
test.each([
  ["calls `timeOver` once, and not before the start", 2500, [0, 0, 1, 1]],
  ["calls `timeOver` even if it was mounted during the last second", 400, [1, 1, 1, 1]],
  ["that was mounted after the start never calls `timeOver`", -400, [0, 0, 0, 0]],
])("a countdown %s", (_, left, reported) => {
  // The fake clock has to be in place before `Date.now()` is read and the component is mounted, so
  // that the start time and the timers follow the same clock.
  jest.useFakeTimers();
  const timeOver = jest.fn();
  render(<CountDownToLive start={Date.now() + left} timeOver={timeOver} />);
  const afterEachSecond = reported.map(() => {
    act(() => jest.advanceTimersByTime(1000));
    return timeOver.mock.calls.length;
  });
  // Real timers return before the assertion, so a failure here can't leave the fake clock running
  // for later tests.
  jest.useRealTimers();
  expect(afterEachSecond).toEqual(reported);
});

describe("authors", () => {
  const author = (more: Partial<Author>): Author => ({ authorId: 1, authorName: "Jane", bio: " ", ...more });
  const draw = (more: Partial<Author>) =>
    render(
      <ProductAuthors
        authorData={{ authorsData: [author(more)] }}
        isAuthorDetailsfetchInProgress={false}
        isAuthorDetailsFetchFailed={false}
        getProfileImage={() => null}
      />,
    );

  test.each([
    ["jane.doe", "https://www.linkedin.com/in/jane.doe"],
    ["https://example.org/jane", "https://example.org/jane"],
    ["example.org/jane", "https://example.org/jane"],
  ])("the profile %s opens %s", async (linkedIn, address) => {
    const open = jest.spyOn(links, "open").mockResolvedValue();
    draw({ linkedIn });
    await act(async () => void fireEvent.press(screen.getByLabelText("LinkedIn")));
    expect(open).toHaveBeenCalledWith(address);
    open.mockRestore();
  });

  test("more than two profiles are in a menu, always in the same order", () => {
    const places = { twitter: "a", fb: "b", youtube: "c" };
    draw(places);
    // With three profiles there is no button for a single network. The menu's button carries the
    // author's name, and `expect.anything()` fails on null, so it proves that the button exists.
    expect([screen.queryByLabelText("Twitter"), screen.queryByLabelText("Jane")]).toEqual([
      null,
      expect.anything(),
    ]);
    // `places` names Twitter first, yet it comes out last, because the order is that of the table
    // in `socialLinks` and not of the object's keys.
    expect(socialLinksOf(places).map(({ service }) => service)).toEqual([
      "common:facebook",
      "common:youtube",
      "common:twitter",
    ]);
  });
});

test.each([
  ["aren't shown while they are loading", fetchStatus.IN_PROGRESS, false, []],
  ["aren't shown if loading has failed", fetchStatus.FAILED, false, []],
  ["are shown with a heading", fetchStatus.SUCCESS, false, ["Frequently Asked Questions", "1.", "2."]],
  ["are shown without a heading on a page of their own", fetchStatus.SUCCESS, true, ["1.", "2."]],
])("frequently asked questions %s", (_, status, hideTitle, shown) => {
  const faqData = ["a", "b"].map((question) => ({ question, answer: "Yes" }));
  render(<Faq currentFaqData={{ faqData }} faqDataFetchStatus={status} hideTitle={hideTitle} />);
  // "3." is queried too, so a number beyond the two questions would fail the test.
  expect(has("Frequently Asked Questions", "1.", "2.", "3.")).toEqual(shown);
});

// One quiz must give the singular "Test", twelve lessons the plural, and zero free lessons no
// "Trials" at all.
test.each([
  [
    "a course",
    {
      courseDetails: {
        ...{ totalLessons: 12, totalQuizzes: 1, numberOfFreeLessons: 0, courseType: 1 },
        coursePlayTimeRestrictionDetails: { isPlayTimeRestrictionEnabled: true, courseAllocatedPlayTime: 90 },
        courseAccessType: { download: true },
      },
    },
    ["lessons", "Test", "of Watchtime", "Downloadable"],
  ],
  [
    "a bundle",
    {
      bundleDetails: {
        bundleCourses: { courses: { coursesIds: [1, 2] }, testSeries: { testSeriesIds: [3] } },
      },
    },
    ["Courses", "Test Series"],
  ],
])("the contents of %s in figures", (_, data, shown) => {
  render(<CourseContentMeta data={data} helper={{ secondsToHHMMSS: String }} />);
  // Singular and plural forms are both queried, so a label in the wrong form shows up as a
  // difference.
  const all = ["Course", "Courses", "lesson", "lessons", "Test", "Tests", "Test Series", "Trials"];
  expect(has(...all, "of Watchtime", "Downloadable")).toEqual(shown);
});

test("closing a search field clears its text first, and a second press closes the field", () => {
  const clear = jest.fn();
  // `rerender` with another `value` plays the caller's part here. `searchResultNotFound` is set
  // throughout, so it is the empty text alone that hides the message.
  const header = (value: string) => (
    <SectionHeaderWithSearch
      title="Tests"
      value={value}
      searchResultNotFound
      onChangeText={() => undefined}
      onCloseIconPress={clear}
    />
  );
  const { rerender, unmount } = render(header(""));
  fireEvent.press(screen.getByLabelText("Search"));
  rerender(header("x"));
  expect(has("Tests", "No results found")).toEqual(["No results found"]);
  fireEvent.press(screen.getByLabelText("Close"));
  rerender(header(""));
  fireEvent.press(screen.getByText("CLOSE"));
  // `clear` has run twice, once for the icon and once for closing the field, and the title is back
  // in the field's place.
  expect([has("Tests", "No results found"), clear.mock.calls.length]).toEqual([["Tests"], 2]);
  unmount();
  // A header that is mounted with a search text must open its search field and show the result.
  render(header("x"));
  expect(has("Tests", "No results found")).toEqual(["No results found"]);
});

test("the picture replaces a product's playing video when another page covers it", () => {
  const course = { courseTitle: "Botany", courseImageUrl: "https://cdn.test/1.png", coursePromoUrl: "aB-_9" };
  const preview = (isCovered: boolean) => (
    <CoursePreviewThumbnail courseDetails={course} width={320} isCovered={isCovered} />
  );
  const { rerender } = render(preview(false));
  fireEvent.press(screen.getByRole("button", { name: "Botany" }));
  expect(screen.queryByRole("button")).toBeNull();
  rerender(preview(true));
  rerender(preview(false));
  // Uncovering the page must not resume the video: the picture's button is back and has to be
  // pressed again. `getByRole` throws if it is missing, so no `expect` is needed.
  screen.getByRole("button", { name: "Botany" });
});

test("a video's address can't inject HTML into the page that plays it", () => {
  const player = { style: "", script: "" };
  // The quotation mark in this value would end an HTML attribute if it were copied as it is, and
  // `onload` would become an attribute of its own.
  expect(getWebViewPage('x" onload="alert(1)', player)).not.toContain("onload");
  expect(getWebViewPage("https://www.youtube.com/watch?v=aB-_9", player)).toContain(
    'data-plyr-embed-id="aB-_9"',
  );
});

// In the phone's app, the player's files are assets. The build copies them from the folder `public`, where
// this mock reads them.
jest.mock("expo-file-system/legacy", () => ({
  // `jest.mock` is hoisted above the imports, so the factory loads `node:fs` itself. The path is
  // relative to the folder in which the tests run.
  readAsStringAsync: async (address: string) =>
    jest.requireActual("node:fs").readFileSync(address.replace("asset:///", "public/"), "utf8"),
}));
test("a preview has a web address, which YouTube requires, and contains the player's code", async () => {
  await render(<CoursePreviewPlayer url="aB-_9" />);
  // The player's files are read asynchronously, so the frame may not exist right after the first
  // render.
  const { source } = (await waitFor(() => screen.UNSAFE_getByType(WebFrame))).props;
  const { html, baseUrl } = source as { html: string; baseUrl: string };
  // With this option jsdom runs inline scripts but doesn't fetch external ones, so `window.Plyr`
  // can only be a function if the player's code is in the HTML itself.
  const { window } = new JSDOM(html, { url: baseUrl, runScripts: "dangerously" });
  // A `link` without a `src` is read as "" and therefore counts as a file, so a stylesheet link
  // fails the test just as a local `src` does. Elements with an https `src` are allowed.
  const isFile = (element: Element) => !/^https:/.test(element.getAttribute("src") ?? "");
  const files = [...window.document.querySelectorAll("[src], link")].filter(isFile);
  expect([baseUrl, typeof window.Plyr, files]).toEqual([urls.YOUTUBE_URL, "function", []]);
});
