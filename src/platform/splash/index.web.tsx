import type { Splash } from "./contract";

// The page draws it, and reads what is kept for it, before the app's code is there: see public/index.html.
const picture = globalThis.document?.getElementById("start");
const shapes = picture?.querySelector(".shapes")?.outerHTML ?? "";

export const splash: Splash = {
  keep: () => undefined,
  hide: () => picture?.remove(),
  prepareNext: (ground) => {
    document.documentElement.style.backgroundColor = ground;
    document.querySelector("meta[name=theme-color]")?.setAttribute("content", ground);
    try {
      localStorage.setItem("ground", ground);
    } catch {
      // The store is full: the next start begins in the colour of the build.
    }
  },
};

// biome-ignore lint/security/noDangerouslySetInnerHtml: it is the page's own
export const ListShapes = () => <div aria-hidden dangerouslySetInnerHTML={{ __html: shapes }} />;
