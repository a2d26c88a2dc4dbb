import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ScreenEdges } from "@/ui-mobile/controls";
import { Alerts } from "./Alerts";
import { MessageSurface } from "./MessageSurface";

/**
 * Shows toasts, snackbars and alerts on top of all screens. The root component renders this host once, around the
 * screens.
 */
export const OverlayHost = ({ children }: { children?: ReactNode }) => (
  <ScreenEdges>
    {children}
    <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { zIndex: 1 }]}>
      <MessageSurface />
    </View>
    <Alerts />
  </ScreenEdges>
);
