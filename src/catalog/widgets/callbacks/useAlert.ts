import { useEffect, useMemo, useRef } from "react";
import { navigatorScreens } from "@/core/constants";
import { courseType } from "@/courses";
import { getCurrentRouteName } from "@/navigation";
import type { AlertNavParams } from "../../models/alerts";
import type { WidgetConfig } from "../models";
import type { WidgetValues } from "../values";
import { pressOf } from "./pressOf";
import { widgetNavigation } from "./widgetNavigation";

function openLesson({ bundleId, bundleSeo, courseId, courseSeo, lessonId, sectionId }: AlertNavParams) {
  widgetNavigation.navigateToLessonPlayer({
    courseId,
    bundleId,
    lessonId,
    sectionId,
    productSeo: bundleSeo || courseSeo,
    subProductSeo: bundleSeo ? courseSeo : null,
    courseType: courseType.COURSE,
  });
}

/**
 * Opens the lesson of an alert when the learner presses the alert. Before the lesson can be opened, a request has to
 * fetch the lesson's id. The response is ignored if the learner has pressed another alert or left the screen in the
 * meantime.
 */
export function useAlert(
  config: WidgetConfig | undefined,
  { doFetchActualAlertId }: Pick<WidgetValues, "doFetchActualAlertId">,
) {
  const latest = useRef<object>(undefined);
  useEffect(
    () => () => {
      latest.current = undefined;
    },
    [],
  );
  return useMemo(() => {
    const open = async ({ alertId }: { alertId: number }) => {
      const press = {};
      latest.current = press;
      const screen = getCurrentRouteName();
      const target = await doFetchActualAlertId(alertId);
      if (target && latest.current === press && screen === getCurrentRouteName()) openLesson(target);
    };
    return {
      onPress: pressOf(config, open),
      onViewAll: () =>
        widgetNavigation.navigateToSpecifiedRoute(
          config?.viewAllNavigationRoute || navigatorScreens.VIEW_ALL_ALERTS,
        ),
      navigateBack: widgetNavigation.goBack,
    };
  }, [config, doFetchActualAlertId]);
}
