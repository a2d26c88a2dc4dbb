import { type ReactNode, useEffect, useId, useRef } from "react";
import { Modal, type ModalProps, StyleSheet, View } from "react-native";
import { back } from "@/platform/back";
import { Room } from "@/ui-mobile/column";
import { onKeys } from "@/ui-mobile/press";
import { LayerTitleId } from "./layerTitle";
import { useIsPageInFront } from "./pageInFront";
import { ScrollArea } from "./scrollArea";

type PassedOn = "animationType" | "visible" | "onShow" | "aria-label" | "aria-labelledby";

/** A layer needs a label if it contains no bar or sheet that names it. */
export interface LayerProps extends Pick<ModalProps, PassedOn> {
  /** Called for the back key and for Escape. */
  onClose?: () => void;
  children: ReactNode;
}

// The layer closes itself on Escape, so the views below it must not handle the same key press.
const keepEscape = onKeys((key) => key === "Escape");

/**
 * Phones send the back key to the layer's own window. A browser has only one window, where the page would go back
 * instead.
 */
function useBack(isShown: boolean, onClose?: () => void): void {
  const latest = useRef(onClose);
  useEffect(() => {
    latest.current = onClose;
  });
  useEffect(() => {
    const close = () => {
      latest.current?.();
      return true;
    };
    return isShown ? back.subscribe(close) : undefined;
  }, [isShown]);
}

/**
 * A transparent layer over the whole screen that traps the keyboard's focus. It is hidden while another page covers its
 * own, such as the page for signing in again.
 */
export function Layer({ onClose, children, animationType = "none", visible = true, ...rest }: LayerProps) {
  const isShown = useIsPageInFront() && visible;
  const titleId = useId();
  useBack(isShown, onClose);
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      aria-labelledby={titleId}
      {...rest}
      visible={isShown}
      animationType={animationType}
      onRequestClose={() => onClose?.()}
    >
      <View {...keepEscape} style={StyleSheet.absoluteFill}>
        {/* The scroll area and the width of the page below don't apply to the layer. */}
        <ScrollArea value={undefined}>
          <Room value={undefined}>
            <LayerTitleId value={titleId}>{children}</LayerTitleId>
          </Room>
        </ScrollArea>
      </View>
    </Modal>
  );
}
