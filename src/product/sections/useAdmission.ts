import { useEffect } from "react";
import { fetchStatus } from "@/core/constants";
import { type CourseDetails, isProductEnrolledOrPurchased } from "@/courses";
import type { ProductPageData } from "../page/model";

/** Whoever doesn't have the course is led to where it can be had, once for each time that it was fetched. */
export function useAdmission(
  { courseFetchStatus, courseData }: ProductPageData,
  leadOn: (course: CourseDetails) => void,
): void {
  // biome-ignore lint/correctness/useExhaustiveDependencies: those who come back from there are not sent away again
  useEffect(() => {
    const { courseDetails: course } = courseData;
    if (courseFetchStatus !== fetchStatus.SUCCESS || !course?.courseId || course.isDirtyData) return;
    if (!isProductEnrolledOrPurchased(course.enrollmentState)) leadOn(course);
  }, [courseFetchStatus]);
}
