import { useContext, useEffect, useState } from "react";
import { Keyboard } from "react-native";
import { SafeAreaInsetsContext } from "react-native-safe-area-context";

/** Height of the app's main tab bar, which messages must not cover. */
const TAB_BAR = 56;

/** The height of the system bar together with the keyboard or, if the keyboard is closed, the tab bar. */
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
  // On Android, the keyboard's height doesn't include the system bar below the keyboard.
  return (insets?.bottom ?? 0) + (keyboard || TAB_BAR);
}
