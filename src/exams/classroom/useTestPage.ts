import { useMemo } from "react";
import { getCustomerConfig } from "@/core/config";
import { navigatorScreens as screens } from "@/core/constants";
import { type AppStore, useAppStore } from "@/core/store";
import { getWebViewAddress, TavorWebViewEvents } from "@/core/webview";
import { navigate, navigateBack, type SchoolPageProps, usePageLearner } from "@/navigation";
import { useTavoroCtx } from "@/ui-mobile/theme";
import { explanationParams } from "./explanationParams";

interface TestPage {
  /** Of the web classroom; names and numbers in it are escaped already. */
  path: string;
  query?: string;
  /** The learner may have changed what the app knows of the course. */
  changesCourse?: boolean;
}

/** Part of a path, whatever was handed over for it. */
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

/** Shows a page about tests in the school's web classroom, and opens what that asks for. */
export function useTestPage({ path, query = "", changesCourse = false }: TestPage): SchoolPageProps {
  const app = useAppStore();
  const { isDarkMode } = useTavoroCtx();
  const learner = usePageLearner();
  // biome-ignore lint/correctness/useExhaustiveDependencies: another address loads the page anew, in the middle of a test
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
