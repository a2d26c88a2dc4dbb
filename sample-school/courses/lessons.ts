import type { Product } from "../catalog/data";
import { accessOf } from "../catalog/holds";
import { json, refuse } from "../kernel/reply";
import { type Call, forAll, forLearners, type LearnerCall } from "../kernel/routes";
import { signatureOf } from "../media/signatures";
import type { School } from "../school";
import { filesOf } from "./addresses";
import { lessonAnswer } from "./lessonAnswer";
import type { LessonRecord } from "./slides";
import { syllabusOf } from "./syllabus";

const day = 24 * 3_600_000;

export const findProduct = ({ catalog }: School, id: unknown): Product | undefined =>
  catalog.products.find((product) => product.id === Number(id));

const isSupplement = (id: number) => id > 5000 && id < 6000;

/**
 * The first digits of a lesson's id are the id of its course. Supplementary lessons are an exception: all of them
 * belong to course 1003.
 */
export function findLesson(
  school: School,
  id: number,
): { product: Product; lesson: LessonRecord } | undefined {
  const product = findProduct(school, isSupplement(id) ? 1003 : Math.floor(id / 1000));
  const lesson = product && syllabusOf(product).lessons.find((one) => one.id === id);
  return product && lesson && { product, lesson };
}

/** The JSON of this lesson is truncated, to test the error handling. */
const brokenLesson = 5014;

/** Returns a single lesson. The app requests it when the learner presses a link to the lesson in a test. */
function show(call: Call) {
  const id = Number(call.params.id);
  const isBroken = id === brokenLesson;
  const found = findLesson(call.school, isBroken ? 5012 : id);
  if (!found) return refuse(404, "There is no such lesson.");
  const { product, lesson } = found;
  const { is_bought, is_enrolled } = accessOf(call.school, call.learner?.id, product);
  const answer = lessonAnswer(lesson, call);
  return json({
    ...answer,
    id,
    lesson_data: isBroken ? answer.lesson_data.slice(0, 20) : answer.lesson_data,
    course_id: product.id,
    course_is_free: product.price === 0,
    content_signed_url: filesOf(call, product),
    url_token: `files-of-${product.id}`,
    is_bought,
    is_enrolled,
  });
}

const fails = 1_005_004;
const staysLocked = 1_005_003;

/**
 * Unlocks the next lesson of a course. To test errors, the request always fails for the lesson `fails`, and
 * the lesson `staysLocked` stays locked although the request succeeds.
 */
function unlock({ school, learner, body, now }: LearnerCall) {
  const id = Number(body.content_id);
  if (id === fails) return refuse(500, "This lesson could not be opened. Please try again.");
  if (!findLesson(school, id)) return refuse(404, "There is no such lesson.");
  if (id === staysLocked) return json({ message: "Finish the lesson before it first." });
  const { unlocked } = school.courses;
  const path = `${learner.id}/${body.course_id}`;
  unlocked.set(path, [...new Set([...(unlocked.get(path) ?? []), id])]);
  return json({ unlocks_at: new Date(now).toISOString() });
}

function recent(call: Call) {
  const product = findProduct(call.school, call.query.get("course_id"));
  if (!product) return refuse(404, "There is no such course.");
  const { sections, lessons } = syllabusOf(product);
  const latest = lessons.filter((lesson) => !lesson.hide_lesson).slice(-2);
  return json(
    latest.map((lesson, index) => ({
      id: lesson.id,
      course_id: product.id,
      created_at: new Date(call.school.startedAt - (index + 2) * day).toISOString(),
      lesson_type: lesson.lesson_type,
      section_id: lesson.section_id,
      section_title: sections.find(({ id }) => id === lesson.section_id)?.title,
      title: lesson.title,
    })),
  );
}

const forDownload = 2;

/**
 * Returns a signed URL for the files of a lesson. If the app wants to download the files, and not only to
 * play them, it must send a token for the lesson. The file server itself only checks the signature in the
 * URL's query.
 */
function signFiles({ settings, body }: Call) {
  if (body.url_type === forDownload && !body.token)
    return refuse(403, "The token for this lesson is missing.");
  const query = `sig=${signatureOf(body.content_path)}`;
  return json({ signed_url: `${settings.CDNV6_BASE_URL}/${body.content_folder}/*?${query}` });
}

export const lessonRoutes = [
  forAll("GET", "/learner/v1/lessons/recent_published_lessons", recent),
  forAll("POST", "/learner/v1/lessons/signed_url", signFiles),
  forAll("GET", "/learner/v1/lessons/:id", show),
  forLearners("POST", "/learner/v17/courses/content_access", unlock),
];
