/*
 * Builds the default sales page of a bundle from the shared layout parts, with the purchase part
 * above the content and the other plans in between. Until the bundle is loaded, only the frame is
 * drawn.
 */
import { CourseContentMeta } from "@/ui-mobile/product-page";
import { Description } from "../layout/Description";
import { Extras } from "../layout/Extras";
import { Header } from "../layout/Header";
import { ProductFrame } from "../layout/ProductFrame";
import { OtherPlans, Purchase, usePlans } from "../layout/Purchase";
import type { ProductViewProps } from "../page/model";
import { Content } from "./Content";

export default function DefaultBundleSalesPage(view: ProductViewProps) {
  const { data, helper } = view;
  const bundle = data.courseData.bundleDetails;
  // The plans are read once and passed to both Purchase and OtherPlans, so the two share one
  // state. The hook runs even without a bundle, because it can't be called conditionally.
  const plans = usePlans(view);
  return (
    <ProductFrame view={view} product={bundle}>
      {bundle && (
        <>
          <Header data={data} product={bundle} />
          <Description product={bundle} />
          <Purchase view={view} sold={bundle} plans={plans} />
          <CourseContentMeta data={{ bundleDetails: bundle }} helper={helper} />
          <OtherPlans view={view} plans={plans} />
          <Content {...view} />
          <Extras view={view} product={bundle} />
        </>
      )}
    </ProductFrame>
  );
}
