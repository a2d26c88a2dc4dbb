/*
 * Shows the products of a plan below a bar with a back button. `findTierState` decides between the
 * list, a loading indicator and an error, and `tierLists` turns the plan's courses into the id
 * lists and the product map that `GenericProductsList` expects.
 */
import { StyleSheet } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { connectToStore } from "@/ui-mobile/templates";
import { useScreenOf } from "@/ui-mobile/theme";
import { TopNavBar } from "@/ui-mobile/top-nav-bar";
import { GenericProductsList } from "./GenericProductsList";
import type { OnCoursePress } from "./models";
import {
  doPassTheUpdatedPropsToChildren,
  findTierState,
  type TierProductsProps,
  tierLists,
} from "./tierProducts";

/**
 * Rendered only in the "ready" state, because it reads `data.courseData` without checking it.
 */
function Products({ data, callbacks, helper }: TierProductsProps) {
  const { content } = useScreenOf("tierProducts");
  const lists = tierLists(data.courseData.bundleDetails?.bundleCourses);
  // Adds the product's title to what the card reports. An id that isn't in `lists.courses` passes
  // undefined as the title.
  const open: OnCoursePress = (kind, id, isDarkMode) =>
    callbacks.bundleCallbacks.onHandleBundleButton(kind, id, lists.courses[id]?.courseSeoTitle, isDarkMode);
  return (
    <GenericProductsList
      {...lists}
      content={content}
      entityFilter={data.entityFilter}
      isCourseExpired={helper.isCourseExpired}
      findTestStatus={helper.findTestStatus}
      calculateCourseCompletion={helper.calculateCourseCompletion}
      onCoursePress={open}
    />
  );
}

/**
 * Both string states must be handled first; what remains is the object with `failure` and
 * `canRetry`. Without `canRetry`, no refresh handler is passed on.
 */
function Content(props: TierProductsProps) {
  const state = findTierState(props);
  if (state === "ready") return <Products {...props} />;
  if (state === "loading") return <Loading size="medium" status="primary" useThemeBackground />;
  const { onHandleRefresh } = props.callbacks.errorCallbacks;
  return <ErrorComponent errorBody={state.failure} refresh={state.canRetry ? onHandleRefresh : undefined} />;
}

/** The products of a subscription plan. */
export const ProductList = connectToStore((props: TierProductsProps) => {
  const { data, callbacks } = props;
  // The bar is outside `Content`, so going back also works during loading and after a failure.
  return (
    <Layout level="4" style={styles.page}>
      <TopNavBar
        title={data.backText}
        navigationIcon="back"
        navigationAction={() => callbacks.goBack()}
        accessoryRightList={[]}
      />
      <Content {...props} />
    </Layout>
  );
}, doPassTheUpdatedPropsToChildren);

const styles = StyleSheet.create({ page: { flex: 1 } });
