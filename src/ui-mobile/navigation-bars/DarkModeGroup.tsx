import { Pressable, StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { feedbackOf, Text, Toggle } from "@/ui-mobile/controls";
import { Divider } from "@/ui-mobile/loading";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";
import { DrawerGroup } from "./DrawerGroup";
import { DrawerGlyph, useRowStyles } from "./DrawerRow";
import type { DrawerProps } from "./models";

const styles = StyleSheet.create({
  picture: { height: 24, justifyContent: "center", pointerEvents: "none" },
});

/** The whole row is the switch; what it draws only shows how it stands. */
function DarkModeRow() {
  const { t } = useTranslation("account");
  const { isDarkMode = false, toggleDarkMode } = useTavoroCtx();
  const colors = useKittenTheme();
  const { row, text } = useRowStyles();
  return (
    <Pressable
      role="switch"
      aria-checked={isDarkMode}
      aria-label={t("darkMode")}
      onPress={() => toggleDarkMode?.(!isDarkMode)}
      style={(state) => [row, feedbackOf(state)]}
    >
      <DrawerGlyph name={isDarkMode ? "Bulb" : "Bulb-fill"} color={colors["text-basic-color"]} />
      <Text category="s1" numberOfLines={1} style={text}>
        {t("darkMode")}
      </Text>
      <View aria-hidden style={styles.picture}>
        <Toggle checked={isDarkMode} status="primary" focusable={false} tabIndex={-1} />
      </View>
    </Pressable>
  );
}

export const DarkModeGroup = ({ data: { drawerConfig } }: DrawerProps) => (
  <DrawerGroup template={drawerConfig.template} top={6}>
    <DarkModeRow />
    {drawerConfig.template !== "islands" && <Divider variant="full-bleed" />}
  </DrawerGroup>
);
