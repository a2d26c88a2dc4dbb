import type { ReactNode } from "react";
import { flushSync } from "react-dom";
import { createRoot } from "react-dom/client";
import { baseThemeUi, ColorThemeProvider, getLightColorTheme, ThemeProvider } from "@/ui-mobile/theme";

const colors = getLightColorTheme();

/** Renders a view synchronously with the theme of the UI kit. Returns a function that unmounts it. */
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

/** Measures the milliseconds until a view is rendered. */
export const timed = (view: ReactNode) => async () => {
  const start = performance.now();
  const unmount = mount(view);
  const time = performance.now() - start;
  unmount();
  return time;
};
