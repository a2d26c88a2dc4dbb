import type { Splash } from "./contract";

export const splash: Splash = {
  keep: () => undefined,
  hide: () => undefined,
  // The page reads it before the app's code is there, see public/index.html.
  prepareNext: (ground) => {
    document.documentElement.style.backgroundColor = ground;
    try {
      localStorage.setItem("ground", ground);
    } catch {
      // The store is full: the next start begins in white.
    }
  },
};
