import { navigatorScreens as routes } from "@/core/constants";
import type { RouteId } from "@/courses";
import type { Pages } from "@/navigation";
import analytics from "./classroom/analytics/page";
import player from "./classroom/player/page";
import report from "./classroom/report/page";
import explanation from "./explanation/page";
import supplements from "./supplements/page";

interface TestParams {
  id?: RouteId;
  title?: string | null;
  mode?: number | string;
  /** Id of the question that is shown first. */
  qId?: number | string;
  resultType?: number | string;
  lessonId?: RouteId;
  courseId?: RouteId;
  /** Not used. `resultType` selects the attempt whose solutions are shown. */
  retakeCount?: number | string;
  isSecureQuizModeEnabled?: unknown;
}

/** Parameters that a page of the school's website sends, so they can have any type. */
interface ExplainedAnswer {
  answerDescription?: unknown;
  answerExplanation?: unknown;
  currentQuestionId?: unknown;
  quizId?: unknown;
  mockTestId?: unknown;
  isFreeProduct?: unknown;
  testPlayerLessonId?: unknown;
}

declare global {
  interface RouteParams {
    [routes.TEST_PLAYER]: TestParams;
    [routes.TEST_SOLUTION_PLAYER]: TestParams;
    [routes.TEST_RESULT]: {
      mockTestId: RouteId;
      mockTestTitle?: string | null;
      retakeCount?: number;
      lessonId?: RouteId;
      /** Links to the school's website may contain the test's id and title as `qid` and `quizName`. */
      qid?: RouteId;
      quizName?: string;
    };
    [routes.TEST_ANALYTICS]: { currentCourseSeo: string | null; currentBundleSeo: string | null };
    [routes.ANSWER_EXPLANATION]: ExplainedAnswer;
    [routes.SUPPLEMENTS_PLAYER]: { supplementLessonId?: number | string };
  }
}

export const pages = {
  [routes.TEST_PLAYER]: () => player,
  [routes.TEST_SOLUTION_PLAYER]: () => player,
  [routes.TEST_RESULT]: () => report,
  [routes.TEST_ANALYTICS]: () => analytics,
  [routes.ANSWER_EXPLANATION]: () => explanation,
  [routes.SUPPLEMENTS_PLAYER]: () => supplements,
} satisfies Pages;
