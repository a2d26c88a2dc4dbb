import { type ComponentType, startTransition, useEffect, useState } from "react";

declare global {
  /** Props of the views that are loaded after the first screen. Each view adds its own entry. */
  interface LateViews {}
}

type LateViewName = keyof LateViews;
type Views = { [Name in LateViewName]: ComponentType<LateViews[Name]> };

let load: (name: LateViewName) => Promise<Partial<Views>> = () => new Promise(() => undefined);
let views: Partial<Views> = {};

/** Sets the function that loads views for `lateView`. It may return more views than the requested one. */
export function provideLateViews(source: typeof load): void {
  load = source;
  views = {};
}

/**
 * Returns a component that renders a view whose code is only loaded after the first screen. Until the code has
 * loaded, the component renders `Meanwhile`, which takes up the same space, so that the layout doesn't shift.
 * The views come from `catalog/main-screen/lateViews.ts`.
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
