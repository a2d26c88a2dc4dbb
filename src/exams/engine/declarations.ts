/*
 * Adds the state, selectors and actions of the test player to the global types of the store. It
 * has no code that runs, so the signatures must be kept in step with the code that implements
 * them. Interfaces of the same name are merged by TypeScript, which is how the leaderboards can
 * add their own members to the same store types.
 */
import type { FetchStatus } from "@/core/constants";
import type {
  FetchMessage,
  LessonPlayerQuizState,
  QuizMode,
  ResultType,
  TestExitType,
  TestPlayerState,
} from "@/core/quiz";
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
import type { Visit } from "./steps/answering";

/** How many questions like the current one count in its section. */
export interface QuestionRule {
  /** 0 for no limit. */
  qCount: number;
  /**
   * readRules stores marks as text keys. The number 2 and the text "2" therefore lead to the same
   * key, but "2.00" is a different one.
   */
  qMark: string | number;
  qType: number;
  totalQCount: number;
}

/**
 * Same shape as the argument of setNextScreenState. There, an omitted field keeps its current
 * value, except that a screen without a message gets the loading message. A message without a
 * screen has no effect.
 */
interface NextScreen {
  screen?: TestPlayerState;
  message?: FetchMessage;
  status?: FetchStatus;
}

declare global {
  interface StoreStates {
    testplayer: TestData;
  }
  // Selectors are referred to by these names as strings, for example in createSelector. Unusual
  // spellings such as `selectAnswerExplaiation` are part of the name, and a rename has to cover
  // those strings as well.
  interface TestSelectors {
    selectCurrentTestPlayerRaw: TestData;
    selectTestPlayerLessonId: number | undefined;
    selectCurrentScreenState: TestPlayerState;
    selectUserEnrollmentType: number;
    selectUserEnrollmentExpiryDate: string | null;
    selectCurrentQuizSignedUrl: string | null;
    selectTestFetchMessage: FetchMessage;
    selectTestFetchState: FetchStatus;
    selectTestError: TestError;
    selectTestId: number;
    selectCurrentTestSectionId: number;
    selectTestMode: QuizMode;
    selectUrlToken: string;
    selectTestInfo: TestInfo | null;
    /**
     * `allIds` holds the order of the sections and `byId` their data. The keys of `byId` don't
     * tell the order, because JavaScript lists integer keys in ascending order.
     */
    selectSections: Sections;
    selectQuestions: Record<number, Question>;
    selectQuestionPaperURL: string | null;
    selectAnswerSheetURL: string | null;
    selectEvaluatedAnswerSheet: string | null;
    selectAllQuestionIds: number[];
    selectUserAnswer: Answers;
    selectUserQuizInfo: UserQuizInfo | null;
    selectEndOfTest: TestExitType;
    selectResultType: ResultType;
    selectSectionOrder: number[];
    selectAnswerExplaiation: ExplanationState;
    selectAnswerExplaiationFetchStatus: FetchStatus;
    selectSelectedQuestion: number;
    selectHideKeyBoardTimeStamp: number;
    /** What the lesson player shows of a test inside a lesson. */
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
    /**
     * Each SectionRules has a table from question type to mark to count, as built by readRules.
     */
    selectSectionRules: Record<number, SectionRules>;
    /**
     * In the state, the index counts from 0 within the current section and not across the whole
     * test. It therefore identifies a question only together with the section id.
     */
    selectCurrentQuestionIndex: number;
    selectCurrentQuestionId: number;
    selectCurrentQuestionTypeRules: QuestionRule;
    selectUserCanAnswerCurrentQuestion: boolean;
  }
  interface StoreSelectors extends TestSelectors {}
  // A `Promise<void>` tells when an action has ended but not with what result. Callers read the
  // outcome through the selectors.
  interface StoreActions {
    doFetchTestInfo(testId: number): Promise<void>;
    doStartTest(quizId: number, sectionIds?: number[]): Promise<void>;
    doFetchQuestions(
      quizId: number,
      userQuizId: number,
      sectionId: number,
      randomSetId: number,
    ): Promise<void>;
    doFetchQuizSignedUrl(userId: number): Promise<void>;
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
    /**
     * `next` has the type that setTestPlayerStates takes as an override. That function treats even
     * an empty object as an override, and only a missing or null value leads to the default order.
     */
    doChangeScreenState(next?: Partial<TestData>): void;
    doHideKeyBoard(): void;
    doSetNextScreen(next: NextScreen): void;
    doSetSelectedSectionOrder(order: number[]): void;
    doTestRetry(): void;
    doMarkForReview(question: { id: number; totalInactiveSecondsForCurrentQuestion?: number }): void;
    doViewSolution(question: { id: number }): void;
    /**
     * The type `unknown` makes the code that handles the answer check or cast it before use.
     */
    doMyAnswerUpdate(change: { id: number; answer: unknown }): void;
    /** The learner leaves a question, whose answer is saved then. */
    doUserVisited(visit: Visit): void;
    doRequestSubmit(): void;
    doRequestSubmitForOfflineQuiz(answerSheet: string): void;
    doRequestPauseTest(): void;
  }
}
