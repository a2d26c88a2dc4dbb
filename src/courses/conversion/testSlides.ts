import { SlideState } from "@/core/enums";
import { safeDecodeURIComponent } from "@/core/utils";
import type { MockTest, MockTests } from "../models/quizzes";
import type { SlideAnswer } from "./answers";

/** The file name of a test slide whose test is missing or not ready. */
const NO_TEST = "aaa.test";

function nameOf({ src, state }: SlideAnswer, test: MockTest): string {
  const values = {
    name: src,
    mocktestId: test.mockTestId,
    status: test.mockTestStatus,
    submissionStatus: test.latestSubmittedStatus,
    state,
    marks: test.totalMarks,
    myMarks: test.latestAttemptScore,
    duration: test.mockTestDuration,
    totalQuestions: test.totalQuestions,
    retakes: test.currentRetakeCount,
    myFirstAttemptMarks: test.firstAttemptScore,
    firstAttemptSubmissionStatus: test.firstSubmittedStatus,
    firstAttemptIsUnderEvaluation: test.firstAttemptIsUnderEvaluation,
    secondAttemptIsUnderEvaluation: test.secondAttemptIsUnderEvaluation,
    scheduleStartDate: test.scheduleStartDate,
    scheduleEndDate: test.scheduleEndDate,
    resultScheduleTime: test.resultScheduleTime,
    mockTestType: test.mockTestType,
    maxRetakesAllowed: test.maxRetakesAllowed,
  };
  const pairs = Object.entries(values).map(([key, value]) => `${key}=${encodeURIComponent(String(value))}&`);
  return `${test.mockTestId}.test?${pairs.join("")}`;
}

type Tests = ReadonlyMap<number, MockTest>;

/**
 * A product's tests by the resource id that slides contain. If several tests have the same id, the first one
 * counts.
 */
export const testsForSlides = ({ mockTestDetails, mockTestIds }: MockTests): Tests =>
  new Map(
    mockTestIds.map((id) => [mockTestDetails[id].resourceQuizId, mockTestDetails[id]] as const).reverse(),
  );

/**
 * Encodes a test and the learner's attempts in the file name of the test's slide. `readTestSlideName` decodes them.
 */
export function testSlideNameOf(slide: SlideAnswer, tests: Tests): string {
  const test = slide.state === SlideState.READY ? tests.get(Number(slide.url)) : undefined;
  return test ? nameOf(slide, test) : NO_TEST;
}

/** In a test slide's file name, the title stands before this text, and all other values follow it. */
const AFTER_NAME = "&mocktestId=";

/**
 * Parses the values in a test slide's file name. A missing date is the text "null". Returns an empty object if the
 * slide has no test. The name is split at the last separator, because an unencoded title may contain the same text.
 */
export function readTestSlideName(fileName: string): Record<string, string> {
  const query = fileName.slice(fileName.indexOf(".test?") + 6);
  const end = query.lastIndexOf(AFTER_NAME);
  if (end < 0 || !fileName.includes(".test?")) return {};
  const values = query
    .slice(end + 1)
    .split("&")
    .flatMap((pair) => {
      const [key, value] = pair.split("=");
      return key && value !== undefined ? [[key, safeDecodeURIComponent(value)]] : [];
    });
  const name = safeDecodeURIComponent(query.slice(0, end).replace(/^name=/, ""));
  return { name, ...Object.fromEntries(values) };
}
