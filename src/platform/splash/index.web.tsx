import type { Splash } from "./contract";

// `public/index.html` draws the splash screen, with the stored colour, before the app's code has loaded.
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
      // The browser's storage is full, so the next splash screen has the default colour.
    }
  },
};

// biome-ignore lint/security/noDangerouslySetInnerHtml: the HTML comes from the app's own page
export const ListShapes = () => <div aria-hidden dangerouslySetInnerHTML={{ __html: shapes }} />;
