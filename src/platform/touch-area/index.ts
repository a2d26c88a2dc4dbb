/** Supports `hitSlop` also in browsers, where `metro.config.js` replaces it with the component in this folder. */
export { Pressable } from "react-native";
