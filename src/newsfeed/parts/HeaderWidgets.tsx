import { View } from "react-native";
import {
  getWidgetType,
  getWidgetTypeIndex,
  type ScreenWidgetHeader,
  Widget,
  type WidgetPageCallbacks,
  type WidgetPageData,
  WidgetsRoom,
  widgetNameOf,
} from "@/catalog";
import { usePlainState } from "@/ui-mobile/templates";

interface ScreenState {
  data: Partial<WidgetPageData>;
  callbacks: Partial<WidgetPageCallbacks>;
}

interface HeaderWidgetsProps {
  header?: ScreenWidgetHeader;
  /** Whether the posts of the screen are loading. */
  isLoading?: boolean;
}

const none: readonly string[] = [];

/**
 * Widgets above the posts. The settings of a widget such as "promo-1" are in `header.list` under this key, or
 * else under "promo".
 */
export function HeaderWidgets({ header = {}, isLoading = false }: HeaderWidgetsProps) {
  const { widgetData, widgetCallbacks, customerConfig } = usePlainState(
    ({ data, callbacks }: ScreenState) => ({
      widgetData: data.widgetData,
      customerConfig: data.customerConfig,
      widgetCallbacks: callbacks.widgetCallbacks,
    }),
  );
  if (!widgetData || !widgetCallbacks) return <WidgetsRoom header={header} />;
  return (
    <View>
      {(header.order ?? none).map((key, place) => {
        const kind = getWidgetType(key);
        const settings = header.list?.[key] ?? header.list?.[key.split("-")[0]];
        return (
          <Widget
            // biome-ignore lint/suspicious/noArrayIndexKey: a school may name one key twice
            key={place}
            name={widgetNameOf(key, header)}
            widgetType={kind}
            widgetDataParams={kind ? { [kind]: settings ?? {} } : {}}
            pageData={{
              POST_TYPES_WIDGET: { showWidgetLoading: isLoading },
              PROMO_WIDGET: { idx: getWidgetTypeIndex(key) || 0 },
            }}
            {...{ widgetData, widgetCallbacks, customerConfig }}
          />
        );
      })}
    </View>
  );
}
