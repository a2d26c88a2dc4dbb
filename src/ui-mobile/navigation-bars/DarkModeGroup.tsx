/*
 * Shows the drawer row that turns dark mode on and off. The row keeps no state of its own: a press
 * hands the opposite of the current value to `toggleDarkMode`, and the glyph, the toggle and
 * `aria-checked` all follow the value in the context.
 */
import { StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { ToggleMark } from "@/ui-mobile/fields";
import { Divider } from "@/ui-mobile/loading";
import { useKittenTheme, useTavoroCtx } from "@/ui-mobile/theme";
import { DrawerGroup } from "./DrawerGroup";
import { DrawerGlyph, DrawerRowBody, DrawerWords } from "./DrawerRow";
import type { DrawerProps } from "./models";

const styles = StyleSheet.create({
  picture: { height: 24, justifyContent: "center" },
});

/** The whole row is the switch. The toggle in the row only shows whether dark mode is on. */
function DarkModeRow() {
  const { t } = useTranslation("account");
  // Both values can be missing from the context. The row then counts as off, and without
  // `toggleDarkMode` a press does nothing.
  const { isDarkMode = false, toggleDarkMode } = useTavoroCtx();
  const colors = useKittenTheme();
  return (
    <DrawerRowBody
      role="switch"
      aria-checked={isDarkMode}
      aria-label={t("darkMode")}
      onPress={() => toggleDarkMode?.(!isDarkMode)}
    >
      <DrawerGlyph name={isDarkMode ? "Bulb" : "Bulb-fill"} color={colors["text-basic-color"]} />
      <DrawerWords>{t("darkMode")}</DrawerWords>
      <View style={styles.picture}>
        <ToggleMark checked={isDarkMode} status="primary" />
      </View>
    </DrawerRowBody>
  );
}

/**
 * An island is already set apart by its margins and background, so only the other templates get a
 * divider.
 */
export const DarkModeGroup = ({ data: { drawerConfig } }: DrawerProps) => (
  <DrawerGroup template={drawerConfig.template} top={6}>
    <DarkModeRow />
    {drawerConfig.template !== "islands" && <Divider variant="full-bleed" />}
  </DrawerGroup>
);
