import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { ScreenEdges } from "@/ui-mobile/controls";
import { Alerts } from "./Alerts";
import { MessageSurface } from "./MessageSurface";

/** Lets toasts, snackbars and alerts show above everything. The root mounts it once, around the screens or after them. */
export const OverlayHost = ({ children }: { children?: ReactNode }) => (
  <ScreenEdges>
    {children}
    <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, { zIndex: 1 }]}>
      <MessageSurface />
    </View>
    <Alerts />
  </ScreenEdges>
);
