import { useContext, useEffect, useState } from "react";
import { Keyboard } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

/** How much the system's bar or the keyboard takes of the screen's foot. */
export function useBottomEdge(): number {
  const insets = useContext(SafeAreaInsetsContext);
  const [keyboard, setKeyboard] = useState(() => Keyboard.metrics?.()?.height ?? 0);
  useEffect(() => {
    const shown = Keyboard.addListener("keyboardDidShow", (event) =>
      setKeyboard(event.endCoordinates.height),
    );
    const hidden = Keyboard.addListener("keyboardDidHide", () => setKeyboard(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return Math.max(insets?.bottom ?? 0, keyboard);
}
