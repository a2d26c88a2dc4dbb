/*
 * Lays out one line of the diagnosis: a label that may shrink and wrap on the left, and a result
 * coloured by its status on the right.
 */
import { StyleSheet, View } from "react-native";
import { Text } from "@/ui-mobile/text";

interface ResultRowProps {
  label: string;
  value: string;
  /**
   * A plain string that is cast to satisfy `Text`, so the compiler doesn't check it. Callers must
   * pass a status that `Text` knows.
   */
  status: string;
}

export const ResultRow = ({ label, value, status }: ResultRowProps) => (
  <View style={styles.row}>
    <Text category="p1" style={styles.label}>
      {label}
    </Text>
    <Text category="s1" status={status as "primary"}>
      {value}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: "row", justifyContent: "space-between", gap: 16, paddingVertical: 6 },
  label: { flexShrink: 1 },
});
