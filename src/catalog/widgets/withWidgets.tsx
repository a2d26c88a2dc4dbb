import { type ComponentType, useMemo, useState } from "react";
import { getCustomerConfig } from "@/core/config";
import { lateView } from "@/ui-mobile/late-views";
import type { WidgetCallbacks, WidgetConfigs, WidgetData } from "./models";

/** The widgets' data and callbacks, and the app's state (`values`) from which they were created. */
export interface WidgetNews {
  values: object;
  widgetData?: WidgetData;
  widgetCallbacks?: WidgetCallbacks;
}

declare global {
  interface LateViews {
    widgetSource: WidgetConfigs & { onNews: (news: WidgetNews) => void };
  }
}

// `WidgetSource` is a sibling of the page and not its parent. Its code loads only after the first screen, and adding a
// parent at that time would remount the page.
const WidgetSource = lateView("widgetSource");

interface Given extends WidgetConfigs {
  data?: object;
  callbacks?: object;
}

/** Adds the data and callbacks that widgets need to a page's `data` and `callbacks`. */
export function withWidgets<Props extends object>(Page: ComponentType<Props>): ComponentType<Props> {
  const WidgetAdapter = (props: Props) => {
    const [{ values, widgetData, widgetCallbacks }, setNews] = useState<WidgetNews>({ values: {} });
    const { data, callbacks, ...configs } = props as Given;
    const customerConfig = getCustomerConfig();
    // The page's lists and cards compare these objects, so they must stay the same while their contents don't
    // change.
    const allData = useMemo(
      () => ({ ...data, widgetData, customerConfig }),
      [data, widgetData, customerConfig],
    );
    const allCallbacks = useMemo(() => ({ ...callbacks, widgetCallbacks }), [callbacks, widgetCallbacks]);
    return (
      <>
        <WidgetSource
          alertWidgetConfig={configs.alertWidgetConfig}
          categoryWidgetConfig={configs.categoryWidgetConfig}
          promoWidgetConfig={configs.promoWidgetConfig}
          hallOfFameWidgetConfig={configs.hallOfFameWidgetConfig}
          postTypesConfig={configs.postTypesConfig}
          onNews={setNews}
        />
        <Page {...props} {...values} data={allData} callbacks={allCallbacks} pageData={{}} />
      </>
    );
  };
  WidgetAdapter.displayName = `withWidgets(${Page.displayName ?? Page.name})`;
  return WidgetAdapter;
}
