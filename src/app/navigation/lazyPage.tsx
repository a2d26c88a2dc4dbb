import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { type ComponentType, lazy, useEffect, useRef, useState } from "react";
import { PageBoundary } from "./PageBoundary";

// biome-ignore lint/suspicious/noExplicitAny: the navigator hands every page its own route
export type Page = ComponentType<any>;

interface Routed {
  /** Missing where a page stands before the navigator. */
  navigation?: NavigationProp<ParamListBase>;
}

/** A page whose code loads when it is first opened; after a failure, at the next try or opening. */
export function lazyPage(load: () => Promise<{ default: Page }>): Page {
  let latest = lazy(load);
  const renew = () => {
    latest = lazy(load);
  };
  return function LazyPage(props: Routed) {
    const [Loaded, setLoaded] = useState(() => latest);
    const boundary = useRef<PageBoundary>(null);
    // Tabs are got ready out of sight: what failed there is tried again as the learner comes.
    const { navigation } = props;
    useEffect(() => navigation?.addListener("focus", () => void boundary.current?.retry()), [navigation]);
    return (
      <PageBoundary ref={boundary} onFailure={renew} onRetry={() => setLoaded(() => latest)}>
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
