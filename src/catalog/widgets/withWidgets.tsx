import { type ComponentType, useMemo, useState } from "react";
import { getCustomerConfig } from "@/core/config";
import { lateView } from "@/ui-mobile/late-views";
import type { WidgetCallbacks, WidgetConfigs, WidgetData } from "./models";

/** What the widgets know, and the store's values behind it. */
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

// Beside the page, not around it: their code comes after the first screen, which then stays as it is.
const WidgetSource = lateView("widgetSource");

interface Given extends WidgetConfigs {
  data?: object;
  callbacks?: object;
}

/** Adds to a page's `data` and `callbacks` what the widgets on its screen need. */
export function withWidgets<Props extends object>(Page: ComponentType<Props>): ComponentType<Props> {
  const WidgetAdapter = (props: Props) => {
    const [{ values, widgetData, widgetCallbacks }, setNews] = useState<WidgetNews>({ values: {} });
    const { data, callbacks, ...configs } = props as Given;
    const customerConfig = getCustomerConfig();
    // The same records as long as nothing in them is new: the page's lists and cards compare them.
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
