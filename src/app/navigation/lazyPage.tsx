import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { type ComponentType, lazy, startTransition, useEffect, useRef, useState } from "react";
import { useStore } from "@/core/store";
import { whenFirstScreenIsThere } from "./loadLater";
import { PageBoundary } from "./PageBoundary";

// biome-ignore lint/suspicious/noExplicitAny: the navigator hands every page its own route
export type Page = ComponentType<any>;

interface Routed {
  /** Missing where a page stands before the navigator. */
  navigation?: NavigationProp<ParamListBase>;
}

/** A tab's page out of sight gets ready too, but takes neither line nor processor from the one in front. */
function useIsDue(navigation: Routed["navigation"]): boolean {
  const [isDue, setDue] = useState(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    if (isDue || !navigation) return;
    void whenFirstScreenIsThere().then(() => startTransition(() => setDue(true)));
    return navigation.addListener("focus", () => setDue(true));
  }, [isDue, navigation]);
  return isDue;
}

/** A page whose code loads when it is first opened; after a failure, at the next try or opening, or with the network. */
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
    // Tabs are got ready out of sight: what failed there is tried again as the learner comes.
    useEffect(() => navigation?.addListener("focus", () => void boundary.current?.retry()), [navigation]);
    // biome-ignore lint/correctness/useExhaustiveDependencies: what failed without a network comes with one
    useEffect(() => void boundary.current?.retry(), [networkReturnedAt]);
    const isDue = useIsDue(navigation);
    return (
      <PageBoundary ref={boundary} onFailure={renew} onRetry={() => setLoaded(() => latest)}>
        {isDue && <Loaded {...props} />}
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
