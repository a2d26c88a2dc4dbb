import { InteractionManager } from "react-native";
import type { Interactions } from "./contract";

const CEILING_MS = 1000;

export const interactions: Interactions = {
  runAfter: (task) => {
    const stop = () => {
      waiting.cancel();
      clearTimeout(timer);
    };
    const run = () => {
      stop();
      task();
    };
    const timer = setTimeout(run, CEILING_MS);
    const waiting = InteractionManager.runAfterInteractions(run);
    return stop;
  },
};
