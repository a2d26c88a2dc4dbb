// Models of a test that is being taken, or whose solutions are shown.
import type { FetchStatus } from "@/core/constants";
import type {
  FetchMessage,
  LessonPlayerQuizState,
  QuizMode,
  ResultType,
  TestExitType,
  TestPlayerState,
} from "@/core/quiz";
import type { PlainRecord } from "@/core/utils";

/** Details of a test that are known before it starts. */
export interface TestInfo {
  courseType: number;
  resourceQuizId?: number;
  isSectionRuleEnabled: boolean;
  showMockTestTemplates: boolean;
  instruction?: string;
  title?: string;
  courseId?: number;
  /** Key of `MCQ_LABEL`, which tells how the choices are labelled, such as A, B, C or 1, 2, 3. */
  labelType?: number;
  /** True if each section has its own time limit. */
  sectionalDuration?: boolean | number;
  isPauseEnabled: boolean;
  showCalculator?: number;
  /** Duration in seconds, like `remainingDuration`. */
  testDuration: number;
  /** End of the time limit, in milliseconds since 1970. */
  testEndTime: number;
  randomization: number;
  sectionOrderingEnabled: boolean;
  startTime?: string;
  endTime?: string;
  testStatus?: number;
  qCount?: number;
  isMultilanguage: boolean;
  showSectionName: boolean;
  isSolutionMode: boolean;
  isTREVIMARK: boolean;
  testTemplate: number;
  isPractice: boolean;
  showMap: boolean;
  showNavbar: boolean;
  showSubmit: boolean;
  bottomCTA: boolean;
  isGeneralQuiz: boolean;
  initialSlideValue: number;
  /** True if the test can't be taken now, because its start time is in the future or its end time has passed. */
  isTestScheduled: boolean;
  remainingDuration: number;
  showQuestionMarks?: boolean | number;
  isTimedQuiz: boolean;
  isOfflineMode: boolean;
  quizConfig: PlainRecord | null;
  quizLastUpdatedTimeStamp?: unknown;
  parentProductId: number;
  isParentProductFree: boolean;
  parentCourseType: number;
}

/** An attempt at a test. */
export interface UserQuizInfo {
  id?: number;
  attempt?: number;
  isPaused?: boolean | number;
  retakes: number;
  status: number;
  startTime?: string;
  /** Id of the attempt's question set, for tests whose questions are chosen by rules. */
  randomizationQuestionPaperSetId: number;
  submittedTime?: string;
  sectionId?: number;
}

export interface Choice extends PlainRecord {
  option_text?: string;
  /** Index in the server's list, even if the choices are shown in another order. */
  optionIndex: number;
}

export interface Instruction extends PlainRecord {
  label?: string;
  common_text?: string;
}

export interface Question {
  /** 0 for a question without a group. */
  groupQid: number;
  id: number;
  instruction: Instruction[] | null;
  position: number;
  sid: number;
  qnType: number;
  level?: number;
  pmark?: string | number;
  nmark?: string | number;
  isMultiAns?: boolean | number;
  isPartialMarkingEnabled?: boolean | number;
  qtag?: string;
  duration?: number;
  qText: string;
  languages?: unknown;
  totalStudentsAnsweredCorrectly?: number;
  totalStudentsAnsweredInCorrectly?: number;
  totalStudentsSkipped?: number;
  avgTimeTaken: number;
  choices: Choice[];
  choiceLabels: unknown[];
  shuffledChoices: Choice[];
  answerDescription?: string;
  answerExplanation: PlainRecord[];
  isSortableTableEnabled: boolean;
  shouldShowQuestionAndInstructionInTwoColumn: boolean;
  /** The correct answer. Its format depends on the question type. */
  answer: unknown;
  versionUpdatedAt?: unknown;
}

/** The learner's answer to a question. Submissions and saved files use the same field names. */
export interface UserAnswer {
  answer: unknown;
  time_spent: number;
  /** Bits of `QUIZ_USER_ACTION`. */
  questionStatus: number;
  isSolutionMode: boolean;
  mark: number;
}

export type Answers = Record<number, UserAnswer>;

export interface Section extends PlainRecord {
  id: number;
  position?: number;
  questionIds: number[];
}

export interface Sections {
  byId: Record<number, Section>;
  /** Section ids in display order. */
  allIds: number[];
}

export interface SectionRules {
  /** Number of questions that count towards the score, by question type and mark. */
  rulesStructuredObject: Record<string, Record<string, number>>;
  rulesBaseArray: PlainRecord[];
}

export interface TestError {
  errorCode: number | string;
  errorHead: string;
  errorMessage: string;
}

export interface ExplanationState {
  fetchStatus: FetchStatus;
  error: TestError;
  explainationDetails: {
    slides: { slideDetails: Record<number, PlainRecord>; slideIds: number[] };
    contentSignedUrl: string;
  };
  selectedQuestionId: number;
}

export interface TestData {
  userEnrollmentType: number;
  userEnrollmentExpiryDate: string | null;
  screenState: TestPlayerState;
  fetchMessage: FetchMessage;
  fetchStatus: FetchStatus;
  error: TestError;
  questionsById: Record<number, Question>;
  questionIds: number[];
  sections: Sections;
  userAnswersbyId: Answers;
  testInfo: TestInfo | null;
  /** Time at which the current question was opened, in milliseconds since 1970. */
  startTimeStamp: number | null;
  urlToken: string;
  testId: number;
  currentTestSectionId: number;
  currentQuestionIndex: number;
  testMode: QuizMode;
  userQuizInfo: UserQuizInfo | null;
  endOfTest: TestExitType;
  resultType: ResultType;
  /** Id of the question that is shown first when the solutions are opened. */
  qid: number | null;
  sectionOrder: number[];
  sectionRules: Record<number, SectionRules>;
  answerExplanationState: ExplanationState;
  /** Signed URL for saving answers, or null if it couldn't be fetched. */
  signedUrl: string | null;
  hideKeyBoardTimeStamp: number;
  /** Identifies the latest request. */
  lastFetchId: number;
  currentLessonPlayerQuizState: LessonPlayerQuizState;
  isViewingAnswerExplaination: boolean;
  answerSheetURL: string | null;
  questionPaperURL: string | null;
  evaluatedAnswerSheet: string | null;
  /** Id of the lesson that contains the test. */
  currentLessonId?: number;
  /**
   * True if the learner has come to the test by navigating back. The test doesn't start by itself then,
   * because another attempt would use up a retake.
   */
  isReturning?: boolean;
}
