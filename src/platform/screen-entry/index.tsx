import { useEffect, useState } from "react";
import { interactions } from "../interactions";
import { type ScreenEntry as Contract, HasEntered } from "./contract";

export { useHasEntered } from "./contract";

/** Android's animation takes 400 ms. Before it can start, the native screen must be created. */
const DURATION = 500;

/** On phones, the native stack animates the screens. This component sets `HasEntered` when the animation is over. */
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
