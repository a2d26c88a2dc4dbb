/*
 * Builds a product's sections from its already converted lessons. `setSectionDetails` groups the
 * visible lessons by section, and `toSection` derives the counts and test results of each group.
 * Hidden lessons never reach this code, so they affect none of the figures.
 */
import { CourseType } from "@/core/enums";
import type { Lesson, Lessons, Section, Sections } from "../models/syllabus";
import type { ProductAnswer, SectionAnswer } from "./answers";
import { sumOf } from "./figures";
import { setTseriesTopicAnalytics } from "./topicAnalytics";

function bySection({ lessonDetails, lessonIds }: Lessons): Map<number, Lesson[]> {
  const groups = new Map<number, Lesson[]>();
  // Follows the list of ids so that each section keeps its lessons in the order of the response.
  for (const id of lessonIds) {
    // Each id has details, because `setLessonDetails` builds both from the same visible lessons.
    const lesson = lessonDetails[id];
    const group = groups.get(lesson.sectionId);
    if (group) group.push(lesson);
    else groups.set(lesson.sectionId, [lesson]);
  }
  return groups;
}

/**
 * Reading `hasDownloadableSlides` can parse a lesson's files. `some` stops at the first match, so
 * the remaining lessons stay unparsed.
 */
const toSection = (section: SectionAnswer, lessons: Lesson[], product: ProductAnswer): Section => ({
  id: section.id,
  resourceSectionId: section.resource_section_id ?? 0,
  sectionTitle: section.title,
  lessonIds: lessons.map(({ id }) => id),
  // Lessons that aren't released yet have empty `attachmentUrls` and no downloadable slides.
  attachmentCount: sumOf(lessons, ({ attachmentUrls }) => attachmentUrls.length),
  hasDownloadableSlides: lessons.some(({ hasDownloadableSlides }) => hasDownloadableSlides),
  freeLessonCount: lessons.filter(({ isTrialLesson }) => isTrialLesson).length,
  totalTestCount: lessons.filter(({ mockTestId }) => mockTestId).length,
  testSeriesAnalytics:
    product.course_type === CourseType.FREE_RESOURCE
      ? null
      : setTseriesTopicAnalytics(lessons, product.quizzes, product),
});

/** A product's sections. Sections without a visible lesson have details, but are not in the list of ids. */
export function setSectionDetails(product: ProductAnswer, lessons: Lessons): Sections {
  // Contains only sections with at least one lesson, which is why `has` is enough to select the
  // listed ids below.
  const groups = bySection(lessons);
  const all = product.sections ?? [];
  return {
    sectionDetails: Object.fromEntries(
      all.map((section) => [section.id, toSection(section, groups.get(section.id) ?? [], product)]),
    ),
    sectionIds: all.filter(({ id }) => groups.has(id)).map(({ id }) => id),
  };
}
