/*
 * Builds the data for the `AnswerExplanation` page from a fetched newsfeed post, replacing each
 * missing value with a neutral one.
 */
import type { NewsfeedPost } from "@/catalog";
import { fetchStatus } from "@/core/constants";
import { isRecord, safeJsonParse } from "@/core/utils";
import { type AnswerExplanationProps, slidesIn } from "@/exams";

/** Reads the explanation of a post's question from the post, so that no further request is needed. */
export function explanationOf(post: NewsfeedPost | null): AnswerExplanationProps["data"] {
  // The underscored names exist on the post because `toContentDetails` keeps the server's fields
  // next to the camel-cased ones.
  const { question, signed_url, course_id, course_is_free } = post?.contentDetails ?? {};
  const { id, ans_description, ans_description_lesson: slides } = isRecord(question) ? question : {};
  // The status is SUCCESS even for a null post, so callers must check the post's own fetch status
  // first.
  return {
    explanationCurrentQuestionId: Number(id) || 0,
    explanationParentProductId: Number(course_id) || 0,
    explanationIsFreeProduct: Boolean(course_is_free),
    currentQuestionExplanationDetail: {
      fetchStatus: fetchStatus.SUCCESS,
      contentSignedUrl: (signed_url as string) || null,
      answerExplanation: (ans_description as string) || "",
      answerExplanationSlideData: slidesIn(typeof slides === "string" && slides ? safeJsonParse(slides) : []),
      error: {},
      testPlayerLessonId: 0,
    },
  };
}
