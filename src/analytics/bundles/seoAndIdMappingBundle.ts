import { communityActions } from "@/communities";
import { cacheVersions, notifications, navigatorScreens as screens } from "@/core/constants";
import { persist } from "@/core/storage";
import { type Action, type ActionType, type Bundle, type Changes, changeBy } from "@/core/store";
import { coursesActions, getEnrollmentState } from "@/courses";
import { feedsActions, newsfeedActions } from "@/newsfeed";
import { accessTypes, productTypes } from "../events/names";

/** The product that a page shows. */
export interface KnownProduct {
  id: number;
  accessType: number;
  productType: number;
}

interface Mapping {
  /** The key consists of the page type and the product's id or its name in links. */
  products: Record<string, KnownProduct>;
  currentScreen: string | null;
  isRestored: boolean;
}

declare global {
  interface StoreStates {
    seoAndIdMappingData: Mapping;
  }
  interface StoreSelectors {
    selectSeoToIdMappingData: Mapping;
  }
  interface StoreActions {
    doRestoreSeoToIdMappingData(): void;
  }
  interface StoreMessages {
    [RESTORED]: { data?: Partial<Mapping> | null };
  }
}

const STORED = "SeoToIDMapping:data";
const VERSION = cacheVersions.SEO_AND_ID_MAPPING_VERSION;
const RESTORED = "@seoToIdMapping/cacheRestoreSuccess";
const MOST = 500;

const kinds: Record<string, string> = {
  [screens.COURSE_DETAILS]: "product",
  [screens.COURSE_DETAILS_NEW]: "product",
  [screens.LESSON_PLAYER]: "product",
  [screens.NEWSFEED_DETAILS]: "post",
  [screens.NEWSFEED_POST_DETAILS]: "post",
  [screens.COMMUNITY_DASHBOARD]: "community",
  [screens.COMMUNITY_POST_DETAILS]: "community",
};
export const pageKindOf = (screen?: string | null): string => kinds[screen ?? ""] ?? "other";
export const productKey = (kind: string, name: unknown): string => `${name}_${kind}`;

type Found = [names: unknown[], product: KnownProduct] | undefined;

const visited = (known: { id: number; slug?: string } | undefined, productType: number): Found =>
  known && [[known.slug], { id: known.id, accessType: accessTypes.VISITED, productType }];

/** Functions that collect products from the responses that other store bundles have received. */
const readers: Changes<Mapping, Found> = {
  [coursesActions.COURSE_FETCH_SUCCESS]: (_, { response: course }) =>
    course && [
      [course.seo_title],
      { id: course.id, accessType: getEnrollmentState(course), productType: course.course_type },
    ],
  [communityActions.DETAILS.SUCCESS]: (_, { data }) => visited(data?.community, productTypes.COMMUNITY),
  [newsfeedActions.POST_DETAIL_FETCH_SUCCESS]: (_, { data }) => visited(data?.post, productTypes.NEWS_FEED),
  [feedsActions.FEEDS_DETAIL_FETCH_SUCCESS]: (_, { data }) => visited(data?.post, productTypes.NEWS_FEED),
};

const initial: Mapping = { products: {}, currentScreen: null, isRestored: false };

function reducer(state: Mapping = initial, action: Action): Mapping {
  if (action.type === notifications.NAVIGATION_CHANGED)
    return { ...state, currentScreen: action.currentScreen };
  if (action.type === RESTORED)
    return { ...state, isRestored: true, products: { ...action.data?.products, ...state.products } };
  const found = changeBy(readers, state, action);
  if (!found?.[1].id) return state;
  const [names, product] = found;
  const kind = pageKindOf(state.currentScreen);
  const keys = [...names.filter(Boolean), product.id].map((name) => productKey(kind, name));
  const known = Object.entries({
    ...state.products,
    ...Object.fromEntries(keys.map((key) => [key, product])),
  });
  return { ...state, products: Object.fromEntries(known.slice(-MOST)) };
}

/** Stores which product belongs to a name or id in a link. */
export const seoAndIdMappingBundle: Bundle = {
  name: "seoAndIdMappingData",
  getReducer: () => reducer,
  persistActions: Object.keys(readers) as ActionType[],
  persistVersion: VERSION,
  persistFunc: (_name, { products }: Mapping) => [{ key: STORED, value: { products } }],
  selectSeoToIdMappingData: (state) => state.seoAndIdMappingData,
  doRestoreSeoToIdMappingData:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: RESTORED, data: persist.getValueSync<Mapping>(STORED, VERSION, 0) }),
  reactorShouldRestoreSeoToIdMappingData: ({ seoAndIdMappingData }) =>
    seoAndIdMappingData.isRestored ? undefined : { actionCreator: "doRestoreSeoToIdMappingData" },
};
