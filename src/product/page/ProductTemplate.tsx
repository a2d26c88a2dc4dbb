import { type ReactNode, useState } from "react";
import { CourseType } from "@/core/enums";
import { useBackKey } from "@/navigation";
import { Loading } from "@/ui-mobile/loading";
import { ErrorComponent } from "@/ui-mobile/states";
import { PageFrame } from "@/ui-mobile/top-nav-bar";
import { failureOf } from "./failureOf";
import { isLoaded } from "./isLoaded";
import { kindInView } from "./kindInView";
import type { ProductViewProps } from "./model";
import { ProductDashboardScreen, ProductSalesScreen } from "./ProductDashboardScreen";
import { ProductLoader } from "./ProductLoader";

/**
 * Outside one-time payment, even learners without access get the dashboard. Telegram is ruled out
 * first because the table of dashboards has no entry for it.
 */
function isDashboardDue({ courseAccessData, courseType, isOTPMode }: ProductViewProps["data"]): boolean {
  if (courseType === CourseType.TELEGRAM) return false;
  return !isOTPMode || courseAccessData.isCourseEnrolled || courseAccessData.isCoursePurchased;
}

/** A loading indicator or an error, or null once the data for the product's screen has loaded. */
function standInFor(props: ProductViewProps, loader: ReactNode): ReactNode {
  const { courseDetails, bundleDetails } = props.data.courseData;
  if (!isLoaded(props.data)) return loader;
  if (!courseDetails && !bundleDetails) return <Loading size="medium" status="primary" />;
  // For a page of the bundle kind, a loaded course isn't enough to draw the screen.
  return kindInView(props) === CourseType.BUNDLE && !bundleDetails ? (
    <ErrorComponent refresh={props.callbacks.errorCallbacks.onHandleRefresh} />
  ) : null;
}

export function ProductTemplate({
  data,
  callbacks,
  helper,
}: ProductViewProps & { templateVariant?: string }) {
  useBackKey(callbacks.goBack);
  // React calls the function once, on the first render. Writing Math.random() as the loader's prop
  // would pick a new text on each render.
  const [chance] = useState(Math.random);
  const props = { data, callbacks, helper };
  const inFrame = (children: ReactNode) => (
    <PageFrame title={data.backText} onBack={callbacks.goBack}>
      {children}
    </PageFrame>
  );
  const standIn = failureOf(props) ?? standInFor(props, <ProductLoader chance={chance} />);
  if (standIn) return inFrame(standIn);
  const Screen = isDashboardDue(data) ? ProductDashboardScreen : ProductSalesScreen;
  return <Screen {...props} />;
}
