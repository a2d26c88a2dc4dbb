import { type ComponentType, startTransition, useEffect, useState } from "react";

declare global {
  /** Views that screens of the first download draw and that come after it, with the props of each. */
  interface LateViews {}
}

type LateViewName = keyof LateViews;
type Views = { [Name in LateViewName]: ComponentType<LateViews[Name]> };

let load: (name: LateViewName) => Promise<Partial<Views>> = () => new Promise(() => undefined);
let views: Partial<Views> = {};

/** Sets the function that loads late views. It may bring others beside the one that is asked for. */
export function provideLateViews(source: typeof load): void {
  load = source;
  views = {};
}

/**
 * Stands for a view whose code is not needed for the first screen, as what only some schools have or what a press opens.
 * `Meanwhile` keeps its place, so that nothing moves away under a finger. The view itself is handed out by
 * `catalog/main-screen/lateViews.ts`, which comes right after that screen.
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
        // Taps, and answers that come meanwhile, are not kept waiting.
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
