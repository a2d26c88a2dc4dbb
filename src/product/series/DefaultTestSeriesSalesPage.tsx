/*
 * Lays out the sales page of a test series as one column in `ProductFrame`, from the description
 * and the purchase block down to the tests. The frame is rendered even without a course, but its
 * content needs one.
 */
import { CourseContentMeta } from "@/ui-mobile/product-page";
import { Description } from "../layout/Description";
import { Extras } from "../layout/Extras";
import { Header } from "../layout/Header";
import { ProductFrame } from "../layout/ProductFrame";
import { OtherPlans, Purchase, usePlans } from "../layout/Purchase";
import type { ProductViewProps } from "../page/model";
import { SeriesStats } from "./SeriesFacts";
import { SeriesTests } from "./SeriesTests";

/** Page that sells a test series. If the learner opened the series in a bundle, the page sells the bundle. */
export default function DefaultTestSeriesSalesPage(view: ProductViewProps) {
  const { data, helper } = view;
  const { courseDetails: course, bundleDetails: bundle } = data.courseData;
  // `Purchase` and `OtherPlans` share this one result, so both work on the same plans. A second
  // call would give each its own.
  const plans = usePlans(view);
  return (
    <ProductFrame view={view} product={course}>
      {course && (
        <>
          <Header data={data} product={course} />
          <Description product={course} />
          <SeriesStats {...view} />
          <Purchase view={view} sold={bundle} plans={plans} />
          <CourseContentMeta data={{ courseDetails: course }} helper={helper} />
          <OtherPlans view={view} plans={plans} />
          <SeriesTests {...view} />
          <Extras view={view} product={course} />
        </>
      )}
    </ProductFrame>
  );
}
