import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { type ComponentType, lazy, startTransition, useEffect, useRef, useState } from "react";
import { useStore } from "@/core/store";
import { whenFirstScreenIsThere } from "./loadLater";
import { PageBoundary } from "./PageBoundary";

// biome-ignore lint/suspicious/noExplicitAny: the navigator hands every page its own route
export type Page = ComponentType<any>;

interface Routed {
  /** Missing if the page is rendered outside the navigator. */
  navigation?: NavigationProp<ParamListBase>;
}

/**
 * Whether the page's code may be loaded now. Tabs in the background wait until the first screen has its data, so that
 * they don't slow down the first screen.
 */
function useIsDue(navigation: Routed["navigation"]): boolean {
  const [isDue, setDue] = useState(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    if (isDue || !navigation) return;
    void whenFirstScreenIsThere().then(() => startTransition(() => setDue(true)));
    return navigation.addListener("focus", () => setDue(true));
  }, [isDue, navigation]);
  return isDue;
}

/**
 * A page whose code is loaded when the page is first opened. After a failure, the code is loaded again when the learner
 * presses "retry" or comes back to the page, or when the device is online again.
 */
export function lazyPage(load: () => Promise<{ default: Page }>): Page {
  let latest = lazy(load);
  const renew = () => {
    latest = lazy(load);
  };
  return function LazyPage(props: Routed) {
    const [Loaded, setLoaded] = useState(() => latest);
    const boundary = useRef<PageBoundary>(null);
    const { navigation } = props;
    const { networkReturnedAt } = useStore("selectNetworkReturnedAt");
    // A background tab may have failed to load. It is retried when the learner opens it.
    useEffect(() => navigation?.addListener("focus", () => void boundary.current?.retry()), [navigation]);
    // biome-ignore lint/correctness/useExhaustiveDependencies: retries when the network is back
    useEffect(() => void boundary.current?.retry(), [networkReturnedAt]);
    const isDue = useIsDue(navigation);
    return (
      <PageBoundary ref={boundary} onFailure={renew} onRetry={() => setLoaded(() => latest)}>
        {isDue && <Loaded {...props} />}
      </PageBoundary>
    );
  };
}

/**
 * Creates a page whose code and texts are already loaded. To start the app faster, the page's modules are only executed
 * at the first render.
 */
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
