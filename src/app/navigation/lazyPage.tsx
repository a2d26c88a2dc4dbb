import { type ComponentType, lazy, useState } from "react";
import { PageBoundary } from "./PageBoundary";

// biome-ignore lint/suspicious/noExplicitAny: the navigator hands every page its own route
export type Page = ComponentType<any>;

/** A page whose code loads when it is first opened; after a failure, once more. */
export function lazyPage(load: () => Promise<{ default: Page }>): Page {
  const start = () => lazy(load);
  let latest = start();
  return function LazyPage(props: object) {
    const [Loaded, setLoaded] = useState(() => latest);
    const reload = () => {
      latest = start();
      setLoaded(() => latest);
    };
    return (
      <PageBoundary onRetry={reload}>
        <Loaded {...props} />
      </PageBoundary>
    );
  };
}

/** A page of the first screen. Its code and texts are there; it runs when it is first drawn. */
export function readyPage(page: () => Page): Page {
  return function ReadyPage(props: object) {
    const Ready = page();
    return (
      <PageBoundary onRetry={() => undefined}>
        <Ready {...props} />
      </PageBoundary>
    );
  };
}
