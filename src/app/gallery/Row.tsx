import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** Small things side by side, in as many lines as they need. */
export const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
});
