import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { iconConstants } from "@/assets";
import { Row } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { Divider } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface TextListItemProps {
  label?: string;
  numberOfLines?: number;
  onPress?: () => unknown;
  /** Text in front of the icon. It says what a press does. */
  buttonText?: string;
  buttonTag?: string;
  /** Whether the row has a plus icon in place of the arrow, for rows that add something. */
  add?: boolean;
  /** Name or index of an entry in the theme's `sizes`. */
  height?: string | number;
  style?: StyleProp<ViewStyle>;
}

/** A row that opens another screen or a selection. */
export function TextListItem(props: TextListItemProps) {
  const { label, numberOfLines = 2, onPress, buttonText, buttonTag = "", add, style } = props;
  const { height = "listItemHeight" } = props;
  const { sx } = useTheme();
  const tintColor = useKittenTheme()["text-hint-color"];
  return (
    <View style={[styles.centred, style]}>
      <Row
        onPress={() => onPress?.()}
        style={[styles.row, sx({ minHeight: height, paddingLeft: "layout", paddingRight: "smallSpace" })]}
      >
        <Text numberOfLines={numberOfLines} style={styles.label}>
          {label}
        </Text>
        <View style={styles.end}>
          {buttonText ? (
            <Text numberOfLines={1} style={styles.label}>
              {buttonText}
            </Text>
          ) : null}
          {buttonTag ? <Text numberOfLines={1}>{buttonTag}</Text> : null}
          <Icon
            name={add ? iconConstants.plus : iconConstants.right}
            style={{ width: 20, height: 20, tintColor }}
          />
        </View>
      </Row>
      <Divider variant="full-bleed" />
    </View>
  );
}

const styles = StyleSheet.create({
  centred: { justifyContent: "center" },
  row: { justifyContent: "space-between", gap: 8 },
  label: { flexShrink: 1 },
  end: { flexDirection: "row", alignItems: "center", gap: 8, maxWidth: "50%", paddingRight: 12 },
});
