import { Pressable, StyleSheet, View } from "react-native";
import { useTranslation } from "@/i18n";
import { feedbackOf, Toggle } from "@/ui-mobile/controls";
import { Divider } from "@/ui-mobile/loading";
import { useKittenTheme, useTavoroCtx, useTheme } from "@/ui-mobile/theme";
import { DrawerGroup } from "./DrawerGroup";
import { DrawerGlyph, DrawerRow } from "./DrawerRow";
import type { DrawerProps } from "./models";

const styles = StyleSheet.create({
  picture: { pointerEvents: "none" },
  toggle: { height: 24, justifyContent: "center" },
});

/** The whole row is the switch; what it draws only shows how it stands. */
function DarkModeRow() {
  const { t } = useTranslation("account");
  const { isDarkMode = false, toggleDarkMode } = useTavoroCtx();
  const color = useKittenTheme()["text-basic-color"];
  const { sx } = useTheme();
  const toggle = (
    <View style={[styles.toggle, sx({ paddingHorizontal: 2 })]}>
      <Toggle checked={isDarkMode} status="primary" focusable={false} tabIndex={-1} />
    </View>
  );
  return (
    <Pressable
      role="switch"
      aria-checked={isDarkMode}
      aria-label={t("darkMode")}
      onPress={() => toggleDarkMode?.(!isDarkMode)}
      style={feedbackOf}
    >
      <View aria-hidden style={styles.picture}>
        <DrawerRow
          text={t("darkMode")}
          visual={<DrawerGlyph name={isDarkMode ? "Bulb" : "Bulb-fill"} color={color} />}
          metaDataType="component"
          metaDataOptions={{ component: toggle }}
        />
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
