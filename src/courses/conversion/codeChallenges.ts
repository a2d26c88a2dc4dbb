/*
 * Converts the coding challenges of a product into a lookup by id plus a list of ids, and flattens
 * the learner's attempts into fields for the first and the latest one. The list keeps the order of
 * the response, which the lookup can't do because JavaScript sorts integer keys.
 */
import { CodeSubmittedStatus } from "@/core/enums";
import type { CodeChallenge, CodeChallenges } from "../models/quizzes";
import type { PlatformTime } from "../models/times";
import { toNumber } from "./figures";

interface CodeRunAnswer {
  score?: number | string | null;
  status?: CodeSubmittedStatus;
  start_time?: PlatformTime;
  submitted_time?: PlatformTime;
  result?: unknown;
  attempt?: number;
}

export interface CodeAnswer {
  id: number;
  title: string;
  language: string;
  duration: number;
  marks: number;
  content_type: unknown;
  content_id: number;
  max_retakes: number;
  status: string;
  user_code_executions?: CodeRunAnswer[] | null;
}

/**
 * Stands in for the status of an attempt that doesn't exist.
 */
const { NOT_ATTEMPTED } = CodeSubmittedStatus;

/** Only the first two attempts are read. The second one is treated as the latest, even if there are more. */
export function setUserCodeExecutions({
  user_code_executions: runs,
}: Pick<CodeAnswer, "user_code_executions">) {
  // The order of the runs matters, because position alone decides which attempt is the first.
  const [first, second] = runs ?? [];
  // With a single run of score "5" and attempt 1, the first score is 5, the latest score is 0,
  // currentAttempt is 1 and the latest status is NOT_ATTEMPTED. Without runs, the two result keys
  // are absent altogether.
  return {
    firstAttemptScore: toNumber(first?.score),
    latestAttemptScore: toNumber(second?.score),
    currentAttempt: second?.attempt ?? first?.attempt ?? 0,
    firstAttemptStatus: first?.status ?? NOT_ATTEMPTED,
    latestAttemptStatus: second?.status ?? NOT_ATTEMPTED,
    firstAttemptStartTime: first?.start_time ?? null,
    firstAttemptSubmittedTime: first?.submitted_time ?? null,
    latestAttemptStartTime: second?.start_time ?? null,
    latestAttemptSubmittedTime: second?.submitted_time ?? null,
    ...(first && { firstAttemptResult: first.result, latestAttemptResult: second?.result }),
  };
}

const toChallenge = (code: CodeAnswer): CodeChallenge => ({
  codeId: code.id,
  title: code.title,
  language: code.language,
  codeDuration: code.duration,
  totalMarks: code.marks,
  contentType: code.content_type,
  contentId: code.content_id,
  maxRetakesAllowed: code.max_retakes,
  status: code.status,
  ...setUserCodeExecutions(code),
});

/**
 * If an id occurs twice, the lookup keeps the later challenge while the list contains the id
 * twice. Null gives an empty lookup and an empty list.
 */
export const setCodeChallengeDetails = (codes?: readonly CodeAnswer[] | null): CodeChallenges => ({
  codeChallengeDetails: Object.fromEntries((codes ?? []).map((code) => [code.id, toChallenge(code)])),
  codeChallengeIds: (codes ?? []).map(({ id }) => id),
});
