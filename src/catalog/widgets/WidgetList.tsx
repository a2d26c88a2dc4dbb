import { View } from "react-native";
import { useStore } from "@/core/store";
import { usePlainState } from "@/ui-mobile/templates";
import { nameOf } from "./heights";
import { getWidgetType, paramsFor } from "./keys";
import type { ProductWidgetListProps, WidgetPageCallbacks, WidgetPageData } from "./models";
import { Widget, WidgetAhead } from "./Widget";
import { WidgetsRoom } from "./WidgetsRoom";

interface ScreenState {
  data: WidgetPageData;
  callbacks: WidgetPageCallbacks;
}

/** The props of each widget in `header`. Undefined until the widgets' code has loaded. */
function useWidgets({ header = {}, onUIStateChange, currentCategoryId }: ProductWidgetListProps) {
  const { widgetData, widgetCallbacks, customerConfig } = usePlainState(
    ({ data, callbacks }: ScreenState) => ({
      widgetData: data.widgetData,
      customerConfig: data.customerConfig,
      widgetCallbacks: callbacks?.widgetCallbacks,
    }),
  );
  if (!widgetData || !widgetCallbacks) return undefined;
  return (header.order ?? []).map((key, place) => ({
    // The position is the React key, because a school's template can contain the same widget twice.
    key: place,
    name: nameOf(key, header),
    widgetType: getWidgetType(key),
    widgetDataParams: paramsFor(key, header),
    ...{ widgetData, widgetCallbacks, customerConfig, onUIStateChange, currentCategoryId },
  }));
}

export function WidgetList(props: ProductWidgetListProps) {
  const widgets = useWidgets(props);
  if (!widgets) return <WidgetsRoom header={props.header} />;
  return (
    <View>
      {widgets.map(({ key, ...widget }) => (
        <Widget key={key} {...widget} />
      ))}
    </View>
  );
}

/**
 * Requests the widgets' data while the screen is still waiting for its products. The data depends on the viewer's
 * location, so the location has to be known first.
 */
export function WidgetsAhead(props: ProductWidgetListProps) {
  const { viewerLocation } = useStore("selectViewerLocation");
  const widgets = useWidgets(props);
  return viewerLocation && widgets?.map(({ key, ...widget }) => <WidgetAhead key={key} {...widget} />);
}
