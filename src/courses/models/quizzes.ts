/*
 * Shapes of the tests and coding challenges of a course, each held together with the learner's
 * first and latest attempt. Both kinds come as a record keyed by id plus a list of ids, so that
 * code walks the list and looks up each entry. Section and series totals are separate shapes
 * without any ids, so whoever holds them has to know what they belong to.
 */
import type { CodeSubmittedStatus, MockTestStatus, TestSubmittedStatus } from "@/core/enums";
import type { DripData, PlatformTime } from "./times";

/** A test with the learner's attempts. In the names of members, "second attempt" means the latest attempt. */
export interface MockTest {
  mockTestId: number;
  resourceQuizId: number;
  mockTestTitle: string | null;
  mockTestDuration: number;
  mockTestStatus: MockTestStatus;
  mockTestType: unknown;
  difficultyLevel: unknown;
  /**
   * `FindMockTestStatus` takes a null start as already started and a null end as open without
   * limit.
   */
  scheduleStartDate: PlatformTime | null;
  scheduleEndDate: PlatformTime | null;
  /** When the result is published. Null once this time has passed. */
  resultScheduleTime: PlatformTime | null;
  /**
   * A value here doesn't by itself mean that the test is locked: `isReleased` inside it tells
   * that.
   */
  unlocksAt: DripData | null;
  totalMarks: number;
  totalQuestions: number;
  maxRetakesAllowed: number;
  currentRetakeCount: number;
  totalTimeSpent: number;
  quizConfig: Record<string, unknown> | null;

  firstSubmittedStatus: TestSubmittedStatus;
  firstAttemptScore: number;
  firstAttemptPercent: number;
  firstAttemptAccuracy: number;
  firstAttemptSpeed: number;
  firstAttemptAvgSpeed: number;
  firstAttemptRelativeSpeed: number;
  firstAttemptIsUnderEvaluation: boolean;
  firstAttemptIsUnderRevaluation: boolean;

  /**
   * The latest attempt is spread over two prefixes, `latest` for status and figures and
   * `secondAttempt` for the evaluation flags. `firstAttemptAvgSpeed` has no counterpart here.
   */
  latestSubmittedStatus: TestSubmittedStatus;
  latestAttemptScore: number;
  latestAttemptPercent: number;
  latestAttemptAccuracy: number;
  latestAttemptSpeed: number;
  latestAttemptRelativeSpeed: number;
  secondAttemptIsUnderEvaluation: boolean;
  secondAttemptIsUnderRevaluation: boolean;
}

/**
 * JavaScript lists integer keys in ascending order, so only `mockTestIds` can carry another order.
 * An id without an entry in the record reads as undefined at runtime.
 */
export interface MockTests {
  mockTestDetails: Record<number, MockTest>;
  mockTestIds: number[];
}

/** A coding challenge with the learner's attempts. */
export interface CodeChallenge {
  codeId: number;
  title: string;
  language: string;
  codeDuration: number;
  totalMarks: number;
  contentType: unknown;
  contentId: number;
  maxRetakesAllowed: number;
  status: string;
  currentAttempt: number;
  firstAttemptScore: number;
  firstAttemptStatus: CodeSubmittedStatus;
  firstAttemptStartTime: PlatformTime | null;
  firstAttemptSubmittedTime: PlatformTime | null;
  /**
   * May be absent, and has to be narrowed before use because its type is unknown.
   */
  firstAttemptResult?: unknown;
  latestAttemptScore: number;
  latestAttemptStatus: CodeSubmittedStatus;
  latestAttemptStartTime: PlatformTime | null;
  latestAttemptSubmittedTime: PlatformTime | null;
  latestAttemptResult?: unknown;
}

export interface CodeChallenges {
  codeChallengeDetails: Record<number, CodeChallenge>;
  codeChallengeIds: number[];
}

/** Aggregated results of a section's tests. */
export interface TopicAnalytics {
  totalTestCount: number;
  totalTestCompleted: number;
  totalTestEvaluated: number;
  avgPercent: number;
  accuracy: number;
  speed: number;
  userAvgPercent: number;
  userAvgSpeed: number;
  userAvgAccuracy: number;
  userLatestAvgPercent: number;
  userLatestAvgAccuracy: number;

  totalTimeSpent: number;
  relativeSpeed: number;
}

/** Totals over all tests of a series. */
export interface TestSeriesStats {
  totalMocks: number;
  totalQuestions: number;
  totalMinutes: number;
}
