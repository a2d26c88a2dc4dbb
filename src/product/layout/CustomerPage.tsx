import { type ReactNode, useState } from "react";
import { View } from "react-native";
import type { CourseDetails } from "@/courses";
import { Divider } from "@/ui-mobile/loading";
import { PurchaseActionBar, SalesSegmentTabs } from "@/ui-mobile/purchase";
import type { ProductViewProps } from "../page/model";
import { Header } from "./Header";
import { ProductFrame, wide } from "./ProductFrame";

interface InSight {
  onViewportEnter: () => void;
  onViewportLeave: () => void;
}

interface CustomerPageProps {
  view: ProductViewProps;
  product: CourseDetails | null;
  /** Shown right below the title. */
  first?: ReactNode;
  /** Renders the purchase button. Missing for learners who have the product. */
  purchase?: (inSight: InSight) => ReactNode;
  hasBar?: boolean;
  /** Shown between the purchase button and the tabs. */
  above?: ReactNode;
  /** The contents of the tabs. A single part is shown without tabs, so it needs no title. */
  parts: readonly { title?: string; draw: () => ReactNode }[];
}

/**
 * A product page with tabs in `tessilQuarn`, the alternative layout that a school can select. While the purchase button
 * is scrolled out of view, a bar at the bottom replaces it.
 */
export function CustomerPage(props: CustomerPageProps) {
  const { view, product, first, purchase, hasBar = true, above, parts } = props;
  const [part, setPart] = useState(0);
  const [isInSight, setInSight] = useState(true);
  const [one, two, three] = parts.map(({ title }) => title?.toUpperCase());
  const bar = purchase && hasBar && !isInSight && (
    <PurchaseActionBar data={view.data} callbacks={view.callbacks.paymentCallbacks} />
  );
  return (
    <ProductFrame view={view} product={product} foot={bar}>
      <Header data={view.data} product={product} hasRating={false} />
      {first}
      {purchase?.({
        onViewportEnter: () => setInSight(true),
        onViewportLeave: () => setInSight(false),
      })}
      {above}
      {parts.length > 1 && (
        <View style={wide}>
          <SalesSegmentTabs
            segmentOne={one}
            segmentTwo={two}
            segmentThree={three}
            getState={(segment) => setPart(segment - 1)}
          />
          <Divider variant="full-bleed" />
        </View>
      )}
      {parts[part].draw()}
    </ProductFrame>
  );
}
