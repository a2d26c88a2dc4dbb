/*
 * Turns the store's values into widget data and callbacks, and hands all three to `onNews` as one
 * object. The memoized results keep their identity between renders, so the effect reports again
 * when one of them or `onNews` itself changes.
 */
import { memo, useLayoutEffect, useMemo, useState } from "react";
import { useStore } from "@/core/store";
import { useWidgetCallbacks } from "./callbacks/useWidgetCallbacks";
import { WidgetUtils } from "./entries";
import type { WidgetConfigs } from "./models";
import { widgetNames } from "./values";
import type { WidgetNews } from "./withWidgets";

interface WidgetSourceProps extends WidgetConfigs {
  onNews: (news: WidgetNews) => void;
}

/** Renders nothing. Passes the widgets' data and callbacks to the page whenever they change. */
export const WidgetSource = memo(({ onNews, ...configs }: WidgetSourceProps) => {
  const values = useStore(...widgetNames);
  // Passed as an initializer, so it runs at mount and `utils` keeps its identity.
  const [utils] = useState(WidgetUtils);
  const widgetCallbacks = useWidgetCallbacks(configs, values);
  const widgetData = useMemo(() => utils.constructData(values), [utils, values]);
  useLayoutEffect(
    () => onNews({ values, widgetData, widgetCallbacks }),
    [onNews, values, widgetData, widgetCallbacks],
  );
  return null;
});
