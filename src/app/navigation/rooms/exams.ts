/*
 * Maps the routes for taking a test and studying its result to functions that return their pages.
 */
import { navigatorScreens as routes } from "@/core/constants";
import analytics from "@/exams/analytics/page";
import explanation from "@/exams/explanation/page";
import player from "@/exams/player/page";
import report from "@/exams/report/page";
import supplements from "@/exams/supplements/page";
import type { Pages } from "../pageProps";

export const exams = {
  // The test and its solutions open the same page, so it has to work for both routes.
  [routes.TEST_PLAYER]: () => player,
  [routes.TEST_SOLUTION_PLAYER]: () => player,
  [routes.TEST_RESULT]: () => report,
  [routes.TEST_ANALYTICS]: () => analytics,
  [routes.ANSWER_EXPLANATION]: () => explanation,
  [routes.SUPPLEMENTS_PLAYER]: () => supplements,
} satisfies Pages;
