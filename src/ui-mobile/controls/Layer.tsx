import { type ReactNode, useEffect, useId, useRef } from "react";
import { Modal, type ModalProps, StyleSheet, View } from "react-native";
import { back } from "@/platform/back";
import { Room } from "@/ui-mobile/column";
import { onKeys } from "./keys";
import { LayerTitleId } from "./layerTitle";
import { useIsPageInFront } from "./pageInFront";
import { ScrollArea } from "./scrollArea";

type PassedOn = "animationType" | "visible" | "onShow" | "aria-label" | "aria-labelledby";

/** Without a bar or sheet that names it, a layer needs a label. */
export interface LayerProps extends Pick<ModalProps, PassedOn> {
  /** Called for the back key and for Escape. */
  onClose?: () => void;
  children: ReactNode;
}

// The layer closes itself; what lies below must not take the same key press for its own.
const keepEscape = onKeys((key) => key === "Escape");

/** The phone gives the back key to the layer's own window. A browser has one window for all, and the page would leave. */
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
 * A transparent layer over the whole screen that holds the keyboard's focus while it shows. It makes way for a page that
 * opens over its own, such as the one for signing in again.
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
        {/* Whatever scrolls below, it does not scroll this, nor make it narrower. */}
        <ScrollArea value={undefined}>
          <Room value={undefined}>
            <LayerTitleId value={titleId}>{children}</LayerTitleId>
          </Room>
        </ScrollArea>
      </View>
    </Modal>
  );
}
