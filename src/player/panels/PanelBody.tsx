import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { Layout } from "@/ui-mobile/layout";
import { Text, type TextProps } from "@/ui-mobile/text";

const middle = {
  flexGrow: 1,
  alignItems: "center",
  justifyContent: "center",
  gap: 6,
  paddingHorizontal: 16,
  // Prevents the player's top and bottom bars from covering the content.
  paddingTop: 56,
  paddingBottom: 36,
} as const;

/** Fills the player while there is nothing to play. */
export const PanelBody = ({ children }: { children: ReactNode }) => (
  <Layout level="2" style={{ width: "100%", height: "100%" }}>
    <ScrollView contentContainerStyle={middle}>{children}</ScrollView>
  </Layout>
);

export const PanelLine = ({ category = "s1", ...props }: TextProps) => (
  <Text category={category} {...props} style={{ textAlign: "center" }} />
);
