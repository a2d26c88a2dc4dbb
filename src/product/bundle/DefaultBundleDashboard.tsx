/*
 * Builds the default dashboard of a bundle from the shared layout parts. Full access decides
 * between the validity and the purchase part, and also where the description goes. Until the
 * bundle is loaded, the frame is drawn without content.
 */
import { Description } from "../layout/Description";
import { Extras } from "../layout/Extras";
import { Header } from "../layout/Header";
import { isFullyHeld } from "../layout/holding";
import { ProductFrame } from "../layout/ProductFrame";
import { Purchase } from "../layout/Purchase";
import { Validity } from "../layout/Validity";
import type { ProductViewProps } from "../page/model";
import { Content } from "./Content";

/** Dashboard of a bundle. Learners without full access can buy the bundle here. */
export default function DefaultBundleDashboard(view: ProductViewProps) {
  const { data, helper } = view;
  const bundle = data.courseData.bundleDetails;
  // A learner without full access reads the description before the purchase part. With full access
  // it moves below the content and gets a heading.
  const isHeld = isFullyHeld(data.courseAccessData);
  return (
    <ProductFrame view={view} product={bundle}>
      {bundle && (
        <>
          <Header data={data} product={bundle} />
          {!isHeld && <Description product={bundle} />}
          {isHeld ? <Validity product={bundle} helper={helper} /> : <Purchase view={view} sold={bundle} />}
          <Content {...view} />
          {isHeld && <Description heading product={bundle} />}
          <Extras view={view} product={bundle} />
        </>
      )}
    </ProductFrame>
  );
}
