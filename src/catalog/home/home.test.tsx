/*
 * Renders the home and courses screens with made-up data and checks what learners and visitors
 * see: sign-in, the banner for earlier purchases, empty lists, errors and retries. The draw helper
 * fills in defaults for a signed-in learner without products, and each test overrides only the
 * facts it is about. The last test calls ownedIds directly, without rendering.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import type { ComponentType } from "react";
import { loadIllustrations } from "@/assets";
import { fetchStatus } from "@/core/constants";
import { composeStore, StoreProvider } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { provideLateViews } from "@/ui-mobile/late-views";
import { connectToStore } from "@/ui-mobile/templates";
import { TavorProvider } from "@/ui-mobile/theme";
import { MainProductsContent } from "../main-screen/content";
import type { CourseDetails } from "../models/products";
import { noIds } from "../products/kinds";
import { HomeScreen } from "./enrollments/HomeScreen";
import { ownedIds } from "./enrollments/ownedIds";
import type { HomeProps } from "./HomeFunction";
import type { HomeData } from "./HomeUtils";
import { Courses } from "./kinds";
import { productStatusHelpers } from "./productStatusHelpers";

beforeAll(() => Promise.all([loadPageTexts(), loadIllustrations()]));
// The content of the product list is supplied through a promise, as a view that arrives late.
// Tests therefore await their first text with findBy queries before they use getBy.
beforeAll(() => provideLateViews(async () => ({ mainProductsList: MainProductsContent })));
// Lists use timers to measure their rows after the first render. With fake timers, these timers can't fire after a test
// has ended.
beforeEach(() => jest.useFakeTimers());

const header = { legacyProductsBanner: true };
/**
 * Both screens get the banner alone: as the header has no order, ScreenHeader draws no widgets.
 */
const tavorCtx = { mobileTemplateConfig: { screen: { enrollments: { header }, courses: { header } } } };
/**
 * The tests share these mocks and expect exactly one call. A further test that presses the same
 * button must allow for calls that are already counted.
 */
const callbacks = { navigateToSignIn: jest.fn(), onReFetchProducts: jest.fn() };

const store = composeStore([{ name: "products", selectProductsFetchStatus: () => fetchStatus.SUCCESS }]);

interface Facts extends Partial<HomeData> {
  products?: Partial<HomeData["coursesData"]>;
}

/**
 * Fields in products are merged into the default course data one by one, but other facts replace a
 * default as a whole. A test that passes customerConfigData, for example, has to repeat the
 * school's name.
 */
function draw(Screen: ComponentType<HomeProps>, { products, ...more }: Facts = {}) {
  const Template = connectToStore<HomeProps>(Screen, () => true);
  const coursesData = {
    courses: {},
    allProductIds: [],
    enrolledCourses: noIds(),
    unEnrolledCourses: noIds(),
    ...products,
  };
  const data = {
    isDrawerEnabled: true,
    productFetchStatus: fetchStatus.SUCCESS,
    userData: { sharedIsUserLoggedIn: true },
    customerConfigData: { NAME: "Lakeside", pricing_model: "combined_type" },
    coursesData,
    ...more,
  };
  // Only the fields that the drawn screens read are filled in, hence the cast. A screen that
  // starts to read another one finds undefined here, without a compile error.
  const props = { data, callbacks, helpers: productStatusHelpers } as unknown as HomeProps;
  render(
    <StoreProvider store={store}>
      <TavorProvider tavorCtx={tavorCtx}>
        <Template {...props} />
      </TavorProvider>
    </StoreProvider>,
  );
}

test("visitors see a sign-in button, even if the products have failed to load", () => {
  // A failed fetch with no known products would make ProductsBody show an error. The button
  // appears because EnrollmentList checks for a signed-in learner first.
  draw(HomeScreen, {
    productFetchStatus: fetchStatus.FAILED,
    userData: { sharedIsUserLoggedIn: false, sharedUserProfilePhoto: null } as never,
  });
  fireEvent.press(screen.getByRole("button", { name: "Sign In" }));
  expect(callbacks.navigateToSignIn).toHaveBeenCalledTimes(1);
});

test("the button for earlier purchases has its own label on the home screen", async () => {
  draw(HomeScreen, { shouldShowLegacyProducts: true });
  await screen.findByText(/^Lakeside has updated purchase mode to Subscription Plus/);
  screen.getByText("MY PURCHASES");
  // From here on, screen refers to this second rendering, so the next query searches the courses
  // screen.
  draw(Courses, { shouldShowLegacyProducts: true });
  screen.getByText("OLD PURCHASES");
});

test("an empty list of courses shows a message, and a failed request shows its error with a retry button", async () => {
  draw(Courses);
  await screen.findByText("No Courses are available at the moment!");
  const productsError = { errorMessage: "The server rests" } as never;
  // Even if only the request for prices has failed, and the learner's own products are therefore known.
  const courses = { 1: { enrollmentState: 2 } as CourseDetails };
  // allProductIds keeps its empty default, and that is what ProductsBody goes by: the products
  // count as unknown although courses has an entry, so the error is shown.
  draw(Courses, { productFetchStatus: fetchStatus.FAILED, products: { courses, productsError } });
  screen.getByText("The server rests");
  fireEvent.press(screen.getByText("Try Again"));
  expect(callbacks.onReFetchProducts).toHaveBeenCalledTimes(1);
});

// The first row expects no message because a spinner stands in its place while the fetch runs. In
// the third, the subscription model means that nothing is awaited, so the message shows even
// during the fetch.
test.each([
  ["combined_type", fetchStatus.IN_PROGRESS, false],
  ["combined_type", fetchStatus.SUCCESS, true],
  ["subscription_type", fetchStatus.IN_PROGRESS, true],
])(
  "with %s and fetch status %i, the message about missing courses is shown: %s",
  async (pricing_model, productFetchStatus, isTold) => {
    // The product is in the catalogue but the learner doesn't have it. ProductsBody therefore
    // draws the list, and its empty element is what the rows compare.
    const courses = { 1: { enrollmentState: 0 } as CourseDetails };
    const customerConfigData = { NAME: "Lakeside", pricing_model } as never;
    draw(HomeScreen, { productFetchStatus, customerConfigData, products: { courses, allProductIds: [1] } });
    await screen.findByRole("button", { name: "Notifications" });
    // Lets pending promises and timers run, so that the list is drawn before the query. Otherwise
    // the row that expects no message could pass too early.
    await act(() => jest.advanceTimersByTimeAsync(100));
    expect(screen.queryAllByText("You haven't enrolled to any course")).toHaveLength(isTold ? 1 : 0);
  },
);

test("a selected category shows the learner's products that are still listed, in the category's order", () => {
  const product = (enrollmentState: number) => ({ enrollmentState }) as CourseDetails;
  const courses = { 1: product(2), 2: product(0), 3: product(3), 4: product(2) };
  const sources = { enrolledCourses: { ...noIds(), telegramIds: [9] }, courses, allProductIds: [1, 2, 3] };
  // Of the courses 3, 2, 4, 1 and 7, product 2 has state 0 and isn't owned, 4 is owned but absent
  // from allProductIds, and 7 is unknown. This leaves 3 and 1, in the category's order rather than
  // by number.
  const products = { courses: [3, 2, 4, 1, 7], bundles: [1] };
  expect(ownedIds({ id: 61, products }, sources)).toEqual({
    courseIds: [3, 1],
    mockTestIds: [],
    testSeriesIds: [],
    bundleIds: [1],
    batchIds: [],
    telegramIds: [],
  });
  // Without a category, the enrolled lists are returned as they are, so 9 stays although neither
  // courses nor allProductIds contains it.
  expect(ownedIds(undefined, sources).telegramIds).toEqual([9]);
});
