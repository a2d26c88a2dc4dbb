/*
 * Turns the callbacks of the navigation container into reports of screen changes. Both callbacks
 * build a report and pass it to `handleNavChange`, which drops repeats and then leaves a
 * breadcrumb and informs the store. The last report, the shown screen and the stack's depth live
 * in the closure of `useMemo`, so they survive re-renders without causing any.
 */
import { useMemo } from "react";
import { redact } from "@/core/log";
import { useStore } from "@/core/store";
import { getCurrentRouteName } from "@/navigation";
import { crash } from "@/platform/crash";
import { getAllParams, isRepeat, type RouteReport, type RouteTree } from "./routeReports";

/** Reports the visible screen to the store and to the crash reports. */
export function useRouteReports() {
  const { doSendNavChangeEvent } = useStore("doSendNavChangeEvent");
  return useMemo(() => {
    let last: RouteReport = { currentRouteName: "", previousRouteName: "", params: {} };
    let shown: ReturnType<typeof getCurrentRouteName> = "";
    let depth = 0;

    const handleNavChange = (next: RouteReport, isForward: boolean) => {
      if (isRepeat(last, next)) return;
      // Replaced only when a change is reported, so a series of repeats is compared with the last
      // real report.
      last = next;
      const { currentRouteName, previousRouteName, params } = next;
      crash.leaveBreadcrumb(
        `Navigation changed from ${previousRouteName} to ${currentRouteName} with params: ${JSON.stringify(redact(params))} and is forwardNavigation: ${isForward}`,
      );
      // Without an id in the parameters, the current time identifies the visit.
      const navigationId = params.navigationId || Date.now();
      doSendNavChangeEvent(
        currentRouteName,
        previousRouteName,
        navigationId,
        { ...params },
        false,
        isForward,
      );
    };

    return {
      onReady: () => {
        shown = getCurrentRouteName();
        handleNavChange({ currentRouteName: shown, previousRouteName: "", params: {} }, false);
      },
      onStateChange: (state: RouteTree | undefined) => {
        const currentRouteName = getCurrentRouteName();
        // An equal index also counts as forward, for example a change of tab. From index 1 to 2 is
        // forward, from 2 to 1 is not.
        const isForward = state !== undefined && depth <= (state.index ?? 0);
        handleNavChange(
          { currentRouteName, previousRouteName: shown, params: getAllParams(state, currentRouteName) },
          isForward,
        );
        // Updated even after a repeat. The next event on the same screen then has equal previous
        // and current names, which `isRepeat` judges by the parameters alone.
        shown = currentRouteName;
        depth = state?.index ?? depth;
      },
    };
  }, [doSendNavChangeEvent]);
}
