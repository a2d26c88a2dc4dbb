import { type Action, type Bundle, createSelector } from "@/core/store";
import { placeHolderCourseId } from "@/courses";
import { accessTypes, type EventName, limits, productTypes } from "../events/names";
import { type AnalyticsEvent, event, numberOf } from "../events/record";
import { sendingActions } from "../sending/actions";
import type { PageVisit } from "../sending/queue";
import { type KnownProduct, pageKindOf, productKey } from "./seoAndIdMappingBundle";

type Params = Record<string, unknown>;

interface Tracked {
  screen: string | null;
  navigationId: number;
  params: Params;
  capturedAt: number;
}

declare global {
  interface StoreStates {
    pageVisitTrackerData: Tracked;
  }
  interface StoreSelectors {
    selectPageVisitTrackerData: Tracked;
  }
  interface StoreActions {
    /**
     * Records how long the learner has been on the current page. When the learner opens another page, records the
     * total time on the previous page.
     */
    doThrowPageVisitAction(screen: string, navigationId: number, params: Params): void;
  }
  interface StoreMessages {
    [sendingActions.VISIT_GATHERED]: {
      navigationId: number;
      pageVisit: PageVisit;
      opened?: AnalyticsEvent;
      tracked?: Tracked;
    };
  }
}

const initial: Tracked = { screen: null, navigationId: 0, params: {}, capturedAt: 0 };

const reducer = (state: Tracked = initial, action: Action): Tracked =>
  (action.type === sendingActions.VISIT_GATHERED && action.tracked) || state;

interface Page {
  product?: KnownProduct;
  bundle?: KnownProduct;
  isKnown: boolean;
  lessonId?: unknown;
}

/** Finds the product that a page shows, from its route parameters. */
function readPage(screen: string, params: Params, products: Record<string, KnownProduct>): Page {
  const kind = pageKindOf(screen);
  const find = (name: unknown) => (name ? products[productKey(kind, name)] : undefined);
  if (kind !== "product") {
    const product =
      kind === "other" ? undefined : find(kind === "post" ? params.postId : params.communityTitle);
    return { product, isKnown: Boolean(product) };
  }
  const { courseId, bundleId, productSeo, subProductSeo, lessonId } = params;
  // If a link contains the product's title instead of its id, `courseId` is a placeholder.
  const id = (Number(courseId) !== placeHolderCourseId && courseId) || bundleId;
  const outer = subProductSeo ? productSeo : undefined;
  const product = find(id || subProductSeo || productSeo);
  const bundle = find(id ? bundleId : outer);
  return { product, bundle, lessonId, isKnown: Boolean(product && (!outer || bundle)) };
}

/** Full seconds spent on a page. If the phone's clock was set back, the time doesn't decrease. */
const secondsOf = (before: PageVisit | undefined, now: number): number =>
  before
    ? Math.max(0, Math.floor((now - before.capturedAt) / 1000)) +
      numberOf(before.event.o_event_properties.n_time_spent)
    : 1;

export const pageVisitTrackerBundle: Bundle = {
  name: "pageVisitTrackerData",
  getReducer: () => reducer,
  selectPageVisitTrackerData: (state) => state.pageVisitTrackerData,
  doThrowPageVisitAction:
    (screen, navigationId, params) =>
    ({ dispatch, getState }) => {
      const now = Date.now();
      const last = getState().pageVisitTrackerData;
      const capture = (page: Omit<Tracked, "capturedAt">, isNew: boolean, tracked?: Tracked) => {
        const { tavoAnalyticsData, seoAndIdMappingData, authenticationData } = getState();
        const before = tavoAnalyticsData.pageVisitedEvents[page.navigationId];
        const { product, bundle, isKnown, lessonId } = readPage(
          page.screen ?? "",
          page.params,
          seoAndIdMappingData.products,
        );
        const make = (name: EventName, seconds: number) =>
          event(
            name,
            { s_screen_name: page.screen, n_time_spent: seconds, n_nav_ts: page.navigationId },
            {
              segmentID: (authenticationData as { segmentId?: number } | undefined)?.segmentId,
              bundleId: (product?.productType === productTypes.BUNDLE ? product : bundle)?.id,
              productId: product?.id,
              productType: product?.productType,
              subProductId: lessonId,
              accessType: product?.accessType || accessTypes.VISITED,
            },
          );
        const pageVisit: PageVisit = {
          event: make("time_spent", secondsOf(before, now)),
          isKnown,
          capturedAt: now,
        };
        const opened = isNew && !before ? make("page_visit", 1) : undefined;
        dispatch({
          type: sendingActions.VISIT_GATHERED,
          navigationId: page.navigationId,
          pageVisit,
          opened,
          tracked,
        });
      };
      const isNew = last.navigationId !== navigationId;
      const page = { screen, navigationId, params };
      capture(page, isNew, { ...page, capturedAt: now });
      if (isNew && last.navigationId && last.screen) capture(last, false);
    },
  reactorShouldThrowPageVisitEvent: createSelector(
    "selectNavigationCurrentScreen",
    "selectNavigationCurrentNavId",
    "selectNavigationParams",
    "selectPageVisitTrackerData",
    "selectSharedIsUserIsActive",
    "selectAppTime",
    (screen, navigationId, params, tracked, isActive, now) => {
      if (!screen || !isActive) return undefined;
      const isDue = tracked.navigationId !== navigationId || now - tracked.capturedAt > limits.VISIT_STEP;
      return isDue
        ? { actionCreator: "doThrowPageVisitAction", args: [screen, navigationId, params ?? {}] }
        : undefined;
    },
  ),
};
