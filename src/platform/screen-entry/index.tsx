import { useEffect, useState } from "react";
import { interactions } from "../interactions";
import { type ScreenEntry as Contract, HasEntered } from "./contract";

export { useHasEntered } from "./contract";

/** Android takes 400 ms, from the moment at which it has the screen. */
const DURATION = 500;

/** The phone's own stack moves its screens. */
export const ScreenEntry: Contract = ({ children }) => {
  const [hasEntered, setEntered] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const cancel = interactions.runAfter(() => {
      timer = setTimeout(() => setEntered(true), DURATION);
    });
    return () => {
      cancel();
      clearTimeout(timer);
    };
  }, []);
  return <HasEntered value={hasEntered}>{children}</HasEntered>;
};
