import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { iconConstants } from "@/assets";
import { Row } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { Divider } from "@/ui-mobile/loading";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

export interface TextListItemProps {
  label?: string;
  /** Of the label. */
  numberOfLines?: number;
  onPress?: () => unknown;
  /** Says what the press does, before the icon. */
  buttonText?: string;
  buttonTag?: string;
  /** The press adds something: a plus takes the arrow's place. */
  add?: boolean;
  /** A name or step of the theme's sizes. */
  height?: string | number;
  style?: StyleProp<ViewStyle>;
}

/** A row that leads to another screen or opens a choice. */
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
