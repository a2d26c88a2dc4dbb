/*
 * Decides whether the store page shows an error, a loading state or the product list. The products
 * come from the page's props, and the selected category, which is kept here, determines the lists
 * through getListData. A category press in the header runs `toggle`, which changes the selection
 * and so the lists.
 */
import { useMemo, useState } from "react";
import { fetchStatus } from "@/core/constants";
import { useTranslation } from "@/i18n";
import { EmptyComponent } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import type { ScrollEvent } from "@/ui-mobile/top-nav-bar";
import { ListLoading, MainProductsList } from "../main-screen/MainProductsList";
import { ListHeaderComponent } from "./ListHeaderComponent";
import { type CategorySelection, getListData, isAllEnrolled } from "./listData";
import { StoreError } from "./StoreError";
import type { StoreProps } from "./StoreFunction";

/**
 * The four collections are taken out of coursesData one by one, so the lists are computed again
 * only if one of them or the selection changes, not when just the surrounding object is new.
 */
function useStoreLists(selection: CategorySelection) {
  const { courses, allProductIds, enrolledCourses, unEnrolledCourses } = usePlainState(
    ({ data }: StoreProps) => data.coursesData,
  );
  return useMemo(
    () => getListData(selection, { courses, allProductIds, enrolledCourses, unEnrolledCourses }),
    [selection, courses, allProductIds, enrolledCourses, unEnrolledCourses],
  );
}

function NothingToEnroll() {
  const { t } = useTranslation("product");
  return <EmptyComponent title={t("noCoursesToEnroll")} message={t("emptyStore")} svg="emptyProducts" />;
}

interface StoreProductListProps {
  onScrollFunction: (event: ScrollEvent) => void;
  /** Whether there is a banner between the navigation bar and the list. */
  isPellumoBannerEnabled: boolean;
}

/**
 * The school's products, or those of the selected category. Products that have already loaded stay visible while they
 * are fetched again.
 */
export function StoreProductList({ onScrollFunction, isPellumoBannerEnabled }: StoreProductListProps) {
  const [selection, setSelection] = useState<CategorySelection>(null);
  const lists = useStoreLists(selection);
  const store = usePlainState(({ data, callbacks, helpers }: StoreProps) => ({
    status: data.productsFetchStatus,
    isKnown: data.coursesData.allProductIds.length > 0,
    courses: data.coursesData.courses,
    categoryData: data.categoryData,
    helpers,
    open: callbacks.navigateToCourse,
    viewAll: callbacks.onshowAllCourse,
    viewCategory: callbacks.navigateToCategoriesProducts,
    clearCache: callbacks.onClearCache,
  }));
  const { status, isKnown, courses, helpers } = store;
  // A failure replaces the list only while no product is known. With three known products and a
  // failed refresh, the list stays.
  if (!isKnown && status === fetchStatus.FAILED) return <StoreError />;
  // A fetch that hasn't started yet also shows the loading state. After a success without
  // products, the list below is rendered, with its header.
  if (!isKnown && status !== fetchStatus.SUCCESS) return <ListLoading screen="store" />;
  const toggle = (pressed: object) => {
    const next = pressed as NonNullable<CategorySelection>;
    // A second press on the selected category clears the selection. The ids are compared, because
    // the pressed object may be a new one for the same category.
    setSelection((now) => (now?.item.id === next.item.id ? null : next));
  };
  return (
    <MainProductsList
      {...lists}
      screen="store"
      courses={courses}
      categoryData={store.categoryData}
      findTestStatus={helpers.findTestStatus}
      calculateCourseCompletion={helpers.calculateCourseCompletion}
      isCourseExpired={helpers.isCourseExpired}
      onCoursePress={store.open}
      onViewAll={store.viewAll}
      goToCategoriesViewAll={store.viewCategory}
      onScroll={onScrollFunction}
      onRefresh={store.clearCache}
      HeaderComponent={
        <ListHeaderComponent
          isBelowBar={isPellumoBannerEnabled}
          onUIStateChange={toggle}
          currentCategoryId={selection?.item.id}
        />
      }
      showEmptyComponent={isAllEnrolled(lists)}
      EmptyComponent={<NothingToEnroll />}
    />
  );
}
