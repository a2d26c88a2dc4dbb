/**
 * React Native's `Pressable`. It ignores `hitSlop` in browsers, so `metro.config.js` replaces it there with
 * `Pressable.tsx`.
 */
export { Pressable } from "react-native";
