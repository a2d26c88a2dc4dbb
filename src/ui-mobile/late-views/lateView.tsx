import { type ComponentType, startTransition, useEffect, useState } from "react";

declare global {
  /** Props of the views that are loaded after the first screen. Each view adds its own entry. */
  interface LateViews {}
}

type LateViewName = keyof LateViews;
type Views = { [Name in LateViewName]: ComponentType<LateViews[Name]> };

let load: (name: LateViewName) => Promise<Partial<Views>> = () => new Promise(() => undefined);
let views: Partial<Views> = {};

/** Sets the function that loads late views. This function may return more views than the requested one. */
export function provideLateViews(source: typeof load): void {
  load = source;
  views = {};
}

/**
 * Stands in for a view whose code the first screen doesn't need, such as a view that only some schools have or that
 * opens on a press. `Meanwhile` is rendered until the code has loaded, and takes up the view's space, so that the
 * layout doesn't shift under a finger. The views come from `catalog/main-screen/lateViews.ts`, which loads right after
 * the first screen.
 */
export function lateView<Name extends LateViewName>(
  name: Name,
  Meanwhile: ComponentType<LateViews[Name]> = () => null,
): ComponentType<LateViews[Name]> {
  const LateView = (props: LateViews[Name]) => {
    const [known, setKnown] = useState(views);
    const isKnown = name in known;
    useEffect(() => {
      if (isKnown) return;
      let isShown = true;
      const show = (loaded: Partial<Views>) => {
        views = { ...views, ...loaded };
        // The transition lets React interrupt the rendering of the loaded view to handle taps.
        if (isShown) startTransition(() => setKnown(views));
      };
      load(name).then(show, (reason) => console.warn(`The view ${name} can't be loaded`, reason));
      return () => {
        isShown = false;
      };
    }, [isKnown]);
    const View: ComponentType<LateViews[Name]> = known[name] ?? Meanwhile;
    return <View {...props} />;
  };
  LateView.displayName = `lateView(${name})`;
  return LateView;
}
