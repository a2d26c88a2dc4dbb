import { Keyboard } from "react-native";
import type { IsTyping } from "./contract";

export const isTyping: IsTyping = () => Keyboard.isVisible();
