import { View } from "react-native";
import { TopNavigationAction } from "@/ui-mobile/controls";
import { StatusIcon } from "@/ui-mobile/icons";
import { Text } from "@/ui-mobile/text";
import { useTheme } from "@/ui-mobile/theme";

/** One entry of a menu: an icon in the row, or a line of the overflow menu. */
export interface MenuAction {
  title: string;
  iconName: string;
  /** Colour of this icon alone. */
  fillColor?: string | null;
  /** A count or a word beside the icon. */
  value?: string | number | null;
  action: () => unknown;
}

interface RowActionProps {
  entry: MenuAction;
  iconColor: string;
  showLabel: boolean;
}

/** An icon in the row, with its count or word beside it. */
export function RowAction({ entry, iconColor, showLabel }: RowActionProps) {
  const { title, iconName, fillColor, value, action } = entry;
  const { sx } = useTheme();
  return (
    <View style={{ flexDirection: "row", alignItems: "center" }}>
      <TopNavigationAction
        accessibilityLabel={title}
        icon={() => <StatusIcon name={iconName} color={fillColor || iconColor} />}
        onPress={() => action()}
      />
      {showLabel && value ? (
        <Text
          category="s2"
          numberOfLines={1}
          style={[{ color: iconColor }, sx({ marginRight: 2, marginLeft: -1 })]}
          onPress={() => action()}
        >
          {value}
        </Text>
      ) : null}
    </View>
  );
}
