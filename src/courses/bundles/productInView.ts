import type { CourseDetails } from "../models/product";

interface InView {
  courseId: number;
  course: CourseDetails | null;
  bundleId: number;
  bundle: CourseDetails | null;
}

/**
 * The product that a screen is about: the open course, or the bundle if no course is open. Undefined until it
 * has loaded.
 */
export function productInView({ courseId, course, bundleId, bundle }: InView) {
  if (!courseId && bundleId && bundle) return { id: bundleId, details: bundle };
  return courseId && course ? { id: courseId, details: course } : undefined;
}
