/*
 * Provides the container for a bottom sheet and the rows to put in it. `Sheet` sets the shape, the
 * accessible name and the space for the navigation bar, and gives its children the width of a form
 * column through `AvailableWidth`. `SheetRow` is a pressable line with an icon and a label.
 */
import { useContext } from "react";
import { StyleSheet, View, type ViewProps } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";
import type { IconName } from "@/assets";
import { useTranslation } from "@/i18n";
import { AvailableWidth, useColumnWidth } from "@/ui-mobile/column";
import { Row, useLayerTitleId } from "@/ui-mobile/controls";
import { Icon } from "@/ui-mobile/icons";
import { Layout } from "@/ui-mobile/layout";
import { Text } from "@/ui-mobile/text";
import { useKittenTheme, useTheme } from "@/ui-mobile/theme";

/**
 * A sheet at the bottom of the screen. Its background extends behind the phone's navigation bar, but its content stays
 * above that bar.
 */
export function Sheet({ style, children, "aria-label": label, ...rest }: ViewProps) {
  const { sx, theme } = useTheme();
  const { t } = useTranslation("discussion");
  const corner = theme.space[5];
  // Without a safe-area provider the context is null, and the sheet is laid out as if there were
  // no inset.
  const edge = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  // With an inset of 34, the margin of -34 moves the background down and the spacer of 34 lifts
  // the content again, so the two must stay equal. The margin comes after `style`, so callers
  // can't override it.
  return (
    <Layout
      id={useLayerTitleId()}
      aria-label={label ?? t("options")}
      {...rest}
      style={[
        styles.sheet,
        sx({ paddingVertical: 2 }),
        { borderTopLeftRadius: corner, borderTopRightRadius: corner },
        style,
        { marginBottom: -edge },
      ]}
    >
      <AvailableWidth value={useColumnWidth("form")}>{children}</AvailableWidth>
      <View style={{ height: edge }} />
    </Layout>
  );
}

export interface SheetRowProps {
  iconName: IconName;
  label: string;
  onPress?: () => unknown;
}

/**
 * The wrapper around `onPress` drops the press event and makes a row without a handler harmless.
 */
export function SheetRow({ iconName, label, onPress }: SheetRowProps) {
  const { sx } = useTheme();
  const tintColor = useKittenTheme()["text-basic-color"];
  return (
    <Row onPress={() => onPress?.()} style={sx({ paddingHorizontal: 5, gap: 4 })}>
      <Icon name={iconName} style={{ height: 20, tintColor }} />
      <Text category="s2" style={styles.label}>
        {label}
      </Text>
    </Row>
  );
}

const styles = StyleSheet.create({
  // In a wide window, the sheet doesn't take the full width.
  sheet: { width: "100%", maxWidth: 640, alignSelf: "center", overflow: "hidden" },
  label: { flexShrink: 1, textTransform: "capitalize" },
});
