import { View } from "react-native";
import { widgetTypes } from "@/ui-mobile/enums";
import { usePlainState } from "@/ui-mobile/templates";
import { nameOf } from "./heights";
import { getWidgetType, type WidgetDataParams } from "./keys";
import type { ProductWidgetListProps, WidgetPageCallbacks, WidgetPageData } from "./models";
import { Widget } from "./Widget";
import { WidgetsRoom } from "./WidgetsRoom";

interface ScreenState {
  data: WidgetPageData;
  callbacks: WidgetPageCallbacks;
}

const { ALERT_WIDGET, CATEGORY_WIDGET, RECENT_WIDGET, PROMO_WIDGET } = widgetTypes;
const withParameters: readonly string[] = [ALERT_WIDGET, CATEGORY_WIDGET, RECENT_WIDGET, PROMO_WIDGET];

/** The other kinds follow the school's settings for them alone. */
function paramsFor(key: string, { list }: NonNullable<ProductWidgetListProps["header"]>): WidgetDataParams {
  const kind = getWidgetType(key);
  return kind && withParameters.includes(kind) ? { [kind]: list?.[key] } : {};
}

/** The widgets of a screen's header, one below the other. */
export function WidgetList({ header = {}, onUIStateChange, currentCategoryId }: ProductWidgetListProps) {
  const { widgetData, widgetCallbacks, customerConfig } = usePlainState(
    ({ data, callbacks }: ScreenState) => ({
      widgetData: data.widgetData,
      customerConfig: data.customerConfig,
      widgetCallbacks: callbacks?.widgetCallbacks,
    }),
  );
  if (!widgetData || !widgetCallbacks) return <WidgetsRoom header={header} />;
  return (
    <View>
      {header.order?.map((key, place) => (
        <Widget
          // biome-ignore lint/suspicious/noArrayIndexKey: a school may name one key twice
          key={place}
          name={nameOf(key, header)}
          widgetType={getWidgetType(key)}
          widgetDataParams={paramsFor(key, header)}
          {...{ widgetData, widgetCallbacks, customerConfig, onUIStateChange, currentCategoryId }}
        />
      ))}
    </View>
  );
}
