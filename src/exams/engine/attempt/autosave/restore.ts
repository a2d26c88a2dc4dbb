import type { S3Service } from "@/core/http";
import { describeError, KvoLogger } from "@/core/log";
import { I18n } from "@/i18n";
import type { TestData } from "../records/models";
import { visit } from "../steps/questions";
import { isResumed } from "../steps/screenStates";
import { createAutosave } from "./autosave";

/** Autosave for the open test. Only one test can be open at a time. */
export const autosave = createAutosave();

const notFound = (error: unknown) => ({
  errorCode: (error as { code?: string | number })?.code ?? 0,
  head: I18n.t("test.Can_not_get_autosaved_question"),
  errorMessage: I18n.t("test.Can_not_get_autosaved_question_msg"),
});

/**
 * Restores the saved answers of an attempt that was started earlier, and the question that was open last. If the
 * answers can't be read, the promise rejects, so that the learner can't submit the attempt without these answers.
 */
export async function getAutosaveAnswer(state: TestData, service: S3Service): Promise<Partial<TestData>> {
  if (!isResumed(state.userQuizInfo)) return {};
  try {
    if (!state.signedUrl) throw new Error("The answers have no place");
    autosave.init({ csUrl: state.signedUrl, attempt: state.userQuizInfo?.id }, service);
    if (!(await autosave.isUnsubmittedTestPresent())) return {};
    await autosave.fetchAnswers();
  } catch (error) {
    KvoLogger.warn("autosave", "getAutosaveAnswer", describeError(error));
    throw notFound(error);
  }
  const last = state.questionsById[autosave.getQid() ?? 0];
  const currentTestSectionId = last?.sid ?? state.currentTestSectionId;
  const ids = state.sections.byId[currentTestSectionId]?.questionIds ?? [];
  const index = last ? Math.max(0, ids.indexOf(last.id)) : 0;
  const currentQuestionIndex = index || state.currentQuestionIndex;
  return {
    currentQuestionIndex,
    currentTestSectionId,
    userAnswersbyId: visit(autosave.processAutoSavedAnswers(state.userAnswersbyId), ids[index]),
    testInfo: state.testInfo && { ...state.testInfo, initialSlideValue: currentQuestionIndex },
  };
}
