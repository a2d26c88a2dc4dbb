/*
 * Assembles what a single post shows besides its text: the product it points to, a lesson, a test
 * with the learner's past attempts, or a question. `contentDetails` is the entry point; it turns
 * the post's id into a position, looks up a product id with it, and lets the helpers fill the
 * fields that fit the post's type. The tables rely on the numbering in `createPosts`, so
 * reordering the titles there changes which product a post shows.
 */
import type { Product } from "../catalog/data";
import { holdOf } from "../catalog/holds";
import { explanationOf } from "../exams/explanations";
import { questionsOf } from "../exams/questions";
import { quizAnswer } from "../exams/quizzes";
import { attemptsAt, findQuiz } from "../exams/taken";
import type { Call } from "../kernel/routes";
import { embedded, film, type Post, playlist, podcasts, promo, question, quiz } from "./posts";

/** Ids of the products that posts refer to, by post type and by the post's position among the posts of this type. */
const products: Record<number, number[]> = {
  [promo]: [1002, 4002, 1008, 1011, 1007, 1001, 2001, 1016],
  [quiz]: [1001, 2001, 1002],
  [film]: [1003, 1003, 1002, 1007],
  [embedded]: [1003, 1007],
  [playlist]: [1003],
  [podcasts]: [1301],
};
/**
 * Runs parallel to `products[quiz]`: the second quiz post opens test 6001 and refers to product
 * 2001.
 */
const quizzes = [6010, 6001, 6202];
/**
 * Runs parallel to `products[film]`: the second film belongs to place 4 of course 1003, so its
 * lesson id is 1003004.
 */
const lessonPlaces = [1, 4, 1, 1];

/**
 * Works because `createPosts` numbers each type from its own hundred: 9402 is the film at position
 * 2.
 */
const placeOf = ({ id }: Post) => id % 100;

const courseAnswer = (product: Product) => ({
  id: product.id,
  seo_title: product.seo_title,
  title: product.title,
  short_description: product.short_description,
  image_url: product.image_url,
  course_type: product.course_type,
  is_free: product.price === 0,
  status: 2,
});

function quizOf({ school, learner }: Call, post: Post, course: number) {
  const found = findQuiz(quizzes[placeOf(post)]);
  if (!found) return [];
  const attempts = attemptsAt(school, learner?.id, found);
  // Only the first and the last attempt are sent, but they keep their numbers from the full list:
  // of four attempts at test 6001, those with the ids 600101 and 600104 remain, as 1 and 4.
  const shown = attempts.length > 1 ? [attempts[0], attempts[attempts.length - 1]] : attempts;
  return [
    {
      ...quizAnswer(found, school, []),
      course_id: course,
      duration: found.minutes,
      user_quiz_data: shown.map((one) => ({
        ...one,
        id: found.id * 100 + attempts.indexOf(one) + 1,
        retakes: attempts.indexOf(one) + 1,
      })),
    },
  ];
}

/** The questions of this test also appear as posts. */
const quizOfDay = { test: 2001, quiz: 6001 };

function questionAnswer(post: Post) {
  const quiz = findQuiz(quizOfDay.quiz) as NonNullable<ReturnType<typeof findQuiz>>;
  const all = questionsOf(quiz);
  // The position wraps around when there are more posts than questions. The post's id is part of
  // the answer's id, which keeps repeats of one question apart.
  const found = all[placeOf(post) % all.length];
  const { id, text, options, right } = found;
  const { answerDescription, answerExplanation } = explanationOf(found, quiz).data;
  const choices = options.map((option_text, index) => ({ option_text, group_order: index + 1 }));
  return {
    id: id + post.id * 100,
    qtext: `<p>${text}</p>`,
    choices: JSON.stringify(choices),
    answer: String(right + 1),
    ans_description: answerDescription,
    ans_description_lesson: answerExplanation.length ? JSON.stringify(answerExplanation) : null,
    qtype: 1,
  };
}

const lessonAnswer = (course: number, place: number) => ({
  id: course * 1000 + place,
  course_id: course,
  section_id: course * 10 + 1,
});

/**
 * The content of a post, such as a product, a test or a question. It also says whether the learner has access to the
 * product.
 */
export function contentDetails(call: Call, post: Post) {
  const type = post.post_type_id;
  // Undefined for a type without products or a position past the end of its list. Then no product
  // matches, and `course_id` falls back to the test's id for a question and to 0 otherwise.
  const id = products[type]?.[placeOf(post)];
  const product = call.school.catalog.products.find((one) => one.id === id);
  const { test } = quizOfDay;
  const files = `${call.settings.CDNV6_BASE_URL}/v5/trial/7/${test}/ndrm/*?sig=${post.id}`;
  const isHeld = Boolean(product && holdOf(call.school, call.learner?.id, product.id));
  return {
    course_id: id ?? (type === question ? test : 0),
    signed_url: type === question ? files : null,
    course_is_free: product?.price === 0,
    is_bought: isHeld,
    is_enrolled: isHeld,
    course: product ? courseAnswer(product) : null,
    lesson: type === film && id ? lessonAnswer(id, lessonPlaces[placeOf(post)]) : null,
    quizzes: type === quiz && id ? quizOf(call, post, id) : null,
    question: type === question ? questionAnswer(post) : null,
  };
}
