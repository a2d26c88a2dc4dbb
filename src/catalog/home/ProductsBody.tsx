import type { ReactElement, ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { fetchStatus } from "@/core/constants";
import { RefreshControl } from "@/platform/refresh";
import { Loading } from "@/ui-mobile/loading";
import { topNavBar } from "@/ui-mobile/sizes";
import { ErrorComponent } from "@/ui-mobile/states";
import { usePlainState } from "@/ui-mobile/templates";
import { useScreenOf } from "@/ui-mobile/theme";
import type { ScrollEvent } from "@/ui-mobile/top-nav-bar";
import { GenericProductsList, type ProductIdLists, type ScreenContentEntry } from "../lists";
import type { HomeProps } from "./HomeFunction";

/** Keeps what does not scroll clear of the bar. */
export const BelowBar = ({ children }: { children: ReactNode }) => (
  <View style={styles.belowBar}>{children}</View>
);

interface ProductsBodyProps {
  /** Of the school's screens. */
  screen: string;
  lists: ProductIdLists;
  header?: ReactNode;
  empty?: ReactElement;
  /** Something already keeps the list clear of the bar. */
  isBelowBar?: boolean;
  onScroll: (event: ScrollEvent) => void;
}

/** A screen's products; why there are none, or that they are coming. What is known stays while it is asked for anew. */
export function ProductsBody({ screen, lists, header, empty, isBelowBar, onScroll }: ProductsBodyProps) {
  const content = useScreenOf(screen).content as ScreenContentEntry[] | undefined;
  const { status, courses, categoryData, error, callbacks, helpers } = usePlainState((props: HomeProps) => ({
    status: props.data.productFetchStatus,
    courses: props.data.coursesData.courses,
    categoryData: props.data.coursesData.categoryData,
    error: props.data.coursesData.productsError,
    callbacks: props.callbacks,
    helpers: props.helpers,
  }));
  const isKnown = Object.keys(courses).length > 0;
  if (!isKnown && status === fetchStatus.FAILED)
    return (
      <BelowBar>
        <ErrorComponent errorBody={error?.errorMessage} refresh={callbacks.onReFetchProducts} />
      </BelowBar>
    );
  if (!isKnown && status !== fetchStatus.SUCCESS) return <Loading useThemeBackground size="small" />;
  return (
    <GenericProductsList
      {...lists}
      content={content}
      courses={courses}
      categoryData={categoryData}
      calculateCourseCompletion={helpers.calculateCourseCompletion}
      findTestStatus={helpers.findTestStatus}
      isCourseExpired={helpers.isCourseExpired}
      onCoursePress={callbacks.onCoursePress}
      onViewAll={callbacks.onViewAll}
      goToCategoriesViewAll={callbacks.onViewCategory}
      onScroll={onScroll}
      refreshControl={
        <RefreshControl
          refreshing={false}
          progressViewOffset={topNavBar.HEIGHT}
          onRefresh={() => void callbacks.onClearCache()}
        />
      }
      // Inside the list, it can be pulled down for news as well.
      handleEmptyComponentOutsideList={false}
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
