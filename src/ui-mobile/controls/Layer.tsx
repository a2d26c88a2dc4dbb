import type { ReactNode } from "react";
import { Modal, type ModalProps, StyleSheet, View } from "react-native";
import { onKeys } from "./keys";
import { ScrollArea } from "./scrollArea";

export interface LayerProps extends Pick<ModalProps, "animationType" | "visible" | "onShow"> {
  /** Called for the back key and for Escape. */
  onClose?: () => void;
  children: ReactNode;
}

// The layer closes itself; what lies below must not take the same key press for its own.
const keepEscape = onKeys((key) => key === "Escape");

/** A transparent layer over the whole screen that holds the keyboard's focus while it shows. */
export const Layer = ({ onClose, children, animationType = "none", ...rest }: LayerProps) => (
  <Modal
    transparent
    statusBarTranslucent
    navigationBarTranslucent
    {...rest}
    animationType={animationType}
    onRequestClose={() => onClose?.()}
  >
    <View {...keepEscape} style={StyleSheet.absoluteFill}>
      {/* Whatever scrolls below, it does not scroll this. */}
      <ScrollArea value={undefined}>{children}</ScrollArea>
    </View>
  </Modal>
);
