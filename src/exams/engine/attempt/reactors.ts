/*
 * Decides which request the open test, or the explanation of one of its questions, needs next, and
 * returns it as an action description instead of sending it. Each reactor first checks the current
 * screen and then its own fetch status, so nothing is requested while the learner is elsewhere or
 * while that status isn't IDLE. For the test, nextRequest then maps the screen state to one
 * request, and data that is already present ends the fetching in several of those states.
 */
import { fetchStatus, navigatorScreens as screens } from "@/core/constants";
import { LESSON_PLAYER_QUIZ_STATE as inLesson, testPlayerState as states } from "@/core/quiz";
import { type Bundle, createSelector, type Reaction } from "@/core/store";
import type { TestData } from "./records/models";

const players: readonly (string | null)[] = [screens.TEST_PLAYER, screens.TEST_SOLUTION_PLAYER];
const shown: readonly number[] = [inLesson.TAKING_QUIZ, inLesson.VIEW_SOLUTION];

/** The next request that the test needs. Its response changes the state, which may lead to a further request. */
function nextRequest(test: TestData, userId: number): Reaction | undefined {
  const { testId, testInfo, userQuizInfo, questionIds, currentTestSectionId } = test;
  switch (test.screenState) {
    case states.INSTRUCTION:
      return testInfo ? undefined : { actionCreator: "doFetchTestInfo", args: [testId] };
    case states.GET_USER_STATUS:
      return {
        actionCreator: "doStartTest",
        args: testInfo?.sectionOrderingEnabled ? [testId, test.sectionOrder] : [testId],
      };
    case states.GETTING_QUESTIONS: {
      // Before an attempt is known, both ids are sent as 0. The defaults replace undefined but not
      // null.
      const { id = 0, randomizationQuestionPaperSetId: set = 0 } = userQuizInfo ?? {};
      return questionIds.length
        ? undefined
        : { actionCreator: "doFetchQuestions", args: [testId, id, currentTestSectionId, set] };
    }
    case states.FETCH_SIGNED_URL:
      return { actionCreator: "doFetchQuizSignedUrl", args: [userId] };
    case states.RESTORE_AUTOSAVES:
      // The condition is the reverse of the one for fetching questions: saved answers are
      // requested only once there are questions they can belong to.
      return questionIds.length ? { actionCreator: "doFetchAutosavedAnswers" } : undefined;
    case states.VIEWING_ANSWERS:
      return questionIds.length
        ? undefined
        : { actionCreator: "doFetchSolutions", args: [testId, test.resultType] };
    case states.SUBMITTING:
      return { actionCreator: "doSubmitTest" };
    case states.PAUSE_INITIATED:
      return { actionCreator: "doPauseTest" };
    default:
      return undefined;
  }
}

export const reactors: Pick<Bundle, "reactShouldFetchTestData" | "reactShouldFetchAnswerExplaination"> = {
  reactShouldFetchTestData: createSelector(
    "selectCurrentTestPlayerRaw",
    "selectSharedUserId",
    "selectNavigationCurrentScreen",
    (test, userId, screen) => {
      const isInLesson =
        screen === screens.LESSON_PLAYER && shown.includes(test.currentLessonPlayerQuizState);
      if (!players.includes(screen) && !isInLesson) return undefined;
      // A failed request also leaves the status different from IDLE, so it isn't repeated until
      // the learner's retry sets the status back to IDLE.
      return test.fetchStatus === fetchStatus.IDLE ? nextRequest(test, userId) : undefined;
    },
  ),
  reactShouldFetchAnswerExplaination: createSelector(
    "selectAnswerExplaiationFetchStatus",
    "selectSelectedQuestion",
    "selectTestId",
    "selectNavigationCurrentScreen",
    "selectIsViewingAnswerExplaination",
    "selectCurrentLessonPlayerQuizState",
    (status, questionId, testId, screen, isViewing, quizState) => {
      const isAlways = screen === screens.TEST_EXPLAINATION || screen === screens.TEST_PLAYER;
      const isInLesson = screen === screens.LESSON_PLAYER && shown.includes(quizState);
      // In the test player and on the explanation screen, a selected question is enough. Among
      // solutions, the learner must also have opened the explanation, otherwise moving through the
      // questions would load one for each.
      const isHere = isAlways || (isViewing && (screen === screens.TEST_SOLUTION_PLAYER || isInLesson));
      // An id of 0, as in the initial state, counts as no question or no test.
      return isHere && status === fetchStatus.IDLE && questionId && testId
        ? { actionCreator: "doFetchAnswerExplaination", args: [testId, questionId] }
        : undefined;
    },
  ),
};
