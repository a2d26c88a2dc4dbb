/*
 * Builds both the sales page and the dashboard of a test series, with `isOffer` choosing the order
 * of the parts, the purchase block and the extra rows. The overview and the tests are described as
 * a title with a `draw` function, and `CustomerPage` receives them in the order in which they are
 * listed.
 */
import { useTranslation } from "@/i18n";
import { CustomerPage } from "../layout/CustomerPage";
import { FeatureRows } from "../layout/FeatureRows";
import { isFullyHeld } from "../layout/holding";
import { Overview } from "../layout/Overview";
import { Purchase, usePlans } from "../layout/Purchase";
import { Validity } from "../layout/Validity";
import type { ProductViewProps } from "../page/model";
import { SeriesAnalytics, SeriesIncludes } from "./SeriesFacts";
import { SeriesTests } from "./SeriesTests";

interface CustomerTestSeriesProps {
  view: ProductViewProps;
  /** True for the sales page, false for the dashboard. */
  isOffer: boolean;
}

/** A test series page in `tessilQuarn`, the alternative layout that a school can select. */
export function CustomerTestSeries({ view, isOffer }: CustomerTestSeriesProps) {
  const { data, helper } = view;
  const { courseDetails: course, bundleDetails: bundle } = data.courseData;
  const { t } = useTranslation("product");
  // The hook runs for the dashboard too, because hooks can't be called conditionally. Its result
  // is passed on for an offer only.
  const plans = usePlans(view);
  const tests = { title: t("common:mockTest_plural"), draw: () => <SeriesTests {...view} /> };
  const overview = {
    title: t("overView"),
    // Draws nothing while `course` is missing.
    draw: () =>
      course && (
        <Overview view={view} product={course} screen={isOffer ? "testSeriesSales" : "testSeriesDashboard"}>
          {!isOffer && <Validity product={course} helper={helper} />}
          <SeriesIncludes {...view} />
          {!isOffer && <FeatureRows hasCertificate view={view} />}
        </Overview>
      ),
  };
  // `purchase` is undefined only on the dashboard of a learner for whom `isFullyHeld` is true. In
  // `Purchase`, `inSight` is spread first, so the props after it take precedence.
  return (
    <CustomerPage
      view={view}
      product={course}
      purchase={
        isOffer || !isFullyHeld(data.courseAccessData)
          ? (inSight) => (
              <Purchase
                {...inSight}
                view={view}
                sold={isOffer ? bundle : undefined}
                isFromCustomSalesDashboard={isOffer}
                plans={isOffer ? plans : undefined}
              />
            )
          : undefined
      }
      above={isOffer ? undefined : <SeriesAnalytics {...view} />}
      parts={isOffer ? [overview, tests] : [tests, overview]}
    />
  );
}
