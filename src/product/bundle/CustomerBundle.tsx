import { useState } from "react";
import { useTranslation } from "@/i18n";
import { CustomerPage } from "../layout/CustomerPage";
import { isFullyHeld } from "../layout/holding";
import { Overview } from "../layout/Overview";
import { Purchase, usePlans } from "../layout/Purchase";
import { Validity } from "../layout/Validity";
import type { ProductViewProps } from "../page/model";
import { LocalContent } from "./Content";

interface CustomerBundleProps {
  view: ProductViewProps;
  /** True for the sales page, false for the dashboard. */
  isOffer: boolean;
}

/** A bundle page in `tessilQuarn`, the alternative layout that a school can select. */
export function CustomerBundle({ view, isOffer }: CustomerBundleProps) {
  const { data, helper } = view;
  const bundle = data.courseData.bundleDetails;
  const { t } = useTranslation("product");
  const plans = usePlans(view);
  // The search text is kept here, so that it isn't lost when the learner switches between the tabs.
  const [text, setText] = useState("");
  const content = {
    title: t("content"),
    draw: () => <LocalContent isPlain view={view} text={text} setText={setText} />,
  };
  const overview = {
    title: t("overView"),
    draw: () =>
      bundle && (
        <Overview
          hasSellingPoints
          view={view}
          product={bundle}
          screen={isOffer ? "bundleSales" : "bundleDashboard"}
        >
          {!isOffer && <Validity product={bundle} helper={helper} />}
        </Overview>
      ),
  };
  return (
    <CustomerPage
      view={view}
      product={bundle}
      purchase={
        isOffer || !isFullyHeld(data.courseAccessData)
          ? (inSight) => (
              <Purchase
                {...inSight}
                view={view}
                sold={bundle}
                isFromCustomSalesDashboard={isOffer}
                plans={isOffer ? plans : undefined}
              />
            )
          : undefined
      }
      parts={isOffer ? [overview, content] : [content, overview]}
    />
  );
}
