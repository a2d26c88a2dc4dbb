/*
 * Builds drafts for lessons with tests or coding exercises, and the records of the exercises
 * themselves.
 */
import { type Draft, lessonKind, slide } from "./slides";

/** A lesson that contains a test. Its slide refers to the test by id. */
export const exam = (title: string, quiz: number, more: Partial<Draft> = {}): Draft => ({
  title,
  lesson_type: lessonKind.test,
  slides: [{ ...slide("test", title), url: quiz }],
  quiz_id: quiz,
  ...more,
});

/**
 * Has no slides because `lessonAnswer` sends the code's id as the content instead.
 */
export const coding = (title: string, code: number): Draft => ({
  title,
  lesson_type: lessonKind.code,
  slides: [],
  code,
});

/**
 * Attempt 1 starts three hours before `startedAt` and attempt 2 two hours before; both are
 * submitted ten minutes later. Only a score of 10 passes, so the runs with 4 and 10 give one
 * failure and one success.
 */
const run = (attempt: number, score: number, startedAt: number) => ({
  attempt,
  score,
  status: "submitted",
  start_time: new Date(startedAt - (4 - attempt) * 3_600_000).toISOString(),
  submitted_time: new Date(startedAt - (4 - attempt) * 3_600_000 + 600_000).toISOString(),
  result: score === 10 ? "passed" : "failed",
});

/** Coding exercises with the main demo learner's attempts. */
export const codesOf = (codes: number[], startedAt: number, hasRuns: boolean) =>
  codes.map((id) => ({
    id,
    title: "Count the rings",
    language: "python",
    duration: 1800,
    marks: 10,
    content_type: 1,
    content_id: id,
    max_retakes: 2,
    status: "published",
    user_code_executions: hasRuns ? [run(1, 4, startedAt), run(2, 10, startedAt)] : [],
  }));
