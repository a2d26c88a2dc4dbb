import { Children, type ReactNode } from "react";
import { type StyleProp, View, type ViewProps, type ViewStyle } from "react-native";
import { perTheme, useKittenTheme } from "@/ui-mobile/theme";
import { RowProvider, useRovingFocus } from "./roving";

export interface TabBarProps extends ViewProps {
  selectedIndex?: number;
  onSelect?: (index: number) => void;
  /** "noIndicator" hides the line at the selected tab. */
  appearance?: "default" | "noIndicator";
  indicatorStyle?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const stylesOf = perTheme((theme) => ({
  bar: { flexDirection: "row", backgroundColor: theme["background-basic-color-1"] },
  cell: { flex: 1, alignItems: "center" },
  tab: { flexDirection: "row", alignSelf: "stretch", flexGrow: 1 },
  indicator: { width: "100%", height: 3, borderRadius: 2, backgroundColor: theme["text-primary-color"] },
}));

/** Tabs side by side. A line marks the selected tab. It is below the tab, or above the tab if `isBottom` is true. */
function Bar(props: TabBarProps & { isBottom: boolean }) {
  const {
    selectedIndex = 0,
    onSelect,
    appearance,
    indicatorStyle,
    isBottom,
    children,
    style,
    ...rest
  } = props;
  const tabs = Children.toArray(children);
  const styles = stylesOf(useKittenTheme());
  const { rows, keys } = useRovingFocus(tabs.length);
  const lineOf = (index: number) =>
    appearance !== "noIndicator" && (
      <View style={[styles.indicator, indicatorStyle, index !== selectedIndex && { opacity: 0 }]} />
    );
  return (
    <View role="tablist" {...rest} {...keys} style={[styles.bar, style]}>
      {tabs.map((tab, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: tabs have no id, only a position
        <View key={index} style={styles.cell}>
          {isBottom && lineOf(index)}
          <View style={styles.tab}>
            <RowProvider row={{ index, rows, isSelected: index === selectedIndex, onSelect }}>
              {tab}
            </RowProvider>
          </View>
          {!isBottom && lineOf(index)}
        </View>
      ))}
    </View>
  );
}

export const TabBar = (props: TabBarProps) => <Bar {...props} isBottom={false} />;

/** The tab bar at the bottom of the app's main screens. */
export const BottomNavigation = (props: TabBarProps) => <Bar {...props} isBottom />;
