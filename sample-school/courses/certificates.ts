import type { Product } from "../catalog/data";
import { json, refuse } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";
import { quizzes } from "../tests/quizzes";
import { attemptsAt } from "../tests/taken";
import { completedBy } from "./completions";
import { syllabusOf } from "./syllabus";

const passMarks = 45;
/** Tests without which there is no certificate for Field Biology. */
const neededTests = [6302, 6303, 6304, 6305];
const dueFor = 1007;

const testsFor = ({ school, learner }: LearnerCall, { id }: Product) =>
  quizzes
    .filter((quiz) => id === 1003 && neededTests.includes(quiz.id))
    .map((quiz) => ({
      quiz_id: quiz.id,
      quiz_title: quiz.title,
      pass_marks: passMarks,
      my_marks: attemptsAt(school, learner.id, quiz)[0]?.score ?? null,
    }));

/** A certificate is due once every lesson is done and every test passed. */
export function certificateOf(call: LearnerCall, product: Product) {
  const { certificates } = call.school.courses;
  const lessons = syllabusOf(product).lessons.filter((lesson) => !lesson.hide_lesson);
  const done = completedBy(call);
  const tests = testsFor(call, product);
  const isPassed = tests.every(({ my_marks, pass_marks }) => my_marks !== null && my_marks >= pass_marks);
  const isCompleted = product.id === dueFor || (isPassed && lessons.every(({ id }) => done.includes(id)));
  return {
    id: product.id,
    course_id: product.id,
    download_url: certificates.get(`${call.learner.id}/${product.id}`) ?? null,
    certificate_data: null,
    certificate_tests: tests,
    is_completed: isCompleted,
    is_eligible: isCompleted,
    course_completion_criteria: 100,
  };
}

/** The app makes the file itself, stores it and tells where it lies. */
function keepFile({ school, learner, body }: LearnerCall) {
  const { certificate_id, download_url } = (body.certificate ?? {}) as Record<string, unknown>;
  if (!certificate_id || !download_url) return refuse(422, "Which certificate is it, and where does it lie?");
  school.courses.certificates.set(`${learner.id}/${certificate_id}`, String(download_url));
  return json({ certificate: { certificate_id, download_url } });
}

export const certificateRoutes = [forLearners("POST", "/learner/v1/user_certificate", keepFile)];
