import type { ReactNode } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { baseThemeUi, ColorThemeProvider, getLightColorTheme, ThemeProvider } from "@/ui-mobile/theme";

const colors = getLightColorTheme();

/** Draws inside the kit's themes, at once, and gives the way to take it down again. */
export function mount(view: ReactNode): () => void {
  const element = document.createElement("div");
  element.style.cssText = "width:400px;height:800px;display:flex";
  document.body.append(element);
  const root = createRoot(element);
  flushSync(() =>
    root.render(
      <ThemeProvider theme={baseThemeUi}>
        <ColorThemeProvider theme={colors}>{view}</ColorThemeProvider>
      </ThemeProvider>,
    ),
  );
  return () => {
    flushSync(() => root.unmount());
    element.remove();
  };
}

/** The milliseconds that a view takes to be drawn. */
export const timed = (view: ReactNode) => async () => {
  const start = performance.now();
  const unmount = mount(view);
  const time = performance.now() - start;
  unmount();
  return time;
};
