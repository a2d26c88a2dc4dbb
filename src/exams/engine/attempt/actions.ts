/*
 * Turns the learner's steps in a test into store actions and passes answers on to autosave.
 * Creators made with `tell` just dispatch, while the others read the `testplayer` state because
 * their payload or their choice of action depends on it. An answer is saved silently on each
 * input, and again through `save` when `doUserVisited` runs, where a failure is shown and logged.
 * Both paths read the answer after their dispatch, so the reducer must have stored it by then.
 */
import { notifications } from "@/core/constants";
import { crashReporter } from "@/core/log";
import {
  testActions as actions,
  LESSON_PLAYER_QUIZ_STATE,
  testPlayerState as states,
  userActions,
} from "@/core/quiz";
import { showToast } from "@/core/services";
import type { Action, ActionContext, Bundle } from "@/core/store";
import { autosave } from "./autosave/restore";
import type { UserAnswer } from "./records/models";

/** Creates an action creator that only dispatches an action, without sending a request. */
const tell =
  <Args extends unknown[]>(toAction: (...args: Args) => Action) =>
  (...args: Args) =>
  ({ dispatch }: Pick<ActionContext, "dispatch">) =>
    void dispatch(toAction(...args));

/**
 * Swallows the rejection of a background save, which would otherwise surface as an unhandled
 * promise rejection.
 */
const ignore = () => undefined;

/**
 * Handles a failed save itself, because `doUserVisited` doesn't wait for the promise.
 */
async function save(answer: UserAnswer, questionId: number, sectionId?: number): Promise<void> {
  try {
    await autosave.saveAnswer(answer, questionId, sectionId);
  } catch (error) {
    showToast("Network Error: Your answers aren't being saved.");
    // The default applies only if the error has no `waiting` field, so a count of 0 is still
    // logged as "0 wait" and not as "none wait".
    const { waiting = "none" } = error as { waiting?: number };
    // Names the question and the section but leaves out the content of the answer.
    crashReporter.notify(
      new Error(`An answer was not saved: ${waiting} wait, question ${questionId}, section ${sectionId}`),
    );
  }
}

export const creators = {
  doResetSectionAnswers: tell((sectionIds) => ({ type: actions.RESET_SECTION_USER_ANSWERS, sectionIds })),
  doStartTestPLayer: tell((mode, id, testAction, resultType) => ({
    type: actions.START_TEST_PLAYER_FROM_PLAYER,
    params: { mode, id, resultType, testAction },
  })),
  doSetSelectedQuestionForExplaination: tell((id = 0) => ({
    type: actions.SET_SELECTED_QUESTION,
    params: { id },
  })),
  doUpdateRemainingDuration: tell((duration) => ({ type: actions.UPDATE_REMAINING_DURATION, duration })),
  doSetScreenState: tell((viewingStatus = false) => ({
    type: actions.SET_IS_VIEWING_ANSWER_EXPLAINATION,
    params: { viewingStatus },
  })),
  doRequestSubmitFromPLayer: tell(() => ({ type: actions.TEST_SUBMIT_REQUESTED })),
  doChangeQuizStateInLessonPLayer:
    (quizAction) =>
    ({ dispatch, getState }) => {
      const courseId = getState().testplayer.testInfo?.courseId;
      // The course data expires only when the quiz goes back to IDLE and its test belongs to a
      // course. The quiz action below is dispatched in either case.
      if (quizAction === LESSON_PLAYER_QUIZ_STATE.IDLE && courseId)
        dispatch({ type: notifications.DATA_EXPIRED, courseIds: [courseId] });
      dispatch({ type: actions.SET_QUIZ_ACTION_IN_LESSON_PLAYER, quizAction });
    },
  doChangeScreenState:
    (next) =>
    ({ dispatch, getState }) =>
      void dispatch({
        type: actions.CHANGE_TESTPLAYER_STATE,
        payload: getState().testplayer,
        nextScreenStateAndMessageObject: next,
      }),
  doHideKeyBoard: tell(() => ({ type: actions.HIDE_KEYBOARD })),
  doSetNextScreen: tell((data) => ({ type: actions.SET_NEXT_SCREEN_STATE, data })),
  doSetSelectedSectionOrder: tell((orderArray) => ({ type: actions.SET_SELECTED_SECTION_ORDER, orderArray })),
  doTestRetry: tell(() => ({ type: userActions.USER_RETRY })),
  // The payload includes the answers by question id as they are before the mark is applied.
  doMarkForReview:
    ({ id, totalInactiveSecondsForCurrentQuestion }) =>
    ({ dispatch, getState }) =>
      void dispatch({
        type: userActions.MARK_QUESTION,
        payload: {
          id,
          options: { totalInactiveSecondsForCurrentQuestion },
          data: getState().testplayer.userAnswersbyId,
        },
      }),
  doViewSolution: tell(({ id }) => ({ type: userActions.VIEW_SOLUTION, payload: { id } })),
  doMyAnswerUpdate:
    (options) =>
    ({ dispatch, getState }) => {
      // `data` is the map from before the input. The answer to save is therefore looked up again
      // after the dispatch, or the previous one could be sent.
      const { userAnswersbyId: data, signedUrl, currentTestSectionId } = getState().testplayer;
      dispatch({ type: userActions.ANSWER_ADD_UPDATE, payload: { options, data } });
      const answer = getState().testplayer.userAnswersbyId[options.id];
      // The answer is saved immediately, because the app may be closed before the learner goes to the next question. If
      // saving fails, the learner sees an error when leaving the question.
      if (answer && signedUrl) autosave.saveAnswer(answer, options.id, currentTestSectionId).catch(ignore);
    },
  doUserVisited:
    (options) =>
    ({ dispatch, getState }) => {
      dispatch({ type: userActions.USER_VISITED, payload: { options, data: getState().testplayer } });
      // Read after the dispatch, so that what the visit changes in the answer is part of what is
      // saved.
      const { signedUrl, userAnswersbyId } = getState().testplayer;
      const { currentQuestionId: id = 0, isSolutionMode, nextSectionId } = options;
      // Without a current question the id is 0, and nothing is saved unless an answer is stored
      // under that key.
      const answer = userAnswersbyId[id];
      // In solution mode the visit is still dispatched, but no answer is written.
      if (answer && signedUrl && !isSolutionMode) void save(answer, id, nextSectionId);
    },
  doRequestSubmit: tell(() => ({ type: actions.TEST_SUBMIT_REQUESTED })),
  doRequestSubmitForOfflineQuiz: tell((payload) => ({
    type: actions.TEST_SUBMIT_REQUESTED_FOR_OFFLINE_QUIZ,
    payload,
  })),
  doRequestPauseTest:
    () =>
    ({ dispatch, getState }) => {
      // Only a test that is being taken can be paused. In any other screen state CONTINUE_REACTOR
      // goes out instead, so each call dispatches exactly one action.
      const isTaking = getState().testplayer.screenState === states.TAKING_QUIZ;
      dispatch({ type: isTaking ? actions.TEST_PAUSE_REQUESTED : notifications.CONTINUE_REACTOR });
    },
} satisfies Partial<Bundle>;
