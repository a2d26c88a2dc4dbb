import { useContext, useEffect, useState } from "react";
import { Keyboard } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

/** The app's main tabs, which messages leave free. */
const TAB_BAR = 56;

/** How much of the screen's foot is taken: by the system's bar, and above it by the tabs or the keyboard. */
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
  // The keyboard's height is told without the bar that it stands on.
  return (insets?.bottom ?? 0) + (keyboard || TAB_BAR);
}
