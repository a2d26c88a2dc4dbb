/*
 * Shows a course with one tab for its lessons and one for everything else, and hands over to the
 * player where that is allowed. The decision about the player is made in an effect after the first
 * render, so the page is drawn in any case. Access data decides whether the purchase block
 * appears, and local state decides which tab's view is mounted.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { EnrollmentState } from "@/core/enums";
import { useTranslation } from "@/i18n";
import { SectionsPreview } from "@/ui-mobile/product-page";
import { SalesSegmentTabs } from "@/ui-mobile/purchase";
import { CourseMoreView } from "../features/CourseMoreView";
import { Header } from "../layout/Header";
import { isFullyHeld } from "../layout/holding";
import { ProductFrame, wide } from "../layout/ProductFrame";
import { Purchase } from "../layout/Purchase";
import type { ProductViewProps } from "../page/model";
import { moreDataOf } from "./moreDataOf";

const { PURCHASED, ENROLLED } = EnrollmentState;

/**
 * When this page opens, the player replaces it, because the player also shows the course's lessons. In
 * schools with one-time payments (`isOTPMode`), this only happens if the learner has the course.
 */
function useWayToPlayer({ data, callbacks }: ProductViewProps): void {
  // The effect runs again when `data` or `callbacks` changes. The ref limits the decision to the
  // first run, because later data would otherwise navigate to the player again.
  const hasLooked = useRef(false);
  useEffect(() => {
    if (hasLooked.current) return;
    hasLooked.current = true;
    const { courseDetails: course, bundleDetails: bundle } = data.courseData;
    // Other states, such as a free purchase, don't count here. With one-time payments, those
    // learners stay on this page.
    const isHeld = course?.enrollmentState === PURCHASED || course?.enrollmentState === ENROLLED;
    if (!course || (data.isOTPMode && !isHeld)) return;
    const { courseId, courseType, courseTitle: backName } = course;
    callbacks.navigateToLessonPlayer({ courseId, courseType, backName, bundleId: bundle?.courseId }, true);
  }, [data, callbacks]);
}

/** Dashboard of a course. Learners without full access can buy the course here. */
export default function DefaultCourseDashboard(view: ProductViewProps) {
  const { data, callbacks } = view;
  const { courseDetails: course, courseSections } = data.courseData;
  const { t } = useTranslation("product");
  // Segments are numbered from 1. The value 1 shows the lessons, and another value shows the
  // second tab.
  const [segment, setSegment] = useState(1);
  useWayToPlayer(view);
  return (
    <ProductFrame view={view} product={course}>
      <Header data={data} product={course} hasPrice={false} hasRating={false} />
      {!isFullyHeld(data.courseAccessData) && <Purchase view={view} />}
      <View style={wide}>
        <SalesSegmentTabs segmentOne={t("lessons")} segmentTwo={t("more")} getState={setSegment} />
      </View>
      {segment === 1 ? (
        <SectionsPreview data={{ courseSections }} callbacks={callbacks} />
      ) : (
        <CourseMoreView data={moreDataOf(data)} callbacks={callbacks.moreViewCallbacks} />
      )}
    </ProductFrame>
  );
}
