/*
 * Checks the helpers behind the post page: the choice of a page that opens instead of a post, the
 * poll shares and option markup, and the wording of quiz attempts. Some expected values are
 * translated texts, so the page texts are loaded before the tests run.
 */
import { loadPageTexts } from "@/i18n";
import { postTarget } from "./postTarget";
import { renderMCQ, shareOf } from "./question/questionPage";
import { getAttemptMessage, getResultCardBodyText } from "./quiz/attemptTexts";

beforeAll(loadPageTexts);

type Opened = Parameters<typeof postTarget>[0];

const course = { courseId: 12, seoTitle: "mosses", courseType: 1 };
/**
 * Supplies just the fields that postTarget reads, hence the double cast. The entries of rest come
 * last, so they replace defaults such as the course or the missing lesson.
 */
const opened = (kind: string, rest: object = {}) =>
  ({
    currentFeedsPostContentType: kind,
    currentFeedDetails: { feedSlugId: "a-post" },
    currentFeedCourseContent: course,
    currentFeedLessonContent: null,
    ...rest,
  }) as unknown as Opened;

test.each<[string, Opened, object | undefined]>([
  ["an article", opened("article_type"), undefined],
  ["a course's sections", opened("course_embed_type"), { way: "sections", course: 12, slug: "a-post" }],
  ["a post without its course", opened("course_embed_type", { currentFeedCourseContent: null }), undefined],
  ["a promo of a course", opened("promo_type"), { way: "lessons", seoTitle: "mosses", course: 12, kind: 1 }],
  [
    "a promo of a bundle",
    opened("promo_type", { currentFeedCourseContent: { ...course, courseType: 3 } }),
    { way: "product", seoTitle: "mosses", course: 12, kind: 3 },
  ],
  [
    "a video",
    opened("video_type", { currentFeedLessonContent: { courseId: 13, lessonId: 5, sectionId: 2 } }),
    { way: "lesson", seoTitle: "mosses", course: 13, lesson: 5, section: 2, slug: "a-post" },
  ],
])("the page that opens in place of a post: %s", (_, post, expected) => {
  expect(postTarget(post, true)).toEqual(expected);
});

test("visitors have to sign in for a video", () => {
  expect(postTarget(opened("video_type"), false)).toEqual({ way: "signIn" });
});

test("a poll shows the share of each option, and has no wrong options without a correct answer", () => {
  const votes = { 1: 3, 2: 1 };
  // Option 1 has 3 of 4 votes, which makes 75, and the text "2" finds the same key as the number
  // 2. Without votes the share is 0.
  expect([shareOf(votes, 1), shareOf(votes, "2"), shareOf({}, 1)]).toEqual([75, 25, 0]);
  const choices = JSON.stringify([
    { option_text: "Fern", group_order: 1 },
    { option_text: "Moss", group_order: 2 },
  ]);
  const colours = { correct: "green", wrong: "red" };
  // Collects the colour of each option from its inline --mark property; slice(7) drops the seven
  // characters of "--mark:". The pattern matches word characters only, so the colours above have
  // to be plain names, not hex values.
  const marks = (answer?: string) =>
    renderMCQ(choices, votes, answer, colours, false)
      .match(/--mark:\w+/g)
      ?.map((mark) => mark.slice(7));
  expect(marks("1")).toEqual(["green", "red"]);
  expect(marks()).toEqual(["green", "green"]);
  // Choices that can't be parsed give an empty string, not an exception.
  expect(renderMCQ("[broken", votes, "1", colours, false)).toBe("");
});

test("the score of an attempt has at most two decimals", () => {
  const quiz = { totalMarks: "10.00", maximumRetakesAllowed: 3 } as Parameters<typeof getAttemptMessage>[0];
  const attempt = { totalScore: "7.456" } as Parameters<typeof getResultCardBodyText>[1];
  // 7.456 is rounded to 7.46, and 10.00 loses its zeros.
  expect(getResultCardBodyText(quiz, attempt)).toBe("7.46 of 10");
  expect(getAttemptMessage(quiz, 2, false)).toBe("Latest Attempt (Retakes 2 of 3)");
});
