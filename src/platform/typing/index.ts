import { Keyboard } from "react-native";
import type { Typing } from "./contract";

export const isTyping: Typing["isTyping"] = () => Keyboard.isVisible();

/** Android's scroll views already keep the focused text field visible. */
export const showField: Typing["showField"] = () => undefined;
