import { useEffect, useRef } from "react";
import { fetchStatus } from "@/core/constants";
import { type CourseDetails, isProductEnrolledOrPurchased } from "@/courses";
import type { ProductPageData } from "../page/model";

/**
 * Calls `leadOn` if the learner has no access to the course. `leadOn` can then open the page where the learner can get
 * the course. It is called only once, so that the learner can come back without being redirected again.
 */
export function useAdmission(
  { courseFetchStatus, courseData, courseAccessData }: ProductPageData,
  leadOn: (course: CourseDetails) => void,
): void {
  const isSentAway = useRef(false);
  const isForeign = courseAccessData.ownership === "no";
  // biome-ignore lint/correctness/useExhaustiveDependencies: access is checked once for each loaded course
  useEffect(() => {
    const { courseDetails: course } = courseData;
    if (courseFetchStatus !== fetchStatus.SUCCESS || !course?.courseId || course.isDirtyData) return;
    if (!isForeign || isSentAway.current || isProductEnrolledOrPurchased(course.enrollmentState)) return;
    isSentAway.current = true;
    leadOn(course);
  }, [courseFetchStatus, isForeign]);
}
