import type { Product } from "../catalog/data";
import { quizzes } from "../exams/quizzes";
import { attemptsAt } from "../exams/taken";
import { json, refuse } from "../kernel/reply";
import { forLearners, type LearnerCall } from "../kernel/routes";
import { completedBy } from "./completions";
import { syllabusOf } from "./syllabus";

/** Minimum marks for a certificate, by course and test. */
const neededMarks: Record<number, Record<number, number>> = {
  1003: { 6302: 45, 6303: 45, 6304: 45, 6305: 45 },
  1010: { 6312: 2 },
};

const testsFor = ({ school, learner }: LearnerCall, { id }: Product) =>
  quizzes
    .filter((quiz) => neededMarks[id]?.[quiz.id])
    .map((quiz) => ({
      quiz_id: quiz.id,
      quiz_title: quiz.title,
      pass_marks: neededMarks[id][quiz.id],
      my_marks: attemptsAt(school, learner.id, quiz)[0]?.score ?? null,
    }));

/**
 * A learner who has passed the required tests is eligible for the certificate. The certificate's file exists only after
 * the learner has also completed all lessons.
 */
export function certificateOf(call: LearnerCall, product: Product) {
  const kept = call.school.courses.certificates.get(`${call.learner.id}/${product.id}`);
  const done = completedBy(call);
  const hasStudied = syllabusOf(product).lessons.every(
    ({ id, hide_lesson }) => hide_lesson || done.includes(id),
  );
  const tests = testsFor(call, product);
  const isPassed = tests.every(({ my_marks, pass_marks }) => my_marks !== null && my_marks >= pass_marks);
  const isEarned = tests.length > 0 && isPassed && hasStudied;
  return {
    id: product.id,
    course_id: product.id,
    download_url: kept ?? (isEarned ? `{{CDN_BASE_URL}}/certificates/${product.seo_title}.pdf` : null),
    certificate_data: null,
    certificate_tests: tests,
    is_completed: tests.every(({ my_marks }) => my_marks !== null),
    is_eligible: isPassed,
    course_completion_criteria: 100,
  };
}

/** Stores the URL of a certificate that the client has created and uploaded. */
function keepFile({ school, learner, body }: LearnerCall) {
  const { certificate_id, download_url } = (body.certificate ?? {}) as Record<string, unknown>;
  if (!certificate_id || !download_url) return refuse(422, "Which certificate is it, and where does it lie?");
  school.courses.certificates.set(`${learner.id}/${certificate_id}`, String(download_url));
  return json({ certificate: { certificate_id, download_url } });
}

export const certificateRoutes = [forLearners("POST", "/learner/v1/user_certificate", keepFile)];
