/*
 * Builds a complete post from the server's answer for a single post. `setPostDetails` starts from
 * the basic fields of `toPost` and adds content, categories and the like state. The content goes
 * through `toContent`, which hands the quiz and lesson to their own converters. Values of unknown
 * shape are checked with `isRecord` or `Array.isArray` first, so malformed parts are dropped
 * instead of throwing.
 */
import type { NewsfeedPost } from "@/catalog";
import { entriesOf, isRecord, type PlainRecord } from "@/core/utils";
import type { PostDetailsAnswer } from "../../feeds/answers";
import { CONTENT_TYPES } from "../constants";
import { type SentPost, toPost } from "./posts";

export type SentDetails = Partial<PostDetailsAnswer> & { post: SentPost; is_liked?: boolean };

/** A record of the platform under the app's spelling of its names. */
const spelled = (sent: PlainRecord): PlainRecord =>
  Object.fromEntries(
    Object.entries(sent).map(([name, value]) => [
      name.replace(/_+(\w)/g, (_, letter: string) => letter.toUpperCase()),
      value,
    ]),
  );

/**
 * Uses only the first quiz of the array. The two members after the spread must stay there:
 * `spelled` turns `user_quiz_data` into `userQuizData` too, and the later value replaces it with
 * converted attempts, or with undefined if there are none.
 */
function toQuiz(quizzes: unknown) {
  const [quiz] = Array.isArray(quizzes) ? quizzes : [];
  if (!isRecord(quiz)) return undefined;
  const attempts = Array.isArray(quiz.user_quiz_data) ? quiz.user_quiz_data : [];
  return {
    ...spelled(quiz),
    difficultyLevel: quiz.level,
    userQuizData: attempts.length ? attempts.map(spelled) : undefined,
  };
}

/**
 * Without a lesson, the result is still an object, but its members are undefined.
 */
const toLesson = (lesson: PlainRecord = {}) => ({
  courseId: lesson.course_id,
  sectionId: lesson.section_id,
  id: lesson.id,
  lessonData: lesson.lesson_data,
  title: lesson.title,
});

/** What belongs to the post. Members that only some kinds have stay as they are sent. */
const toContent = (sent: PlainRecord) => ({
  ...sent,
  quizzes: toQuiz(sent.quizzes),
  isBought: sent.is_bought,
  isEnrolled: sent.is_enrolled,
  endDate: sent.end_date,
  urlToken: sent.url_token,
  course: isRecord(sent.course) ? spelled(sent.course) : undefined,
  lesson: toLesson(isRecord(sent.lesson) ? sent.lesson : undefined),
});

/**
 * The last spread adds nothing if the post type has no `content_type`, so it can't overwrite
 * fields from `toPost` with undefined. A `content_type` missing from `CONTENT_TYPES` gives an
 * undefined `contentType`.
 */
export function setPostDetails(answer: SentDetails): NewsfeedPost {
  const { post, post_type: type, category, content_details } = answer;
  return {
    ...toPost(post, type?.content_type),
    contentType: CONTENT_TYPES[post.content_type ?? ""],
    contentDetails: isRecord(content_details) ? toContent(content_details) : null,
    categories: entriesOf(category).map((one) => ({ categoryName: one.category_name ?? "" })),
    coverVideo: post.cover_video,
    isLiked: Boolean(answer.is_liked),
    ...(type?.content_type && { postContentType: type.content_type, postTypeName: type.type_name }),
  };
}
