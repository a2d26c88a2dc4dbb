import { Pressable, StyleSheet, View } from "react-native";
import { iconConstants } from "@/assets";
import { Icon } from "@/ui-mobile/icons";
import { Divider } from "@/ui-mobile/loading";
import { feedbackOf } from "@/ui-mobile/press";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme } from "@/ui-mobile/theme";

/** Leads to one part of a product. */
export function LabelActionRow({ label, onPress }: { label?: string; onPress: () => void }) {
  const colors = useKittenTheme();
  return (
    <>
      <Pressable role="link" onPress={() => onPress()} style={(state) => [styles.row, feedbackOf(state)]}>
        <Text numberOfLines={2} style={styles.label}>
          {label ?? ""}
        </Text>
        <Icon
          name={iconConstants.right}
          style={{ width: 20, height: 20, tintColor: colors["text-hint-color"] }}
        />
      </Pressable>
      <View>
        <Divider variant="full-bleed" />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", minHeight: 56, gap: 12 },
  label: { flex: 1 },
});
