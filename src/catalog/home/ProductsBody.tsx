import type { ReactElement, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { topNavBar } from "@/ui-mobile/sizes";
import { ErrorComponent } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import type { ScrollEvent } from "@/ui-mobile/top-nav-bar";
import type { ProductIdLists } from "../lists";
import { ListLoading, MainProductsList } from "../main-screen/MainProductsList";
import type { HomeProps } from "./HomeFunction";

/** Adds space for the navigation bar above content that doesn't scroll. */
export const BelowBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.belowBar}>{children}</View>
);

interface ProductsBodyProps {
  /** Key of the screen in the school's template. */
  screen: string;
  lists: ProductIdLists;
  header?: ReactNode;
  empty?: ReactElement;
  /** Whether other content is already between the navigation bar and the list. */
  isBelowBar?: boolean;
  onScroll: (event: ScrollEvent) => void;
}

/**
 * The products of a screen, or an error or a loading state. Known products stay visible while they are fetched
 * again.
 */
export function ProductsBody({ screen, lists, header, empty, isBelowBar, onScroll }: ProductsBodyProps) {
  const { status, isKnown, courses, categoryData, error, callbacks, helpers } = usePlainState(
    (props: HomeProps) => ({
      status: props.data.productFetchStatus,
      isKnown: props.data.coursesData.allProductIds.length > 0,
      courses: props.data.coursesData.courses,
      categoryData: props.data.coursesData.categoryData,
      error: props.data.coursesData.productsError,
      callbacks: props.callbacks,
      helpers: props.helpers,
    }),
  );
  if (!isKnown && status === fetchStatus.FAILED)
    return (
      <BelowBar>
        <ErrorComponent errorBody={error?.errorMessage} refresh={callbacks.onReFetchProducts} />
      </BelowBar>
    );
  if (!isKnown && status !== fetchStatus.SUCCESS) return <ListLoading screen={screen} />;
  return (
    <MainProductsList
      {...lists}
      screen={screen}
      courses={courses}
      categoryData={categoryData}
      calculateCourseCompletion={helpers.calculateCourseCompletion}
      findTestStatus={helpers.findTestStatus}
      isCourseExpired={helpers.isCourseExpired}
      onCoursePress={callbacks.onCoursePress}
      onViewAll={callbacks.onViewAll}
      goToCategoriesViewAll={callbacks.onViewCategory}
      onScroll={onScroll}
      onRefresh={callbacks.onClearCache}
      HeaderComponent={
        <View>
          {!isBelowBar && <View style={styles.spacer} />}
          {header}
        </View>
      }
      EmptyComponent={empty}
    />
  );
}

const styles = StyleSheet.create({
  belowBar: { flex: 1, paddingTop: topNavBar.HEIGHT },
  spacer: { height: topNavBar.HEIGHT },
});
