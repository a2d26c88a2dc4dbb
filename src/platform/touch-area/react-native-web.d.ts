/**
 * Types the library's inner path, including `dataSet`, which React Native's own `PressableProps`
 * lack.
 */
declare module "react-native-web/dist/exports/Pressable" {
  import type { ComponentType } from "react";
  import type { PressableProps } from "react-native";

  const Pressable: ComponentType<PressableProps & { dataSet?: Record<string, string> }>;
  export default Pressable;
}
