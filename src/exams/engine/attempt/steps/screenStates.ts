import { type FetchStatus, fetchStatus } from "@/core/constants";
import {
  testActions as actions,
  quizSubmissionStatus as attempts,
  type FetchMessage,
  fetchMessage as messages,
  QUIZ_MODE,
  quizTypes,
  testPlayerState as states,
  type TestPlayerState,
} from "@/core/quiz";
import type { TestData } from "../records/models";

const { IDLE, IN_PROGRESS, SUCCESS, FAILED } = fetchStatus;

type Position = Pick<TestData, "screenState" | "testMode" | "userQuizInfo">;

/** Whether the attempt was started earlier. Its saved answers are then restored. */
export const isResumed = (attempt: TestData["userQuizInfo"]): boolean =>
  attempt?.status === attempts.INPROGRESS_QUIZ || attempt?.status === attempts.ABORTED_QUIZ;

const step = (screenState: TestPlayerState, fetchMessage: FetchMessage, status: FetchStatus = IDLE) => ({
  screenState,
  fetchMessage,
  fetchStatus: status,
});

/** The next state of the test. `next` overrides the default order. */
export function setTestPlayerStates(at: Position, next?: Partial<TestData> | null): Partial<TestData> {
  if (next) return { ...next };
  switch (at.screenState) {
    case states.INITIAL:
      return at.testMode === QUIZ_MODE.SOLUTION_MODE
        ? step(states.VIEWING_ANSWERS, messages.VIEWING_ANSWERS)
        : step(states.INSTRUCTION, messages.INSTRUCTION);
    case states.GET_USER_STATUS:
      return step(states.GETTING_QUESTIONS, messages.GETTING_QUESTIONS);
    case states.GETTING_QUESTIONS:
      return step(states.FETCH_SIGNED_URL, messages.AUTOSAVE_INITIATING);
    case states.FETCH_SIGNED_URL:
      return isResumed(at.userQuizInfo)
        ? step(states.RESTORE_AUTOSAVES, messages.RESTORE_AUTOSAVES)
        : { screenState: states.TAKING_QUIZ, fetchStatus: SUCCESS };
    case states.RESTORE_AUTOSAVES:
      // Even if the time is up, the app doesn't submit the test here. The web page that shows the test submits it,
      // because only this page has the answers.
      return { screenState: states.TAKING_QUIZ };
    default:
      return step(states.INVALID_STATE, messages.INVALID_STATE);
  }
}

export interface NextScreen {
  screen?: TestPlayerState;
  message?: FetchMessage;
  status?: FetchStatus;
}

export function setNextScreenState(state: TestData, { screen, message, status }: NextScreen) {
  return {
    screenState: screen || state.screenState,
    fetchMessage: screen ? (message ?? messages.LOADING_QUIZ) : state.fetchMessage,
    fetchStatus: status || state.fetchStatus,
  };
}

export const setSubmissionState = (isTimeOver = false) =>
  step(states.SUBMITTING, isTimeOver ? messages.TIME_OVER_SUBMIT : messages.SUBMITTING);
export const setPauseState = () => step(states.PAUSE_INITIATED, messages.SUBMITTING);
export const setTestPlayerInitialState = () => ({ screenState: states.INSTRUCTION, fetchStatus: IDLE });
export const setFetchProgress = (lastFetchId: number) => ({ fetchStatus: IN_PROGRESS, lastFetchId });
export const setFetchSuccess = () => ({ fetchStatus: SUCCESS });

/** An error whose title names the action that has failed. */
export interface NamedFailure {
  errorCode: number | string;
  head: string;
  errorMessage: string;
}

export const setError = ({ errorCode, head, errorMessage }: NamedFailure) => ({
  fetchStatus: FAILED,
  error: { errorCode, errorHead: head, errorMessage },
});

/** Whether the test starts with an acknowledgement screen. Only tests of one type have this screen. */
export const isAcknowledgemetScreenRequired = (testType?: number): boolean => testType === quizTypes.KESTRA;

const REPLIES: readonly string[] = [
  actions.FETCHING_FAILED,
  actions.TEST_INFO_SUCCESS,
  actions.START_TEST_SUCCESS,
  actions.QUESTIONS_API_SUCCESS,
  actions.AUTOSAVE_FETCH_SUCCESS,
  actions.TEST_SUBMIT_API_SUCCESS,
  actions.SOLUTION_API_SUCCESS,
  actions.TEST_PAUSE_SUCCESS,
];

/** Whether an action may be applied. Responses to anything but the latest request are ignored. */
export const validateResponse = (type: string, current: number, replied?: number): boolean =>
  !REPLIES.includes(type) || !replied || replied === current;
