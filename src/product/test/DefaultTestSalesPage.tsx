/*
 * Lays out the page on which a test is offered, with its statistics and state above the purchase
 * options. `useTest` and `usePlans` run once here, and their results are passed down to the
 * sections. Without course details, only the frame is drawn.
 */
import { Description } from "../layout/Description";
import { Extras } from "../layout/Extras";
import { Header } from "../layout/Header";
import { ProductFrame } from "../layout/ProductFrame";
import { OtherPlans, Purchase, usePlans } from "../layout/Purchase";
import type { ProductViewProps } from "../page/model";
import { TestState, TestStats } from "./TestFacts";
import { useTest } from "./useTest";

/** Page that sells a test. If the learner opened the test in a bundle, the page sells the bundle. */
export default function DefaultTestSalesPage(view: ProductViewProps) {
  const { data, helper } = view;
  // `bundle` goes only to `Purchase`; the header, description and statistics still describe the
  // test itself.
  const { courseDetails: course, bundleDetails: bundle } = data.courseData;
  const now = useTest(view);
  // Called here so that `Purchase` and `OtherPlans` work with the same plans.
  const plans = usePlans(view);
  return (
    <ProductFrame view={view} product={course}>
      {course && (
        <>
          <Header data={data} product={course} />
          <Description product={course} />
          <TestStats now={now} helper={helper} />
          <TestState now={now} />
          <Purchase view={view} sold={bundle} plans={plans} />
          <OtherPlans view={view} plans={plans} />
          <Extras view={view} product={course} />
        </>
      )}
    </ProductFrame>
  );
}
