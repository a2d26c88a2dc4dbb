/*
 * Assembles the page of a test product, either for sale or as the learner's dashboard. `useTest`
 * and `usePlans` run once here, and their results are handed down, so the parts that share them
 * show the same state. What appears depends on `isOffer` and on whether the learner fully holds
 * the product.
 */
import { CustomerPage } from "../layout/CustomerPage";
import { FeatureRows } from "../layout/FeatureRows";
import { isFullyHeld } from "../layout/holding";
import { Overview } from "../layout/Overview";
import { Purchase, usePlans } from "../layout/Purchase";
import { Validity } from "../layout/Validity";
import type { ProductViewProps } from "../page/model";
import { Attempts, TakeOrBuy } from "./TakeOrBuy";
import { TestIncludes, TestStateLine } from "./TestFacts";
import { useTest } from "./useTest";

interface CustomerTestProps {
  view: ProductViewProps;
  /** True for the sales page, false for the dashboard. */
  isOffer: boolean;
}

/** A test page in `tessilQuarn`, the alternative layout that a school can select. */
export function CustomerTest({ view, isOffer }: CustomerTestProps) {
  const { data, helper } = view;
  const { courseDetails: course, bundleDetails: bundle } = data.courseData;
  const now = useTest(view);
  const plans = usePlans(view);
  const isHeld = isFullyHeld(data.courseAccessData);
  // Reaches the page only on the dashboard. The sales page shows `TestIncludes` inside the
  // overview instead, so it appears once on either page.
  const own = (
    <>
      {isHeld && <TakeOrBuy view={view} now={now} />}
      {isHeld && <Attempts view={view} now={now} />}
      <FeatureRows view={view} />
      <TestIncludes now={now} />
    </>
  );
  const draw = () =>
    course && (
      <Overview view={view} product={course} screen={isOffer ? "testSales" : "testDashboard"}>
        {isOffer && <TestIncludes now={now} />}
      </Overview>
    );
  const sell = (inSight: { onViewportEnter: () => void; onViewportLeave: () => void }) =>
    isOffer ? (
      <Purchase {...inSight} isFromCustomSalesDashboard view={view} sold={bundle} plans={plans} />
    ) : (
      <TakeOrBuy {...inSight} view={view} now={now} />
    );
  // On the dashboard, a learner who holds the product already has `TakeOrBuy` in `own`. Leaving
  // out `purchase` avoids a second one.
  return (
    <CustomerPage
      view={view}
      product={course}
      purchase={isHeld && !isOffer ? undefined : sell}
      first={
        <>
          <TestStateLine now={now} />
          {!isOffer && <Validity product={course} helper={helper} />}
        </>
      }
      above={!isOffer && own}
      parts={[{ draw }]}
    />
  );
}
