import { fetchStatus } from "@/core/constants";
import { fetchMessage as messages, testPlayerState as states, testExitType } from "@/core/quiz";
import type { UserQuizAnswer } from "../records/answers";
import type { TestData } from "../records/models";
import { readProgress, withTimeLeft } from "./opening";
import { setSectionInfo } from "./sections";

/**
 * State after a submission. If sections are submitted one by one, the next section follows, otherwise the test ends.
 */
export function testSubmitted(
  state: TestData,
  initial: TestData,
  { user_quiz: attempt }: { user_quiz?: UserQuizAnswer },
): Partial<TestData> {
  // Ignores the response if the learner has left the test or opened another one in the meantime.
  if (attempt?.id && attempt.id !== state.userQuizInfo?.id) return {};
  const { currentLessonPlayerQuizState, testId, answerSheetURL } = state;
  if (!attempt?.quiz_section_id) {
    const kept = { currentLessonPlayerQuizState, testId, answerSheetURL };
    return { ...initial, ...kept, endOfTest: testExitType.SUBMISSION_DONE };
  }
  const progress = readProgress(attempt.submitted_sections);
  const sent = progress.sections ?? state.sections.allIds.map((id) => state.sections.byId[id]);
  const testInfo = withTimeLeft(state.testInfo, progress.remaining);
  return {
    questionsById: {},
    questionIds: [],
    userAnswersbyId: {},
    sections: setSectionInfo(state, { sections: sent }, true),
    currentTestSectionId: attempt.quiz_section_id,
    screenState: states.GETTING_QUESTIONS,
    fetchMessage: messages.GETTING_QUESTIONS,
    fetchStatus: fetchStatus.IDLE,
    currentQuestionIndex: 0,
    testInfo: testInfo && { ...testInfo, initialSlideValue: 0 },
  };
}

export const exitQuiz = () => ({ endOfTest: testExitType.EXIT_BACK });
