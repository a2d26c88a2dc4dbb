import type { CourseType } from "@/core/enums";
import { hasSyllabus, isBundleKind, placeHolderCourseId } from "../../constants";
import type { AccessingLesson } from "../../models/playing";
import type { CoursesData } from "./state";

/** A product that was looked up by its name in the URL. */
export interface NamedProduct {
  id: number;
  course_type: CourseType;
  seo_title: string;
}

type InView = Pick<
  CoursesData,
  | "currentCourseId"
  | "currentBundleId"
  | "currentCourseSeo"
  | "currentBundleSeo"
  | "currentProductType"
  | "isCurrentCourseFromBundle"
>;

/**
 * Returns the ids of the open course and bundle from the result of a name lookup. If the result contains several
 * courses or several bundles, the last one is used.
 */
export function setCourseIdAndBundleId(
  products: readonly NamedProduct[],
  { currentCourseId, currentBundleId }: Pick<CoursesData, "currentCourseId" | "currentBundleId">,
): InView {
  const bundle = products.findLast(({ course_type }) => isBundleKind(course_type));
  const course = products.findLast(({ course_type }) => !isBundleKind(course_type));
  const courseId = course?.id ?? currentCourseId;
  const bundleId = bundle?.id ?? currentBundleId;
  return {
    currentCourseId: courseId,
    currentBundleId: bundleId,
    currentCourseSeo: course?.seo_title ?? null,
    currentBundleSeo: bundle?.seo_title ?? null,
    currentProductType: products.at(-1)?.course_type ?? 0,
    isCurrentCourseFromBundle: Boolean(courseId && bundleId),
  };
}

type Accessing = Record<number, AccessingLesson>;

/**
 * A lesson that was opened before the course's id was known is stored under the placeholder id. This function stores
 * it under the course's id instead.
 */
export function validateCurrentAccesingLessons(
  products: readonly NamedProduct[],
  lessons: Accessing,
): Accessing {
  const { [placeHolderCourseId]: wanted, ...others } = lessons;
  if (!wanted) return lessons;
  const course = products.findLast(({ course_type }) => hasSyllabus(course_type));
  return course ? { ...others, [course.id]: wanted } : others;
}

interface Named {
  bundle: string | null;
  course: string | null;
  batch: string | null;
  courseId: number;
  bundleId: number;
}

/**
 * Returns the names of those products in the route whose ids are unknown. A single name may belong to a bundle or to a
 * course.
 */
export function titlesToLookUp({ bundle, course, batch, courseId, bundleId }: Named): string[] {
  if (bundle && course && !courseId && !bundleId) return bundle === course ? [bundle] : [bundle, course];
  if (bundle && !bundleId) return [bundle];
  if (course && !courseId) return [course];
  return batch && !bundleId ? [batch] : [];
}
