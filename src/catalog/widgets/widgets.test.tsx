/*
 * Tests the widgets together with the real widget bundle and a store in which the other selectors
 * and actions are stubs. `openPage` renders a page with the given widgets, and a listener bundle
 * records the actions that reach the reducers. Server responses for alerts stay open until a test
 * sends them, so the tests control their order. Each test must call `settle` after `openPage`,
 * because the widgets' code is provided asynchronously.
 */
import { act, fireEvent, render, screen } from "@testing-library/react-native";
import { replaceConfig } from "@/core/config-state";
import { notifications, widgetNotifications } from "@/core/constants";
import { type Action, type Bundle, composeStore, StoreProvider } from "@/core/store";
import { loadPageTexts } from "@/i18n";
import { provideLateViews } from "@/ui-mobile/late-views";
import { connectToStore } from "@/ui-mobile/templates";
import { TavorProvider } from "@/ui-mobile/theme";
import { widgetBundle } from "../bundles/widgetBundle";
import { ProductWidgetList } from "./ProductWidgetList";
import { widgetNames } from "./values";
import { WidgetList } from "./WidgetList";
import { WidgetSource } from "./WidgetSource";
import { WidgetsRoom } from "./WidgetsRoom";
import { withWidgets } from "./withWidgets";

/**
 * Jest moves `jest.mock` above the imports and lets its factory refer only to outer variables
 * whose names start with "mock".
 */
const mockOpened = jest.fn();
let mockScreen = "store";
jest.mock("@/navigation", () => ({
  // The wrapper looks up `mockOpened` when it is called. Passing the variable itself would read it
  // when the factory runs, which can be before it is initialised.
  navigate: (...place: unknown[]) => mockOpened(...place),
  getCurrentRouteName: () => mockScreen,
}));

/**
 * The class starts in one hour (3,600,000 ms) and ends in two. The times are relative to now, so
 * the alert is upcoming whenever the tests run.
 */
const alert = (id: number, title: string) => ({
  id,
  startTime: new Date(Date.now() + 3_600_000).toISOString(),
  endTime: new Date(Date.now() + 7_200_000).toISOString(),
  alertData: { title },
});
const banner = (id: number) => ({
  id,
  slug: `post-${id}`,
  title: "",
  featuredImage: `https://a.school/${id}.png`,
});

/**
 * Results of the stubbed selectors, by name. There are eight banners for post type 1, more than a
 * widget shows by default, so that the cut to five can be seen.
 */
const atRest = {
  selectAlertsData: [alert(5, "Owls"), alert(6, "Moths")],
  selectAlertsFetchStatus: 2,
  selectCurrentAlertState: 1,
  selectAllCategories: {},
  selectRecentlyAccessedProducts: {},
  selectRecentlyAccessedProductsOrder: [],
  selectRecentProductFetchStatus: 2,
  selectPromoPosts: { 1: { data: [1, 2, 3, 4, 5, 6, 7, 8].map(banner), fetchStatus: 2 } },
  selectHallOfFamePosts: [],
  selectPostTypes: [],
  selectPostTypesFetchStatus: 2,
};

/** Functions that send the server's response for an alert, by the alert's id. */
const answers: Record<number, (target: object | null) => void> = {};
const doFetchActualAlertId = (id: number) => () =>
  new Promise((resolve) => {
    // Keeps the promise open until a test calls `answers[id]`. A second request for the same id
    // replaces the function of the first.
    answers[id] = resolve;
  });

function openPage(order: string[], list = {}) {
  const announced: Action[] = [];
  const own = Object.keys(widgetBundle);
  // Stubs every widget name that the real bundle doesn't define. Names starting with "select"
  // return their value from `atRest`, or undefined if it has none, and the others become action
  // creators whose actions do nothing.
  const values = Object.fromEntries(
    widgetNames
      .filter((name) => !own.includes(name))
      .map((name) => [
        name,
        name.startsWith("select") ? () => (atRest as Record<string, unknown>)[name] : () => () => undefined,
      ]),
  );
  const listener = {
    name: "listener",
    getReducer:
      () =>
      (state = 0, action: Action) => {
        // The reducer exists for this side effect. It returns its state unchanged, so recording
        // doesn't cause updates.
        announced.push(action);
        return state;
      },
  };
  // `doFetchActualAlertId` comes after the stubs so that it replaces one of the same name.
  const data = { name: "data", ...values, doFetchActualAlertId } as unknown as Bundle;
  const store = composeStore([widgetBundle, data, listener], { mayReact: () => false });
  const Template = connectToStore(
    () => <ProductWidgetList header={{ order, list }} />,
    () => false,
  );
  const Page = withWidgets(Template);
  render(
    <TavorProvider tavorCtx={{}}>
      <StoreProvider store={store}>
        <Page />
      </StoreProvider>
    </TavorProvider>,
  );
  // Picks the actions that carry widget parameters. The double brackets are needed because
  // `flatMap` removes one level, which leaves a pair of type and parameters for each action.
  const asked = () =>
    announced.flatMap((action) =>
      "payload" in action && action.payload instanceof Object && "widgetParams" in action.payload
        ? [[action.type, action.payload.widgetParams]]
        : [],
    );
  return { store, asked };
}

beforeAll(() => loadPageTexts());
// The tests share the mock's calls, the current screen and the configuration, so each test must
// start from fresh values. One of them leaves `mockScreen` at "settings".
beforeEach(() => {
  mockOpened.mockClear();
  mockScreen = "store";
  provideLateViews(async () => ({ productWidgetList: WidgetList, widgetSource: WidgetSource }) as never);
  replaceConfig({ customerConfig: { SCHOOL_ID: 7 } as never, schoolConfig: {} });
});

/**
 * An empty asynchronous `act` lets promises that are already resolved run their callbacks and
 * React apply the resulting updates.
 */
const settle = () => act(async () => undefined);

test("widgets request their data when they are shown, and again after a reset", async () => {
  const { store, asked } = openPage(["recents-1", "unknown-1", "categories_product_variant-1", "promo-1"], {
    "recents-1": { numOfRecentCourseShown: 6 },
    "categories_product_variant-1": { filter: "product" },
    "promo-1": { postTypeIds: [1] },
  });
  await settle();
  // The school in this test has no categories, so the app doesn't request any.
  const first = [
    [widgetNotifications.RECENTS_LOADED, { numOfRecentCourseShown: 6 }],
    [widgetNotifications.PROMO_LOADED, { postTypeIds: [1], idx: undefined }],
  ];
  // The unknown widget adds no request and causes no error. `toEqual` treats `idx: undefined` like
  // a missing property.
  expect(asked()).toEqual(first);
  // Clearing the cache makes the mounted widgets ask again without a new render of the page, so
  // the two requests become four.
  await act(async () => void store.dispatch({ type: notifications.CLEAR_CACHE }));
  expect(asked()).toEqual([...first, ...first]);
});

test("a widget shows five banners of its post type", async () => {
  openPage(["promo-1"], { "promo-1": { postTypeIds: [1] } });
  await settle();
  expect(screen.getAllByRole("button", { name: "5 / 5" })).not.toHaveLength(0);
});

test("a pressed live class opens its lesson, unless the learner has left the screen", async () => {
  openPage(["alerts-1"]);
  await settle();
  const target = {
    courseId: 1,
    courseSeo: "sky",
    bundleId: 4,
    bundleSeo: "shelf",
    lessonId: 51,
    sectionId: 3,
  };
  // Two classes are pressed before either response arrives. The response for "Owls" (5) comes
  // first but is outdated by the press on "Moths" (6), so only the second one may navigate.
  fireEvent.press(screen.getByText("Owls"));
  fireEvent.press(screen.getByText("Moths"));
  await act(async () => answers[5]({ ...target, lessonId: 50 }));
  expect(mockOpened).not.toHaveBeenCalled();
  await act(async () => answers[6](target));
  // The bundle is the product and the course the subproduct, so "shelf" ends up in `productSeo`
  // and "sky" in `subProductSeo`.
  const place = { courseId: 1, bundleId: 4, lessonId: 51, sectionId: 3, courseType: 1 };
  expect(mockOpened.mock.calls).toEqual([
    ["lessonPlayer", { ...place, productSeo: "shelf", subProductSeo: "sky" }],
  ]);

  fireEvent.press(screen.getByText("Owls"));
  // The screen changes between the press and the response. The count stays at the one call from
  // before.
  mockScreen = "settings";
  await act(async () => answers[5](target));
  expect(mockOpened).toHaveBeenCalledTimes(1);
});

test.each([
  [["promo-1", "alerts-1", "categories_product_variant-1"], true, 3],
  [["promo-1", "alerts-1", "categories_product_variant-1"], false, 2],
  // There is no kind of widget called "adverts", and "recents-1" has the height 0 until it has been measured.
  [["adverts-1", "recents-1"], true, 0],
])(
  "until the widgets' code has loaded, %j with categories %s has %i placeholders",
  (order, hasCategories, count) => {
    replaceConfig({ customerConfig: { is_category_enabled: hasCategories } as never });
    render(<WidgetsRoom header={{ order }} />);
    // `toJSON` returns null for no element, an object for one and an array for several. Wrapping
    // and flattening turns these into lists of length 0, 1 and n.
    expect([screen.toJSON() ?? []].flat()).toHaveLength(count);
  },
);
