import type { Product } from "../catalog/data";
import { json, refuse } from "../kernel/reply";
import { type Call, forAll, forLearners, type LearnerCall } from "../kernel/routes";
import type { School } from "../school";
import { questions } from "./data";
import { accessOf } from "./holds";
import { productAnswer } from "./productAnswer";
import { reviewRoutes } from "./reviews";
import { syllabusOf } from "./syllabus";

const findProduct = (school: School, id: unknown): Product | undefined =>
  school.catalog.products.find((product) => product.id === Number(id));

/** Answers for the product that the call names, or says that there is none. */
const ofProduct =
  <Asked extends Call>(idOf: (call: Asked) => unknown, answer: (call: Asked, product: Product) => unknown) =>
  (call: Asked) => {
    const product = findProduct(call.school, idOf(call));
    return product ? json(answer(call, product)) : refuse(404, "There is no such course.");
  };

const byPath = ({ params }: Call) => params.id;
const byQuery = ({ query }: Call) => query.get("course_id");

function findIds({ school, query }: Call) {
  const titles = query.getAll("seo_title[]");
  const found = school.catalog.products.filter(({ seo_title }) => titles.includes(seo_title));
  if (!found.length) return refuse(404, "There is no such course.");
  return json(found.map(({ id, course_type, seo_title }) => ({ id, course_type, seo_title })));
}

function enrol({ school, learner }: LearnerCall, { id, course_type }: Product) {
  const { enrolled } = school.courses;
  enrolled.set(learner.id, [...(enrolled.get(learner.id) ?? []), id]);
  return { course_type, course_id: id };
}

/** A lesson with the course and section that it stands in. Its number begins with the course's. */
function placeOf(school: School, lessonId: number) {
  const product = findProduct(school, Math.floor(lessonId / 1000));
  const lesson = product && syllabusOf(product).lessons.find(({ id }) => id === lessonId);
  return product && lesson && { course_id: product.id, lesson_id: lesson.id, section_id: lesson.section_id };
}

const completedBy = ({ school, learner }: LearnerCall) => school.courses.completed.get(learner.id) ?? [];

const listCompleted = (call: LearnerCall) =>
  json({ stats: completedBy(call).flatMap((id) => placeOf(call.school, id) ?? []) });

function complete(call: LearnerCall) {
  const lessonId = Number(call.body.lesson_id);
  const place = placeOf(call.school, lessonId);
  if (!place) return refuse(404, "There is no such lesson.");
  const others = completedBy(call).filter((id) => id !== lessonId);
  call.school.courses.completed.set(call.learner.id, [...others, lessonId]);
  return json(place);
}

function reopen(call: LearnerCall) {
  const left = completedBy(call).filter((id) => id !== Number(call.params.id));
  call.school.courses.completed.set(call.learner.id, left);
  return json({ message: "Reopened" });
}

function teachersOf({ school, settings }: Call, { teacher }: Product) {
  return school.catalog.teachers
    .filter(({ id }) => id === teacher)
    .map(({ id, name, bio }) => ({
      id,
      name,
      bio,
      profile_photo_file_name: `${settings.CDN_BASE_URL}/people/${id}.png`,
      fb_link: null,
      linkedin_link: null,
      twitter_link: null,
      mobile: null,
      email: null,
      social_links: JSON.stringify({ youtube_link: "https://example.org/films" }),
    }));
}

/** A certificate is due once every lesson is done. */
function certificate(call: LearnerCall, product: Product) {
  const lessons = syllabusOf(product).lessons.filter((lesson) => !lesson.hide_lesson);
  const done = completedBy(call);
  const isCompleted = lessons.every(({ id }) => done.includes(id));
  return {
    id: product.id,
    course_id: product.id,
    download_url: null,
    certificate_data: null,
    certificate_tests: [],
    is_completed: isCompleted,
    is_eligible: isCompleted,
    course_completion_criteria: 100,
  };
}

function recentLessons(_call: Call, product: Product) {
  const { sections, lessons } = syllabusOf(product);
  return lessons
    .filter((lesson) => !lesson.hide_lesson)
    .slice(-2)
    .map(({ id, lesson_type, section_id, title }) => ({
      id,
      course_id: product.id,
      created_at: "2026-01-05T08:00:00.000Z",
      lesson_type,
      section_id,
      section_title: sections.find((section) => section.id === section_id)?.title,
      title,
    }));
}

/** Signs the files that learners may see: only the query counts. */
const signFiles = ({ settings, body }: Call) =>
  json({ signed_url: `${settings.CDNV6_BASE_URL}/${body.content_folder}/*?sig=lesson` });

export const courseRoutes = [
  forAll("GET", "/learner/v17/courses/course_ids", findIds),
  forLearners(
    "GET",
    "/learner/v17/courses/access_data/:id",
    ofProduct(byPath, ({ school, learner }: LearnerCall, product) => accessOf(school, learner.id, product)),
  ),
  forAll("GET", "/learner/v17/courses/:id", ofProduct(byPath, productAnswer)),
  forLearners("PATCH", "/learner/v17/courses/:id", ofProduct(byPath, enrol)),
  forLearners("GET", "/learner/v4/stats", listCompleted),
  forLearners("POST", "/learner/v4/stats", complete),
  forLearners("DELETE", "/learner/v4/stats/:id", reopen),
  forAll("GET", "/learner/v4/teachers", ofProduct(byQuery, teachersOf)),
  forAll(
    "GET",
    "/learner/v4/faqs",
    ofProduct(byQuery, () => questions),
  ),
  forLearners("GET", "/learner/v8/certificates", ofProduct(byQuery, certificate)),
  forAll("GET", "/learner/v1/lessons/recent_published_lessons", ofProduct(byQuery, recentLessons)),
  forAll("POST", "/learner/v1/lessons/signed_url", signFiles),
  ...reviewRoutes,
];
