import { type ReactNode, useEffect, useId, useRef } from "react";
import { Modal, type ModalProps, StyleSheet, View } from "react-native";
import { back } from "@/platform/back";
import { AvailableWidth } from "@/ui-mobile/column";
import { onKeys } from "@/ui-mobile/press";
import { LayerTitleId } from "./layerTitle";
import { useIsPageInFront } from "./pageInFront";
import { ScrollArea } from "./scrollArea";

type PassedOn = "animationType" | "visible" | "onShow" | "aria-label" | "aria-labelledby";

/**
 * Screen readers announce a layer with the title of its top bar or sheet. A layer without such a title needs
 * an `aria-label`.
 */
export interface LayerProps extends Pick<ModalProps, PassedOn> {
  /** Called for the back key and for Escape. */
  onClose?: () => void;
  children: ReactNode;
}

// The layer closes itself on Escape, so the views below it must not handle the same key press.
const keepEscape = onKeys((key) => key === "Escape");

/**
 * Closes the layer when the browser's back button is pressed. Without this, the browser would leave the page below the
 * layer. On phones, the back key calls the modal's `onRequestClose`.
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
 * A transparent layer over the whole screen that traps the keyboard's focus. The layer is hidden while another page,
 * such as the page for signing in again, covers the page that opened the layer.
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
          <AvailableWidth value={undefined}>
            <LayerTitleId value={titleId}>{children}</LayerTitleId>
          </AvailableWidth>
        </ScrollArea>
      </View>
    </Modal>
  );
}
