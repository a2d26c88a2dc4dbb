/*
 * Passes back handling on to React Native, and turns its subscription object into a remove
 * function.
 */
import { BackHandler } from "react-native";
import type { Back } from "./contract";

export const back: Back = {
  subscribe: (handler) => {
    const subscription = BackHandler.addEventListener("hardwareBackPress", handler);
    return () => subscription.remove();
  },
  exitApp: () => BackHandler.exitApp(),
};
