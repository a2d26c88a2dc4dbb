/*
 * Holds the state of the open test and changes it in response to navigation, server replies and
 * the learner's actions. The reducer first lets validateResponse reject replies, then looks up the
 * action type in the changes table and merges the returned fields into the state. Most of the work
 * is delegated to the steps, which return partial states. The new screen state and fetch status
 * then determine, through the reactors, which request follows, so a test moves forward by
 * alternating between the two.
 */
import { fetchStatus, notifications, navigatorScreens as screens } from "@/core/constants";
import {
  testActions as actions,
  explanationAction,
  LESSON_PLAYER_QUIZ_STATE,
  testPlayerState as states,
  userActions,
} from "@/core/quiz";
import { type Action, type Changes, changeBy } from "@/core/store";
import { coursesActions } from "@/courses";
import type { NavigationChange } from "@/navigation";
import type { QuestionsAnswer } from "./records/answers";
import { DefaultTestData } from "./records/initial";
import type { TestData } from "./records/models";
import * as answering from "./steps/answering";
import { exitQuiz, testSubmitted } from "./steps/ending";
import * as explanation from "./steps/explanation";
import { type RouteParams, setTestInfo, setTestPlayerMode, setUserTestInfo } from "./steps/opening";
import { setQuestions } from "./steps/questions";
import * as screen from "./steps/screenStates";
import { setSectionInfo } from "./steps/sections";
import { setSolutionStates } from "./steps/solutions";

const { IDLE, IN_PROGRESS, FAILED } = fetchStatus;
/**
 * Ends the quiz inside a lesson. The reactors then stop requesting data for it on the lesson
 * screen.
 */
const idle = { currentLessonPlayerQuizState: LESSON_PLAYER_QUIZ_STATE.IDLE };
const players: readonly string[] = [screens.TEST_PLAYER, screens.TEST_SOLUTION_PLAYER];

/** Resets the state when the learner opens a test. Navigation to other screens keeps the test. */
function moveOn(state: TestData, change: NavigationChange): Partial<TestData> {
  const { currentScreen, prevScreen, params = {}, isForwardNavigation } = change;
  // Coming back from an explanation must not reset the test, since that would lose the questions
  // and answers on screen.
  const isFromExplanation = prevScreen === screens.TEST_EXPLAINATION;
  if (players.includes(currentScreen) && !isFromExplanation) {
    const initial = DefaultTestData();
    // Only an explicit false counts as going back. If the direction is unknown, the test is
    // treated as newly opened.
    const isReturning = isForwardNavigation === false;
    // Route parameters can be text, so "12" becomes 12. A missing or unreadable id becomes 0.
    const currentLessonId = Number(params.lessonId) || 0;
    // The order matters: the mode from the route replaces the defaults, and the last two fields
    // replace both.
    return { ...initial, ...setTestPlayerMode(initial, params as RouteParams), currentLessonId, isReturning };
  }
  // Returning from the PDF viewer to an explanation keeps the selected question and what is
  // already loaded for it.
  if (currentScreen !== screens.TEST_EXPLAINATION || prevScreen === screens.STANDALONE_PDF_PLAYER)
    return idle;
  return { answerExplanationState: explanation.setSelectedQuestion(state, params.id as number) };
}

/**
 * Fetches a new signed URL before reading the saved answers again. If the old URL has expired, the storage
 * responds as if no answers were saved.
 */
const retry = ({ screenState }: TestData): Partial<TestData> => ({
  fetchStatus: IDLE,
  ...(screenState === states.RESTORE_AUTOSAVES && { screenState: states.FETCH_SIGNED_URL }),
});

function takeQuestions(state: TestData, { response }: { response: QuestionsAnswer }): Partial<TestData> {
  const questions = setQuestions(state, response);
  // Returns the failure alone. Adding the next screen state would move the test on without
  // questions.
  if (questions.fetchStatus === FAILED) return questions;
  return {
    ...questions,
    ...screen.setTestPlayerStates(state),
    ...(response.question_paper && { questionPaperURL: response.question_paper }),
  };
}

/**
 * Each function receives the state and the action and returns only the fields that change. Where
 * several results are spread, the later one wins for a field that both contain.
 */
const changes: Changes<TestData, Partial<TestData>> = {
  [notifications.NAVIGATION_CHANGED]: moveOn,
  // Uses the screen state from the action, unlike the server replies below, which go on from the
  // current state.
  [actions.CHANGE_TESTPLAYER_STATE]: (_, { payload, nextScreenStateAndMessageObject: next }) =>
    screen.setTestPlayerStates(payload, next),
  // A time is stored because it differs for each request, whereas a flag would already be set the
  // second time.
  [actions.HIDE_KEYBOARD]: () => ({ hideKeyBoardTimeStamp: Date.now() }),
  [actions.REQUESTING_DATA]: (_, { lastFetchId }) => screen.setFetchProgress(lastFetchId),
  // Both steps receive the state from before this response, so setSectionInfo can't rely on the
  // new testInfo.
  [actions.TEST_INFO_SUCCESS]: (state, { response }) => ({
    ...setTestInfo(state, response),
    sections: setSectionInfo(state, response),
  }),
  [actions.START_TEST_SUCCESS]: (state, { response }) => ({
    ...setUserTestInfo(state, response),
    ...screen.setTestPlayerStates(state),
  }),
  [actions.QUESTIONS_API_SUCCESS]: takeQuestions,
  // The next screen state is calculated from the state with the restored data merged in, because
  // the old state doesn't contain it yet.
  [actions.AUTOSAVE_FETCH_SUCCESS]: (state, { response }) => ({
    ...response,
    ...screen.setFetchSuccess(),
    ...screen.setTestPlayerStates({ ...state, ...response }),
  }),
  // Ignores the URL if it was requested for another test.
  [actions.SIGNED_URL_FETCH_SUCCESS]: (state, { signedUrl, lastFetchId }) =>
    state.screenState === states.FETCH_SIGNED_URL && (!lastFetchId || lastFetchId === state.lastFetchId)
      ? { signedUrl, ...screen.setTestPlayerStates(state) }
      : {},
  [actions.FETCHING_FAILED]: (_, { error }) => screen.setError(error),
  [userActions.USER_RETRY]: retry,
  [userActions.MARK_QUESTION]: (_, { payload }) => answering.updateQuestionMarking(payload),
  [userActions.VIEW_SOLUTION]: (state, { payload }) => answering.setToSolutionMode(state, payload),
  [userActions.ANSWER_ADD_UPDATE]: (_, { payload }) => answering.myAnswerUpdate(payload),
  [userActions.USER_VISITED]: (_, { payload }) => answering.userVisitedQuestion(payload),
  [actions.TEST_SUBMIT_REQUESTED]: () => screen.setSubmissionState(),
  [actions.TEST_SUBMIT_REQUESTED_FOR_OFFLINE_QUIZ]: (_, { payload }) => ({ answerSheetURL: payload }),
  [actions.TEST_PAUSE_REQUESTED]: () => screen.setPauseState(),
  // The step receives a fresh default state along with the current one, so it can choose what
  // survives the submission.
  [actions.TEST_SUBMIT_API_SUCCESS]: (state, { response }) =>
    testSubmitted(state, DefaultTestData(), response),
  [actions.SET_SELECTED_SECTION_ORDER]: (_, { orderArray }) => ({ sectionOrder: orderArray }),
  [actions.TEST_PAUSE_SUCCESS]: exitQuiz,
  [actions.SET_NEXT_SCREEN_STATE]: (state, { data }) => screen.setNextScreenState(state, data),
  [actions.SOLUTION_API_SUCCESS]: (state, { response }) => setSolutionStates(state, response),
  // The explanation has its own fetch status. Loading one therefore doesn't hold back the requests
  // of the test itself.
  [explanationAction.EXPLANATION_API_REQUEST]: ({ answerExplanationState }) => ({
    answerExplanationState: { ...answerExplanationState, fetchStatus: IN_PROGRESS },
  }),
  [explanationAction.EXPLANATION_API_SUCCESS]: (state, { response }) => ({
    answerExplanationState: explanation.setExplainationContenSignedUrl(state, response),
  }),
  [explanationAction.EXPLANATION_API_FAILURE]: (state, { error }) => ({
    answerExplanationState: explanation.setExplainationError(state, error),
  }),
  // Opens a test without a change of screen, so it repeats the reset that moveOn does for
  // navigation. No lesson id is kept, and isReturning stays unset.
  [actions.START_TEST_PLAYER_FROM_PLAYER]: (_, { params }) => {
    const initial = DefaultTestData();
    return { ...initial, ...setTestPlayerMode(initial, params), currentLessonId: undefined };
  },
  [actions.SET_QUIZ_ACTION_IN_LESSON_PLAYER]: (_, { quizAction }) => ({
    currentLessonPlayerQuizState: quizAction,
  }),
  // The quiz belongs to the lesson that was left, so it must not stay active in the next one.
  [coursesActions.LESSON_CHANGED]: () => idle,
  [actions.SET_SELECTED_QUESTION]: (state, { params }) => ({
    answerExplanationState: explanation.setSelectedQuestion(state, params.id),
  }),
  [actions.SET_IS_VIEWING_ANSWER_EXPLAINATION]: (_, { params }) => ({
    isViewingAnswerExplaination: params.viewingStatus,
  }),
  // The duration is in seconds. Before the test's details are loaded, testInfo is null and stays
  // null. The end time isn't changed here.
  [actions.UPDATE_REMAINING_DURATION]: ({ testInfo }, { duration }) => ({
    testInfo: testInfo && { ...testInfo, remainingDuration: duration },
  }),
  [actions.RESET_SECTION_USER_ANSWERS]: (state, { sectionIds }) =>
    answering.resetUserAnswer(state, sectionIds),
};

export function reducer(state: TestData = DefaultTestData(), action: Action): TestData {
  // Many actions don't belong to a request and have no such id, which gives undefined.
  const replied = "lastFetchId" in action ? action.lastFetchId : undefined;
  // Must come before the lookup, so that a rejected reply can't change anything. The same state
  // object is returned, which tells listeners that nothing has changed.
  if (!screen.validateResponse(action.type, state.lastFetchId, replied)) return state;
  const change = changeBy(changes, state, action);
  // The merge is shallow: a nested object such as testInfo or answerExplanationState replaces the
  // old one completely, so each change must return it whole. An unknown action keeps the same
  // state object.
  return change ? { ...state, ...change } : state;
}
