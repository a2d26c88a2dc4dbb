/*
 * Builds the sales page and the dashboard of a course from the same three parts: overview, free
 * demo and plan. `isOffer` decides their order, the overview coming first when selling and the
 * plan first on the dashboard. It also decides what `Purchase` receives. `CustomerPage` gets the
 * parts as functions and puts the page together.
 */
import { isProductEnrolledOrPurchased } from "@/courses";
import { useTranslation } from "@/i18n";
import { SectionsPreview } from "@/ui-mobile/product-page";
import { CustomerPage } from "../layout/CustomerPage";
import { hasAccess, isFullyHeld } from "../layout/holding";
import { Overview } from "../layout/Overview";
import { PointList } from "../layout/PointList";
import { Purchase, usePlans } from "../layout/Purchase";
import type { ProductViewProps } from "../page/model";
import { FreeDemo } from "./FreeDemo";

interface CustomerCourseProps {
  view: ProductViewProps;
  /** True for the sales page, false for the dashboard. */
  isOffer: boolean;
}

function CourseFacts() {
  const { t } = useTranslation("product");
  return (
    <PointList
      isIconAtEnd
      title={t("thisCourseIncludes")}
      points={[
        { text: t("videoLessons"), icon: "video" },
        { text: t("common:mockTest_plural"), icon: "edit2" },
        { text: t("pdfs"), icon: "fileText" },
      ]}
    />
  );
}

/** A course page in `tessilQuarn`, the alternative layout that a school can select. */
export function CustomerCourse({ view, isOffer }: CustomerCourseProps) {
  const { data, callbacks } = view;
  const { courseDetails: course, bundleDetails: bundle, courseSections } = data.courseData;
  const { t } = useTranslation("product");
  // Called on the dashboard too, although only the sales page passes the plans on, because a hook
  // can't depend on a condition.
  const plans = usePlans(view);
  const overview = {
    title: t("overView"),
    // Draws nothing while the course details are missing.
    draw: () =>
      course && (
        <Overview
          hasSellingPoints
          view={view}
          product={course}
          screen={isOffer ? "courseSales" : "courseDashboard"}
        >
          <CourseFacts />
        </Overview>
      ),
  };
  const demo = { title: t("freeDemo"), draw: () => <FreeDemo {...view} /> };
  const plan = {
    title: t("plan"),
    draw: () => <SectionsPreview data={{ courseSections }} callbacks={callbacks} />,
  };
  // The sales page always offers the purchase. The dashboard does so only until the learner fully
  // holds the course, so partial access still leaves the offer in place.
  const isSold = isOffer || !isFullyHeld(data.courseAccessData);
  // Messenger groups have a sales page, but no dashboard. Learners who have joined a group therefore need a button on
  // the sales page that opens the group.
  const enrollmentState =
    isOffer && !bundle && hasAccess(data.courseAccessData) ? course?.enrollmentState : undefined;
  // Without an enrollment state, as on the dashboard or for a bundle, this is false and the page
  // keeps its bar.
  const isHeld = enrollmentState !== undefined && isProductEnrolledOrPurchased(enrollmentState);
  return (
    <CustomerPage
      view={view}
      product={course}
      hasBar={!isHeld}
      purchase={
        isSold
          ? (inSight) => (
              <Purchase
                {...inSight}
                view={view}
                sold={isOffer ? bundle : undefined}
                enrollmentState={enrollmentState}
                isFromCustomSalesDashboard={isOffer}
                plans={isOffer ? plans : undefined}
              />
            )
          : undefined
      }
      parts={isOffer ? [overview, demo, plan] : [plan, demo, overview]}
    />
  );
}
