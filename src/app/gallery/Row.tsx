import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

/** Shows small components side by side and wraps them into several lines. */
export const Row = ({ children }: { children: ReactNode }) => <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: 8 },
});
