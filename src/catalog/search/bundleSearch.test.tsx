/*
 * Tests the search inside a bundle from the learner's side, by typing, pressing and reading texts
 * on the screen. `open` renders `BundleSearch` with mocked callbacks and returns helpers: `find`
 * submits a text, and `answer` plays the store by changing the search data and rendering again.
 * The single test is one continuous story, so each step depends on the state that the steps before
 * it have left.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { fetchStatus } from "@/core/constants";
import type { ProductSummary } from "@/courses";
import { loadPageTexts } from "@/i18n";
import type { Hit } from "../models/search";
import { BundleSearch, type BundleSearchProps } from "./BundleSearch";

// The test finds elements by their English labels, so the texts have to be loaded before the first
// render.
beforeAll(loadPageTexts);

/**
 * Every product gets 4 lessons and 12 tests unless `more` overrides them.
 */
const product = (courseId: number, courseType: number, courseTitle: string, more = {}) =>
  ({ courseId, courseType, courseTitle, lessonCount: 4, testCount: 12, ...more }) as ProductSummary;
const botany = product(1, 1, "Botany for Walkers", { trialLessonCount: 2 });
/**
 * The group's title also contains "Botany", but it is absent from the detail lists in
 * `bundleCourses`. This makes it the counterexample for the title search.
 */
const group = product(9, 11, "Botany Group");
const bundleCourses = {
  courses: { coursesDetails: { 1: botany } },
  test: {},
  testSeries: { testSeriesDetails: { 3: product(3, 4, "Entrance Series") } },
  allBundleCoursesIds: [1, 3, 9],
};

async function open() {
  const onLoadMore = jest.fn(async () => undefined);
  const navigateToCourse = jest.fn();
  const found = {
    isGlobalSearchEnabled: true,
    hitsData: [] as Hit[],
    search: "",
    summary: { pageNumber: 1, totalMatchedPages: 0, totalMatchedRecords: 0 },
    globalSearchFetchStatus: fetchStatus.IN_PROGRESS as number,
    error: null as unknown,
  };
  // Builds new props on each call around the same `found` object, so a render after `answer` sees
  // the changed values.
  const page = () =>
    ({
      data: {
        courseData: { bundleDetails: { bundleCourses } },
        searchData: { searchData: found, searchCallbacks: { onLoadMore, navigateToCourse } },
      },
      callbacks: { bundleCallbacks: {}, errorCallbacks: {} },
      helper: { getproductSummariesToRender: () => [botany, product(3, 4, "Entrance Series"), group] },
    }) as unknown as BundleSearchProps;
  // The mocks do not change `found` themselves. A request stays unanswered until the test calls
  // `answer`.
  const view = await render(<BundleSearch {...page()} />);
  const answer = async (more: object) => {
    Object.assign(found, more);
    await act(async () => view.rerender(<BundleSearch {...page()} />));
  };
  const find = async (text: string) => {
    await fireEvent.changeText(screen.getByPlaceholderText("Search in bundle"), text);
    await fireEvent(screen.getByPlaceholderText("Search in bundle"), "submitEditing");
  };
  return { onLoadMore, navigateToCourse, answer, find };
}

test("a search in a bundle finds products, requests lessons, and shows an error with a retry button", async () => {
  const { onLoadMore, answer, find } = await open();
  // `getByText` throws if the text is missing, so a bare call is already a check. `getAllByText`
  // is used where a text may appear more than once.
  screen.getByText("Course • 4 Lessons • 2 Free");
  screen.getAllByText("Botany Group");
  await fireEvent.press(screen.getByLabelText("Search"));
  await find("botany");
  // The request carries the ids of all bundle products, including the group's id 9, although the
  // group is left out of the title matches.
  expect(onLoadMore).toHaveBeenCalledWith(1, "botany", 1, 100, [1, 3, 9]);
  screen.getByText("PRODUCTS (01)");
  screen.getAllByText("Botany for Walkers");
  expect(screen.queryByText("Botany Group")).toBeNull();

  await fireEvent.press(screen.getByText("LESSON (00)"));
  await answer({ globalSearchFetchStatus: fetchStatus.FAILED, error: { errorMessage: "Too busy" } });
  screen.getByText("Too busy");
  await fireEvent.press(screen.getByText("Try Again"));
  // The first request came from the search and the second from the retry button.
  expect(onLoadMore).toHaveBeenCalledTimes(2);
  // If the learner opens a page that clears the search, the search is repeated when they come back.
  await answer({ globalSearchFetchStatus: fetchStatus.IDLE });
  expect(onLoadMore).toHaveBeenCalledTimes(3);
  await answer({ globalSearchFetchStatus: fetchStatus.SUCCESS });
  screen.getByText("No content available");

  await find("");
  // "Entrance Series" does not match "botany", so its return shows that the empty search has
  // lifted the filter.
  screen.getAllByText("Entrance Series");
  expect(screen.queryByText(/^LESSON/)).toBeNull();
});
