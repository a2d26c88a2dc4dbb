/*
 * Declares what the test player adds to the app's store: its state, the values of its selectors,
 * its messages and its actions. The declarations extend global interfaces, so code that uses the
 * store gets these types without importing them from here. Requests that load a test answer with
 * messages that carry a `lastFetchId` next to the server's response. Everything here is a type and
 * is erased at compile time, so a change affects type checking but not what runs.
 */
import type { FetchStatus } from "@/core/constants";
import type {
  testActions as actions,
  explanationAction,
  FetchMessage,
  LessonPlayerQuizState,
  QuizMode,
  ResultType,
  TestExitType,
  TestPlayerState,
  userActions,
} from "@/core/quiz";
import type { Bare } from "@/core/store";
import type {
  AttemptAnswer,
  QuestionsAnswer,
  SolutionsAnswer,
  TestInfoAnswer,
  UserQuizAnswer,
} from "./records/answers";
import type {
  Answers,
  ExplanationState,
  Question,
  SectionRules,
  Sections,
  TestData,
  TestError,
  TestInfo,
  UserQuizInfo,
} from "./records/models";
import type { AnswerUpdate, Visit } from "./steps/answering";
import type { RouteParams } from "./steps/opening";
import type { NamedFailure, NextScreen } from "./steps/screenStates";

/** Limits how many questions of one type and mark count towards the score of a section. */
export interface QuestionRule {
  /** Maximum number of questions of this type and mark that count towards the score. 0 means no limit. */
  qCount: number;
  /**
   * Can be text or a number, so a strict comparison of two marks needs both in one form first: "2"
   * and 2 aren't equal.
   */
  qMark: string | number;
  qType: number;
  totalQCount: number;
}

/** Identifies the request, so that responses to older requests are ignored. */
type Stamped = { lastFetchId: number };
/**
 * The stamp sits beside `response`, not inside it, so it can be compared without looking at the
 * server's data.
 */
type Reply<Answer> = Stamped & { response: Answer };

/**
 * The imports make this a module, so without `global` these interfaces would be local and wouldn't
 * merge with those of the store.
 */
declare global {
  interface StoreStates {
    testplayer: TestData;
  }
  // Lists the value that each selector returns. On the store they are called as methods, for
  // example `app.selectTestId()`.
  interface TestSelectors {
    selectCurrentTestPlayerRaw: TestData;
    selectTestPlayerLessonId: number | undefined;
    selectCurrentScreenState: TestPlayerState;
    selectUserEnrollmentType: number;
    selectUserEnrollmentExpiryDate: string | null;
    /**
     * Can be null, so check it before use. `getAutosaveAnswer` refuses to restore a resumed
     * attempt when the state holds no signed URL.
     */
    selectCurrentQuizSignedUrl: string | null;
    selectTestFetchMessage: FetchMessage;
    selectTestFetchState: FetchStatus;
    selectTestError: TestError;
    selectTestId: number;
    selectCurrentTestSectionId: number;
    selectTestMode: QuizMode;
    selectUrlToken: string;
    selectTestInfo: TestInfo | null;
    selectSections: Sections;
    /**
     * Keyed by question id, so it doesn't keep the order of the test: JavaScript lists the integer
     * keys 11 and 12 in ascending order even if 12 comes first. Take the order from
     * `selectAllQuestionIds`.
     */
    selectQuestions: Record<number, Question>;
    selectQuestionPaperURL: string | null;
    selectAnswerSheetURL: string | null;
    selectEvaluatedAnswerSheet: string | null;
    selectAllQuestionIds: number[];
    /**
     * Keyed by question id, like the questions.
     */
    selectUserAnswer: Answers;
    selectUserQuizInfo: UserQuizInfo | null;
    selectEndOfTest: TestExitType;
    selectResultType: ResultType;
    selectSectionOrder: number[];
    selectAnswerExplaiation: ExplanationState;
    selectAnswerExplaiationFetchStatus: FetchStatus;
    selectSelectedQuestion: number;
    selectHideKeyBoardTimeStamp: number;
    /** Whether the lesson player shows the test of a lesson, its solutions, its result, or none of these. */
    selectCurrentLessonPlayerQuizState: LessonPlayerQuizState;
    selectIsViewingAnswerExplaination: boolean;
    selectTestInstruction: string | null;
    selectLabelType: number;
    selectTestEndTime: number;
    selectIsSectionRulesEnabled: boolean;
    selectRemainingDurartion: number;
    selectIsPracticeQuiz: boolean;
    selectQuizTitle: string | null;
    selectUserQuizId: number;
    selectSectionRules: Record<number, SectionRules>;
    /**
     * Position within the question ids of the current section, starting at 0, not a question id.
     * With the order 12, 11, index 1 belongs to question 11.
     */
    selectCurrentQuestionIndex: number;
    selectCurrentQuestionId: number;
    selectCurrentQuestionTypeRules: QuestionRule;
    selectUserCanAnswerCurrentQuestion: boolean;
  }
  interface StoreSelectors extends TestSelectors {}
  /** Actions for the requests that load, save and submit a test. */
  interface StoreMessages {
    /**
     * TypeScript merges this block with the other `StoreMessages` block below. Declaring the same
     * key in both with different types is a compile error.
     */
    [actions.REQUESTING_DATA]: Stamped;
    /**
     * Failures are stamped too, so a late failure of an older request can be told apart from one
     * of the current request.
     */
    [actions.FETCHING_FAILED]: Stamped & { error: NamedFailure };
    [actions.TEST_INFO_SUCCESS]: Reply<TestInfoAnswer>;
    [actions.START_TEST_SUCCESS]: Reply<AttemptAnswer>;
    [actions.QUESTIONS_API_SUCCESS]: Reply<QuestionsAnswer>;
    /**
     * Carries the URL directly instead of a `response`, so it doesn't use `Reply`.
     */
    [actions.SIGNED_URL_FETCH_SUCCESS]: Stamped & { signedUrl: string | null };
    /**
     * Holds only the fields to change. `getAutosaveAnswer` yields an empty object if the attempt
     * isn't resumed or has no saved answers.
     */
    [actions.AUTOSAVE_FETCH_SUCCESS]: Reply<Partial<TestData>>;
    /**
     * Has no `lastFetchId`, unlike the replies that load a test, so it can't be matched to a
     * request by number.
     */
    [actions.TEST_SUBMIT_API_SUCCESS]: {
      /** `quiz_section_id` is set if only one section was submitted. */
      response: { user_quiz?: UserQuizAnswer; quiz_section_id?: number };
    };
    [actions.TEST_PAUSE_SUCCESS]: Reply<unknown>;
    [actions.SOLUTION_API_SUCCESS]: Reply<SolutionsAnswer>;
    [explanationAction.EXPLANATION_API_REQUEST]: Bare;
    [explanationAction.EXPLANATION_API_SUCCESS]: { response: { content_signed_url?: string } };
    [explanationAction.EXPLANATION_API_FAILURE]: { error: NamedFailure };
  }
  /** Actions that the screens dispatch, for example when the learner answers a question. */
  interface StoreMessages {
    [actions.CHANGE_TESTPLAYER_STATE]: {
      /**
       * The complete state of the test, while the optional second object names only the fields
       * that differ.
       */
      payload: TestData;
      nextScreenStateAndMessageObject?: Partial<TestData>;
    };
    [actions.SET_NEXT_SCREEN_STATE]: { data: NextScreen };
    [actions.START_TEST_PLAYER_FROM_PLAYER]: { params: RouteParams };
    [actions.SET_QUIZ_ACTION_IN_LESSON_PLAYER]: { quizAction: LessonPlayerQuizState };
    [actions.SET_SELECTED_SECTION_ORDER]: { orderArray: number[] };
    [actions.SET_SELECTED_QUESTION]: { params: { id: number } };
    [actions.SET_IS_VIEWING_ANSWER_EXPLAINATION]: { params: { viewingStatus: boolean } };
    [actions.HIDE_KEYBOARD]: Bare;
    [actions.UPDATE_REMAINING_DURATION]: { duration: number };
    [actions.RESET_SECTION_USER_ANSWERS]: { sectionIds: number[] };
    [actions.TEST_SUBMIT_REQUESTED]: Bare;
    /** URL of the answer sheet. */
    [actions.TEST_SUBMIT_REQUESTED_FOR_OFFLINE_QUIZ]: { payload: string };
    [actions.TEST_PAUSE_REQUESTED]: Bare;
    [userActions.USER_RETRY]: Bare;
    [userActions.MARK_QUESTION]: {
      payload: {
        id: number;
        options: { totalInactiveSecondsForCurrentQuestion?: number };
        /**
         * The answers of the whole test keyed by question id, not just the answer of the marked
         * question.
         */
        data: Answers;
      };
    };
    [userActions.VIEW_SOLUTION]: { payload: { id: number } };
    [userActions.ANSWER_ADD_UPDATE]: { payload: AnswerUpdate };
    [userActions.USER_VISITED]: { payload: { options: Visit; data: TestData } };
  }
  interface StoreActions {
    /**
     * Actions that return a promise can be awaited. Those that return `void` give the caller no
     * sign of when the work they start has ended or whether it failed.
     */
    doFetchTestInfo(testId: number): Promise<void>;
    doStartTest(quizId: number, sectionIds?: number[]): Promise<void>;
    /**
     * All four parameters are plain numbers, so the compiler doesn't notice if two of them are
     * swapped.
     */
    doFetchQuestions(
      quizId: number,
      userQuizId: number,
      sectionId: number,
      randomSetId: number,
    ): Promise<void>;
    doFetchQuizSignedUrl(userId: number): Promise<void>;
    /**
     * Takes no arguments. Restoring reads the signed URL and the attempt id from the state, so
     * both must be there first.
     */
    doFetchAutosavedAnswers(): Promise<void>;
    doSubmitTest(): Promise<void>;
    doPauseTest(): Promise<void>;
    doFetchSolutions(quizId: number, resultType: number): Promise<void>;
    doFetchAnswerExplaination(quizId: number, questionId: number): Promise<void>;
    doResetSectionAnswers(sectionIds: number[]): void;
    doStartTestPLayer(
      mode: number,
      testId: number,
      quizState: LessonPlayerQuizState,
      resultType?: ResultType,
    ): void;
    doSetSelectedQuestionForExplaination(questionId?: number): void;
    doUpdateRemainingDuration(seconds: number): void;
    doSetScreenState(isViewing?: boolean): void;
    doRequestSubmitFromPLayer(): void;
    doChangeQuizStateInLessonPLayer(quizState: LessonPlayerQuizState): void;
    doChangeScreenState(next?: Partial<TestData>): void;
    doHideKeyBoard(): void;
    doSetNextScreen(next: NextScreen): void;
    doSetSelectedSectionOrder(order: number[]): void;
    doTestRetry(): void;
    doMarkForReview(question: { id: number; totalInactiveSecondsForCurrentQuestion?: number }): void;
    doViewSolution(question: { id: number }): void;
    /**
     * `answer` is `unknown`, so its form must be checked or cast before it is used.
     */
    doMyAnswerUpdate(change: { id: number; answer: unknown }): void;
    /** Called when the learner leaves a question, to save its answer. */
    doUserVisited(visit: Visit): void;
    doRequestSubmit(): void;
    doRequestSubmitForOfflineQuiz(answerSheet: string): void;
    doRequestPauseTest(): void;
  }
}
