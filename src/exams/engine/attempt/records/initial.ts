/*
 * Builds the state with which the reducer starts and to which it returns when a test is opened.
 * Because DefaultTestData is a function, each call creates new maps and lists, so one test can't
 * inherit the entries of another.
 */
import { fetchStatus } from "@/core/constants";
import { EnrollmentState } from "@/core/enums";
import {
  fetchMessage,
  LESSON_PLAYER_QUIZ_STATE,
  QUIZ_MODE,
  RESULT_TYPE,
  testExitType,
  testPlayerState,
} from "@/core/quiz";
import type { TestData, TestError } from "./models";

/**
 * Both the test and its explanation refer to this same object, so an error must replace it, not
 * write into it.
 */
const noError: TestError = { errorCode: 0, errorHead: "", errorMessage: "" };
/**
 * Also shared between states. Adding slides to it directly would make them appear in each later
 * default state.
 */
export const noSlides = { slides: { slideDetails: {}, slideIds: [] }, contentSignedUrl: "" };

/** State while no test is open. */
export const DefaultTestData = (): TestData => ({
  userEnrollmentType: EnrollmentState.INVALID,
  userEnrollmentExpiryDate: null,
  screenState: testPlayerState.INITIAL,
  fetchMessage: fetchMessage.INITIAL,
  fetchStatus: fetchStatus.IDLE,
  error: noError,
  questionsById: {},
  questionIds: [],
  sections: { byId: {}, allIds: [] },
  userAnswersbyId: {},
  testInfo: null,
  startTimeStamp: null,
  urlToken: "",
  testId: 0,
  currentTestSectionId: 0,
  currentQuestionIndex: 0,
  testMode: QUIZ_MODE.TAKE_MODE,
  userQuizInfo: null,
  endOfTest: testExitType.NONE,
  resultType: RESULT_TYPE.LATEST,
  qid: null,
  sectionOrder: [],
  sectionRules: {},
  answerExplanationState: {
    fetchStatus: fetchStatus.IDLE,
    error: noError,
    explainationDetails: noSlides,
    selectedQuestionId: 0,
  },
  signedUrl: "",
  hideKeyBoardTimeStamp: 0,
  lastFetchId: 0,
  currentLessonPlayerQuizState: LESSON_PLAYER_QUIZ_STATE.IDLE,
  isViewingAnswerExplaination: false,
  answerSheetURL: null,
  questionPaperURL: null,
  evaluatedAnswerSheet: null,
});
