/*
 * Checks which screen, error text and buttons the product page shows for a given state. `open`
 * builds a page from partial data with `productPage`, renders the template and returns the page's
 * callbacks, so a test can press a button and see which callback ran. The real layouts are
 * replaced by screens that print their own names, so a test finds the chosen screen by its text.
 * The cases cover failed requests, the choice between sales pages and dashboards, refetching, and
 * states without a screen.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { fetchStatus } from "@/core/constants";
import { CourseType } from "@/core/enums";
import { loadPageTexts } from "@/i18n";
import type { SomeParams } from "@/navigation";
import type { ProductPageData } from "./model";
import { ProductTemplate } from "./ProductTemplate";
import { productPage } from "./testing";

// The real module is kept except for `useIsFocused`, because the template is rendered here without
// a navigator around it.
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useIsFocused: () => true,
}));
// These tests only check which screen is chosen, so each screen just renders its name.
jest.mock("./layouts", () => {
  // Jest moves `jest.mock` calls above the imports, so the factory has to load `Text` itself.
  const { Text } = jest.requireActual("react-native");
  // Four kinds with three names each give 12 screens. The dashboards are registered under both
  // spellings, "Dashboard" and "DashBoard", because the expected names below use both.
  const kinds = ["Course", "Bundle", "Test", "TestSeries"];
  const names = kinds.flatMap((kind) => [
    `${kind}SalesScreen`,
    `${kind}DashboardScreen`,
    `${kind}DashBoardScreen`,
  ]);
  return Object.fromEntries(names.map((name) => [name, () => <Text>{name}</Text>]));
});
// The tests look up buttons by their text, such as "Try Again", so the texts have to be loaded
// first.
beforeAll(loadPageTexts);

const { SUCCESS, FAILED, IN_PROGRESS } = fetchStatus;
const { COURSE, TEST, BUNDLE, TEST_SERIES, SUBSCRIPTION_TIER_BUNDLE, TELEGRAM, BATCH } = CourseType;
/**
 * A minimal product. The cast to `never` lets it stand in for full course or bundle details.
 */
const product = (courseType: CourseType, courseId = 40) => ({ courseId, courseType }) as never;
type Given = Parameters<typeof productPage>[0];
type Params = SomeParams;

/**
 * A route parameter that `params` leaves out reads as undefined. The empty async `act` lets
 * pending promises and the updates they cause finish before the test looks at the screen.
 */
async function open(given: Given, params: Params = {}) {
  const page = productPage({ ...given, callbacks: { getNavigationParams: (name) => params[name] } });
  render(<ProductTemplate {...page} />);
  await act(async () => undefined);
  return page.callbacks;
}

describe("a failed request", () => {
  const refused = (errorMessage: string) => ({ errorCode: 500, errorMessage });
  // All three errors are present in every case, so the message shown depends only on the statuses
  // and not on which error exists.
  const errorData = {
    seoToIdFetchError: refused("No such name"),
    bundleError: refused("No bundle"),
    courseError: refused("No course"),
  } as unknown as ProductPageData["errorData"];
  const seo = { seoToIdFetchStatus: FAILED };
  const bundle = { bundleFetchStatus: FAILED };
  const course = { courseFetchStatus: FAILED };
  const access = { ownership: "unknown" } as const;

  // The rows show the order of precedence. With all three requests failed, the name lookup wins;
  // without it the bundle's error comes before the course's. In the last row no request has
  // failed, but the unknown ownership still leads to the course's error, with a retry that only
  // asks for access again.
  test.each([
    ["No such name", undefined, undefined, { ...seo, ...bundle, ...course }],
    ["No bundle", "Try Again", "onHandleRefresh", { ...bundle, ...course }],
    ["No course", "Try Again", "onHandleRefresh", course],
    ["No course", "Try Again", "onHandleCourseAccessErrRefresh", {}],
  ] as const)("%s: %s", async (message, button, action, status) => {
    // A loaded course is supplied too, so the cases also prove that an error hides the product.
    const courseData = { courseDetails: product(COURSE) };
    const callbacks = await open({ data: { ...status, errorData }, courseData, access });
    screen.getByText(message);
    // The back button is always there, the retry button only if a retry is possible.
    expect(screen.getAllByRole("button")).toHaveLength(button ? 2 : 1);
    if (!button) return;
    fireEvent.press(screen.getByText(button));
    // Retrying must not leave the page as well, hence the check on `goBack` below.
    expect(callbacks.errorCallbacks[action]).toHaveBeenCalledTimes(1);
    expect(callbacks.goBack).not.toHaveBeenCalled();
  });
});

/**
 * The id can be overridden because a bundle with id 0 is one of the cases without a screen.
 */
const bundled = (kind: CourseType, id = 40) => ({ bundleDetails: product(kind, id) });
const single = (kind: CourseType) => ({ courseDetails: product(kind) });
const bought = { isCoursePurchased: true };
const subscription = { isOTPMode: false };

// Each row gives a description, the expected screen, the state and the route's parameters. When
// both a course and a bundle are loaded, the course's screen is expected; the bundle's dashboard
// is expected only where no course details are given.
test.each<[string, string, Given, Params]>([
  ["a course on offer", "CourseSalesScreen", { courseData: single(COURSE) }, { courseId: 12 }],
  ["a test on offer", "TestSalesScreen", { courseData: single(TEST) }, { courseId: 12 }],
  [
    "a purchased test series",
    "TestSeriesDashBoardScreen",
    { courseData: single(TEST_SERIES), access: bought },
    { courseId: 12 },
  ],
  [
    "a course of a subscription",
    "CourseDashboardScreen",
    { courseData: single(COURSE), data: subscription },
    { courseId: 12 },
  ],
  [
    "a messenger group, purchased or not",
    "CourseSalesScreen",
    { courseData: single(TELEGRAM), access: bought, data: { courseType: TELEGRAM } },
    { courseId: 12 },
  ],
  [
    "a course inside a bundle",
    "CourseDashboardScreen",
    { courseData: { ...single(COURSE), ...bundled(BUNDLE) }, access: bought },
    { courseId: 12, bundleId: 40 },
  ],
  [
    "a bundle",
    "BundleDashBoardScreen",
    { courseData: bundled(SUBSCRIPTION_TIER_BUNDLE), access: bought },
    { bundleId: 40 },
  ],
  [
    "a bundle opened by its name",
    "BundleDashBoardScreen",
    { courseData: bundled(BUNDLE), access: bought },
    { courseId: 1 },
  ],
  [
    "a course in a bundle, opened by its name",
    "CourseSalesScreen",
    { courseData: { ...single(COURSE), ...bundled(BUNDLE) } },
    { courseId: 1 },
  ],
])("%s: %s", async (_, name, given, params) => {
  await open(given, params);
  screen.getByText(name);
});

/**
 * Builds a product whose details are present while its request is still running. Only
 * `isDirtyData` differs between the two halves of the test.
 */
const renewed = (product: object, isDirtyData: boolean): Given => ({
  courseData: { courseDetails: { ...product, isDirtyData } as never },
  data: { courseFetchStatus: IN_PROGRESS },
});

test("a product stays visible while it is fetched again, unless the learner has just bought it", async () => {
  await open(renewed(product(COURSE), false), { courseId: 40 });
  screen.getByText("CourseSalesScreen");
  // Unmounting makes the second half start from a fresh page, so nothing from the first render can
  // satisfy or spoil its check.
  screen.unmount();
  await open(renewed(product(COURSE), true), { courseId: 40 });
  expect(screen.queryByText("CourseSalesScreen")).toBeNull();
});

// In the row with a loaded bundle, the course is still loading. The bundle must not appear in its
// place.
test.each<[string, Given, Params]>([
  ["a batch", { courseData: single(BATCH) }, { courseId: 12 }],
  ["a bundle with an unknown id", { courseData: bundled(BUNDLE, 0), access: bought }, { courseId: 1 }],
  ["a loading product", { data: { courseFetchStatus: IN_PROGRESS } }, { courseId: 12 }],
  [
    "a loading course in a loaded bundle",
    { courseData: bundled(BUNDLE), data: { courseFetchStatus: IN_PROGRESS, bundleFetchStatus: SUCCESS } },
    { courseId: 12, bundleId: 40 },
  ],
  ["a response without a product", { data: { courseFetchStatus: SUCCESS } }, { courseId: 12 }],
])("%s has no screen, but a back button", async (_, given, params) => {
  const callbacks = await open(given, params);
  // Every mocked screen's name ends in "Screen", so this one pattern rules out all of them.
  expect(screen.queryByText(/Screen$/)).toBeNull();
  // `getByRole` throws unless it finds exactly one button, so this also proves that there is no
  // retry button.
  fireEvent.press(screen.getByRole("button"));
  expect(callbacks.goBack).toHaveBeenCalledTimes(1);
});
