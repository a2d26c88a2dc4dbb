import { useMemo } from "react";
import { getCustomerConfig } from "@/core/config";
import { navigatorScreens as screens } from "@/core/constants";
import { type AppStore, useAppStore } from "@/core/store";
import { getWebViewAddress, TavorWebViewEvents } from "@/core/webview";
import { navigate, navigateBack, type SchoolPageProps, usePageLearner } from "@/navigation";
import { useTavoroCtx } from "@/ui-mobile/theme";
import { explanationParams } from "./explanationParams";

interface TestPage {
  /** Path on the school's website. Its segments must be URL-encoded. */
  path: string;
  query?: string;
  /**
   * True if the page can change the learner's progress in the course. The cached course data is then cleared when the
   * learner leaves the page.
   */
  changesCourse?: boolean;
}

/** Encodes any value as a path segment. */
export const segment = (value: unknown): string => encodeURIComponent(String(value ?? ""));

export const queryOf = (values: Record<string, unknown>): string =>
  Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(String(value))}`)
    .join("&");

function leave(app: AppStore, changesCourse: boolean): void {
  app.doClearExplanationData();
  if (changesCourse) app.doClearCourseData(app.selectCurrentCourseId());
  navigateBack();
}

/**
 * Props for showing a page of the school's website in the app. If the learner opens an answer explanation or
 * a supplementary lesson there, the page sends a message and the app opens its own screen.
 */
export function useTestPage({ path, query = "", changesCourse = false }: TestPage): SchoolPageProps {
  const app = useAppStore();
  const { isDarkMode } = useTavoroCtx();
  const learner = usePageLearner();
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new URL would reload the page in the middle of a test
  const address = useMemo(
    () => getWebViewAddress(getCustomerConfig().WEB_URL + path, query, learner, isDarkMode),
    [learner],
  );
  return useMemo(
    () => ({
      address,
      onLeave: () => leave(app, changesCourse),
      events: {
        [TavorWebViewEvents.onAnswerExplanationOpened]: ({ data }) =>
          navigate(screens.ANSWER_EXPLANATION, explanationParams(data)),
        [TavorWebViewEvents.onSupplementPlayerOpen]: ({ data }) =>
          navigate(screens.SUPPLEMENTS_PLAYER, { supplementLessonId: Number(data.supplementLessonId) || 0 }),
      },
    }),
    [app, address, changesCourse],
  );
}
