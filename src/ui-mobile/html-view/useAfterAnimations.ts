import { useEffect, useState } from "react";
import { interactions } from "@/platform/interactions";

const REST_MS = 500;

/** True once the screen has come to rest: creating a web view would make its opening stutter. */
export function useAfterAnimations(): boolean {
  const [isAnimationFinished, setFinished] = useState(false);
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const cancel = interactions.runAfter(() => {
      timer = setTimeout(() => setFinished(true), REST_MS);
    });
    return () => {
      cancel();
      clearTimeout(timer);
    };
  }, []);
  return isAnimationFinished;
}
