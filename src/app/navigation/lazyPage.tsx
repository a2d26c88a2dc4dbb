import type { NavigationProp, ParamListBase } from "@react-navigation/native";
import { type ComponentType, lazy, startTransition, useEffect, useRef, useState } from "react";
import { whenQuiet } from "@/core/http";
import { PageBoundary } from "./PageBoundary";

// biome-ignore lint/suspicious/noExplicitAny: the navigator hands every page its own route
export type Page = ComponentType<any>;

interface Routed {
  /** Missing where a page stands before the navigator. */
  navigation?: NavigationProp<ParamListBase>;
}

/** Long enough for the first screen's data on a slow line. */
const PATIENCE = 8000;

/** A tab's page out of sight gets ready too, but takes neither line nor processor from the one in front. */
function useIsDue(navigation: Routed["navigation"]): boolean {
  const [isDue, setDue] = useState(() => navigation?.isFocused() ?? true);
  useEffect(() => {
    if (isDue || !navigation) return;
    void whenQuiet(PATIENCE).then(() => startTransition(() => setDue(true)));
    return navigation.addListener("focus", () => setDue(true));
  }, [isDue, navigation]);
  return isDue;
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
