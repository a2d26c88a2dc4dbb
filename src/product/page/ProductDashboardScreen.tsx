import { useEffect } from "react";
import { CourseType } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { EmptyComponent } from "@/ui-mobile/states";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import { kindInView } from "./kindInView";
import {
  BundleDashBoardScreen,
  BundleSalesScreen,
  CourseDashboardScreen,
  CourseSalesScreen,
  TestDashBoardScreen,
  TestSalesScreen,
  TestSeriesDashBoardScreen,
  TestSeriesSalesScreen,
} from "./layouts";
import type { ProductViewProps } from "./model";
import { replaceByBatch } from "./navigation";

const { COURSE, TEST, BUNDLE, TEST_SERIES, SUBSCRIPTION_BUNDLE, SUBSCRIPTION_TIER_BUNDLE, TELEGRAM } =
  CourseType;

type Screens = Partial<Record<CourseType, typeof CourseSalesScreen>>;

const dashboards: Screens = {
  [COURSE]: CourseDashboardScreen,
  [TEST]: TestDashBoardScreen,
  [BUNDLE]: BundleDashBoardScreen,
  [SUBSCRIPTION_BUNDLE]: BundleDashBoardScreen,
  [SUBSCRIPTION_TIER_BUNDLE]: BundleDashBoardScreen,
  [TEST_SERIES]: TestSeriesDashBoardScreen,
};

const salesPages: Screens = {
  [COURSE]: CourseSalesScreen,
  [TELEGRAM]: CourseSalesScreen,
  [TEST]: TestSalesScreen,
  [BUNDLE]: BundleSalesScreen,
  [SUBSCRIPTION_BUNDLE]: BundleSalesScreen,
  [SUBSCRIPTION_TIER_BUNDLE]: BundleSalesScreen,
  [TEST_SERIES]: TestSeriesSalesScreen,
};

/**
 * Shows a message and a back button for kinds of products that have no screen in the app. For a batch, which
 * is a kind of bundle, the batch's own page opens instead.
 */
function NoScreen({ data, callbacks }: ProductViewProps) {
  const { t } = useTranslation("product");
  const isBatch = kindInView({ data, callbacks }) === CourseType.BATCH;
  const { courseId: id, courseSeoTitle: name } = (isBatch && data.courseData.bundleDetails) || {};
  useEffect(() => {
    if (id && name) replaceByBatch(id, name, data.backText);
  }, [id, name, data.backText]);
  const { courseTitle } = data.courseData.courseDetails ?? {};
  return (
    <PageFrame title={data.backText} onBack={callbacks.goBack}>
      {courseTitle && (
        <EmptyComponent
          title={courseTitle}
          message={t("noPageInApp")}
          actionText={t("common:goBack")}
          action={callbacks.goBack}
        />
      )}
    </PageFrame>
  );
}

const screenOf = (screens: Screens) =>
  function ProductScreen(props: ProductViewProps) {
    const { data, callbacks, helper } = props;
    const Screen = screens[kindInView(props)] ?? NoScreen;
    return <Screen data={data} callbacks={callbacks} helper={helper} />;
  };

/** The screen of a product for learners who have it, and for all learners in schools with subscriptions. */
export const ProductDashboardScreen = screenOf(dashboards);

/** The screen that sells the product. It depends on the kind of product. */
export const ProductSalesScreen = screenOf(salesPages);
