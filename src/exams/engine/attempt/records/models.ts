// A test as the app keeps it while it is taken or its solutions are read.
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

/** A test as its instructions name it. */
export interface TestInfo {
  courseType: number;
  resourceQuizId?: number;
  isSectionRuleEnabled: boolean;
  showMockTestTemplates: boolean;
  instruction?: string;
  title?: string;
  courseId?: number;
  /** A row of `MCQ_LABEL`. */
  labelType?: number;
  /** Each section has a time of its own. */
  sectionalDuration?: boolean | number;
  isPauseEnabled: boolean;
  showCalculator?: number;
  /** In seconds, as is the remaining time. */
  testDuration: number;
  /** In milliseconds since 1970. */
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
  /** The test has not opened yet, or has closed. */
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

/** One attempt. */
export interface UserQuizInfo {
  id?: number;
  attempt?: number;
  isPaused?: boolean | number;
  retakes: number;
  status: number;
  startTime?: string;
  /** The set that was drawn for a test whose questions are chosen by rules. */
  randomizationQuestionPaperSetId: number;
  submittedTime?: string;
  sectionId?: number;
}

export interface Choice extends PlainRecord {
  option_text?: string;
  /** Its place in the server's list, whatever order the choices are shown in. */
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
  /** By the question's type. */
  answer: unknown;
  versionUpdatedAt?: unknown;
}

/** What the learner made of a question. Its names are those of the submission and of the saved files. */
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
  /** In the order in which they are shown. */
  allIds: number[];
}

export interface SectionRules {
  /** Question type, then mark, to how many such questions count. */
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
  /** When the current question was shown, in milliseconds. */
  startTimeStamp: number | null;
  urlToken: string;
  testId: number;
  currentTestSectionId: number;
  currentQuestionIndex: number;
  testMode: QuizMode;
  userQuizInfo: UserQuizInfo | null;
  endOfTest: TestExitType;
  resultType: ResultType;
  /** The question to begin with, in the solutions. */
  qid: number | null;
  sectionOrder: number[];
  sectionRules: Record<number, SectionRules>;
  answerExplanationState: ExplanationState;
  /** Where answers are saved; null when no place could be had. */
  signedUrl: string | null;
  hideKeyBoardTimeStamp: number;
  /** Of the request under way. */
  lastFetchId: number;
  currentLessonPlayerQuizState: LessonPlayerQuizState;
  isViewingAnswerExplaination: boolean;
  answerSheetURL: string | null;
  questionPaperURL: string | null;
  evaluatedAnswerSheet: string | null;
  /** The lesson in which the test lies. */
  currentLessonId?: number;
  /** The learner came back to the page: an attempt that nobody asked for would cost a retake. */
  isReturning?: boolean;
}
