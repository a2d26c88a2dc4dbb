import { type ComponentType, useEffect, useState } from "react";

declare global {
  /** Views that screens of the first download draw and that come after it, with the props of each. */
  interface LateViews {}
}

type LateViewName = keyof LateViews;
type Views = { [Name in LateViewName]: ComponentType<LateViews[Name]> };

let load: () => Promise<Views> = () => new Promise(() => undefined);
let views: Views | undefined;

/** Says where these views come from. */
export function provideLateViews(source: () => Promise<Views>): void {
  load = source;
  views = undefined;
}

/** Stands for a view whose code is not needed for the first screen. `Meanwhile` keeps its place until that is there. */
export function lateView<Name extends LateViewName>(
  name: Name,
  Meanwhile: ComponentType<LateViews[Name]> = () => null,
): ComponentType<LateViews[Name]> {
  const LateView = (props: LateViews[Name]) => {
    const [known, setKnown] = useState(views);
    useEffect(() => {
      if (known) return;
      let isShown = true;
      const show = (loaded: Views) => {
        views = loaded;
        if (isShown) setKnown(loaded);
      };
      load().then(show, (reason) => console.warn(`The view ${name} can't be loaded`, reason));
      return () => {
        isShown = false;
      };
    }, [known]);
    const View: ComponentType<LateViews[Name]> = known?.[name] ?? Meanwhile;
    return <View {...props} />;
  };
  LateView.displayName = `lateView(${name})`;
  return LateView;
}
