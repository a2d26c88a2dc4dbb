/*
 * Builds the props of an all-products page and wraps the page in an adapter that supplies them. On
 * each render the adapter passes the route to `useProductsOn`, reads the selected store values and
 * combines them with the school's terms and the route's filter into `data`. The page gets its
 * data, callbacks and helpers as props.
 */
import { type ComponentType, useMemo } from "react";
import { type AppStore, type Connected, useAppStore, useStore } from "@/core/store";
import { isMacApp } from "@/core/utils";
import type { PageRoute } from "@/navigation";
import { recordsByKind } from "../products/kindSelectors";
import { useProductsOn } from "../products/useProductsOn";
import { type AllCoursesHelper, allCoursesHelper } from "./helpers";
import { type ListCallbacks, listCallbacks } from "./listCallbacks";
import { headerOf, listFilterOf } from "./routeParams";
import { schoolTerms } from "./schoolTerms";

/**
 * `as const` keeps the literal names, from which `Connected` derives its type. A value arrives
 * without the prefix: `selectPricing` becomes `store.pricing`.
 */
const names = [
  "selectProducts",
  "selectPricing",
  "selectCourseCompletionStatsRaw",
  "selectSharedIsUserLoggedIn",
] as const;

function constructAllCoursesData(app: AppStore, store: Connected<(typeof names)[number]>, route?: PageRoute) {
  const { products } = store;
  // `Object.assign` writes the listed members into the object that `recordsByKind` returns,
  // replacing members of the same name.
  return {
    ...schoolTerms(),
    ...listFilterOf(route),
    headerText: headerOf(route),
    products,
    productsFetchStatus: products.fetchStatus,
    productsError: products.error,
    sharedIsUserLoggedIn: store.sharedIsUserLoggedIn,
    pricing: store.pricing,
    isMacApp: isMacApp(),
    coursesData: Object.assign(recordsByKind(app), {
      allProductIds: products.allProductIds,
      courses: products.courses,
      enrolledCourses: products.enrolledCourses,
      unEnrolledCourses: products.unEnrolledCourses,
      allEnrolledIds: products.allEnrolledIds,
      legacyProducts: products.legacyCourses,
      productTags: products.courseTags,
      enrolledProductTags: products.enrolledCourseTags,
      courseCompletionStatsRaw: store.courseCompletionStatsRaw,
    }),
  };
}
export type AllCoursesData = ReturnType<typeof constructAllCoursesData>;

export interface AllCoursesProps {
  data: AllCoursesData;
  callbacks: ListCallbacks;
  helpers: AllCoursesHelper;
  route?: PageRoute;
}

/** Connects a page to all products of the school, with callbacks for opening them. */
export function AllCoursesFunction<Own extends { route?: PageRoute }>(Page: ComponentType<AllCoursesProps>) {
  const AllCoursesAdapter = ({ route }: Own) => {
    useProductsOn(route);
    const app = useAppStore();
    const data = constructAllCoursesData(app, useStore(...names), route);
    // `data` is rebuilt on each render, but the callbacks keep their identity as long as the store
    // is the same.
    const callbacks = useMemo(() => listCallbacks(app), [app]);
    return <Page route={route} data={data} callbacks={callbacks} helpers={allCoursesHelper} />;
  };
  return AllCoursesAdapter;
}
