import { Keyboard } from "react-native";
import type { Typing } from "./contract";

export const isTyping: Typing["isTyping"] = () => Keyboard.isVisible();

/** Android's scroll views do this by themselves. */
export const showField: Typing["showField"] = () => undefined;
