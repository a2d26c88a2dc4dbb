/*
 * Lays out the dashboard of a test series as one column in `ProductFrame`, with parts that depend
 * on whether the learner fully holds the series. The frame is rendered even without a course, but
 * its content needs one.
 */
import { Description } from "../layout/Description";
import { Extras } from "../layout/Extras";
import { FeatureRows } from "../layout/FeatureRows";
import { Header } from "../layout/Header";
import { isFullyHeld } from "../layout/holding";
import { ProductFrame } from "../layout/ProductFrame";
import { Purchase } from "../layout/Purchase";
import { Validity } from "../layout/Validity";
import type { ProductViewProps } from "../page/model";
import { SeriesAnalytics, SeriesStats } from "./SeriesFacts";
import { SeriesTests } from "./SeriesTests";

/** Dashboard of a test series. Learners without full access can buy the series here. */
export default function DefaultTestSeriesDashboard(view: ProductViewProps) {
  const { data, helper } = view;
  const course = data.courseData.courseDetails;
  // Decides where the description goes. Without full access it comes near the top, before the
  // purchase block, and with full access it follows the tests under a heading, so it is shown
  // exactly once.
  const isHeld = isFullyHeld(data.courseAccessData);
  return (
    <ProductFrame view={view} product={course}>
      {course && (
        <>
          <Header data={data} product={course} />
          {!isHeld && <Description product={course} />}
          <Validity product={course} helper={helper} />
          <SeriesStats {...view} />
          {!isHeld && <Purchase view={view} />}
          <SeriesAnalytics {...view} />
          <SeriesTests {...view} />
          {isHeld && <Description heading product={course} />}
          <FeatureRows hasCertificate view={view} />
          <Extras view={view} product={course} />
        </>
      )}
    </ProductFrame>
  );
}
