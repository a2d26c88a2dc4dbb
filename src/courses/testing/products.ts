/*
 * Builds sample server answers for tests, from single slides up to the action that reports a
 * loaded course. Overrides are spread last and replace whole fields, so passing `lessons` to
 * `courseAnswer` drops all four default lessons. `lessonAnswer` takes `slides` apart from the
 * other overrides because the slides travel as JSON text in `lesson_data`.
 */
import type { Action } from "@/core/store";
import { coursesActions } from "../constants";
import type { LessonAnswer, ProductAnswer, SlideAnswer } from "../conversion/answers";

/**
 * An override set to undefined also wins over its default, and `JSON.stringify` then omits that
 * field from the lesson's data.
 */
const slide = (more: SlideAnswer): SlideAnswer => ({
  src_type: 8,
  src: "Moss.pdf",
  state: 4,
  src_id: 5,
  ...more,
});

/** Creates a lesson in the format of the school's server. By default, its only slide is a PDF. */
export const lessonAnswer = (
  id: number,
  { slides = [{}], ...more }: Partial<LessonAnswer> & { slides?: SlideAnswer[] } = {},
): LessonAnswer => ({
  id,
  section_id: 3,
  title: `Lesson ${id}`,
  lesson_type: 6,
  lesson_data: JSON.stringify(slides.map(slide)),
  pdf_file_name: "[]",
  ...more,
});

/** Course 512 with two sections, each with two lessons. */
export const courseAnswer = (more: Partial<ProductAnswer> = {}): ProductAnswer => ({
  id: 512,
  course_type: 1,
  title: "Mosses",
  seo_title: "mosses",
  status: 2,
  is_bought: true,
  enc_key: "k",
  current_time: new Date().toISOString(),
  content_signed_url: "https://c.test/v5/trial/7/512/ndrm/*?sig=1",
  sections: [
    { id: 3, title: "Seeing" },
    { id: 4, title: "Naming" },
  ],
  lessons: [
    lessonAnswer(87),
    lessonAnswer(88),
    lessonAnswer(91, { section_id: 4 }),
    lessonAnswer(92, { section_id: 4 }),
  ],
  ...more,
});

/**
 * Takes the course id from the answer so that both agree, and describes a course opened by itself,
 * not through a bundle.
 */
export const productFetched = (
  response: ProductAnswer,
): Action<typeof coursesActions.COURSE_FETCH_SUCCESS> => ({
  type: coursesActions.COURSE_FETCH_SUCCESS,
  response,
  courseId: response.id,
  isBundledCourse: false,
  accessBundleId: 0,
  currentScreen: null,
  ctData: {},
});
