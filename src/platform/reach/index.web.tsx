import { useLayoutEffect, useRef } from "react";
import { StyleSheet, View } from "react-native";
import type { Reach as Contract } from "./contract";

const styles = StyleSheet.create({ place: { flex: 1, outlineWidth: 0 } });

const isLost = (focused: Element | null) => !focused || focused.matches("body, [inert] *");

/**
 * In browsers, the Tab key also reaches content outside the visible part of the window, so closed content is made
 * `inert`.
 */
export const Reach: Contract = ({ isOpen, children }) => {
  const place = useRef<View>(null);
  const left = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const element = place.current as unknown as HTMLElement;
    const isAgain = element.inert && isOpen;
    const focused = document.activeElement as HTMLElement | null;
    if (!isOpen) left.current = element.contains(focused) ? focused : null;
    element.inert = !isOpen;
    // When an overlay above this content has closed, the element that had the focus before gets it back. The microtask
    // runs after all overlays have closed.
    if (isAgain)
      queueMicrotask(() => {
        if (isLost(document.activeElement)) (left.current ?? element).focus({ preventScroll: true });
      });
  }, [isOpen]);
  return (
    <View ref={place} tabIndex={-1} style={styles.place}>
      {children}
    </View>
  );
};
