/*
 * Turns a product's syllabus into the answers for its page: the full one with lessons, quizzes and
 * codes, and a short table of contents. Both read the syllabus from `syllabusOf`.
 */
import type { Product } from "../catalog/data";
import { productKind } from "../catalog/kinds";
import { quizAnswer, quizzes } from "../exams/quizzes";
import { attemptsAt } from "../exams/taken";
import type { Call } from "../kernel/routes";
import { codesOf } from "./exercises";
import { lessonAnswer } from "./lessonAnswer";
import { syllabusOf } from "./syllabus";

const demoLearner = 101;

export function syllabusAnswer(call: Call, product: Product) {
  const { school, learner } = call;
  const { sections, lessons } = syllabusOf(product);
  const isDemo = learner?.id === demoLearner;
  // The slide of a test has the quiz's id as its `url`. Web pages have a string there, which
  // equals no numeric id in the filter below.
  const asked = lessons.flatMap(({ slides }) => slides.map(({ url }) => url));
  // A test product gets its quiz by number, without needing a lesson for it: 2004 leads to 6004.
  if (product.course_type === productKind.test) asked.push(product.id + 4000);
  return {
    sections: sections.map(({ id, title }) => ({ id, title, resource_section_id: null })),
    lessons: lessons.map((lesson) => lessonAnswer(lesson, call)),
    quizzes: quizzes
      .filter(({ id }) => asked.includes(id))
      .map((quiz) => ({
        ...quizAnswer(quiz, school, attemptsAt(school, learner?.id, quiz)),
        lesson_id: lessons.find((lesson) => lesson.quiz_id === quiz.id)?.id ?? null,
      })),
    codes: codesOf(
      lessons.flatMap(({ code }) => code ?? []),
      school.startedAt,
      isDemo,
    ),
  };
}

/** The table of contents that visitors see before they buy the product. */
export function curriculumOf(product: Product) {
  // Hidden lessons are left out, and a section without visible lessons adds no row.
  const { sections, lessons } = syllabusOf(product);
  return sections.flatMap(({ id, title }) =>
    lessons
      .filter((lesson) => lesson.section_id === id && !lesson.hide_lesson)
      .map((lesson) => ({ section_name: title, lesson_name: lesson.title, preview_url: null })),
  );
}
