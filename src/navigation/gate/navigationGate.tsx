import { type ComponentType, useDeferredValue, useEffect, useState } from "react";
import { useStore } from "@/core/store";
import { interactions } from "@/platform/interactions";
import { Layout } from "@/ui-mobile/layout";
import { Loading } from "@/ui-mobile/loading";
import { heldPage } from "./heldPage";
import { isCurrentVisit, type PageRoute } from "./inFront";

const style = { flex: 1 } as const;

const Waiting = () => (
  <Layout level="4" style={style}>
    <Loading status="primary" size="medium" />
  </Layout>
);

/**
 * Doesn't render a page before its opening transition is over, and doesn't re-render it while another screen is in
 * front. When the learner returns to the page, it is re-rendered with low priority, so that the app responds to the tap
 * immediately.
 */
export function navigationGate<Props extends { route?: PageRoute }>(
  Page: ComponentType<Props>,
  screenName?: string,
): ComponentType<Props> {
  const Held = heldPage(Page);
  const Gate = (props: Props) => {
    const current = useStore("selectNavigationCurrentScreen", "selectNavigationCurrentNavId");
    // The app's first screen opens without a transition or a tap, so it is rendered at once.
    const isFirst = !current.navigationCurrentScreen;
    const [isReady, setReady] = useState(isFirst);
    useEffect(() => interactions.runAfter(() => setReady(true)), []);
    const isInFront =
      isFirst ||
      ((!screenName || screenName === current.navigationCurrentScreen) &&
        isCurrentVisit(props.route, current.navigationCurrentNavId));
    const isAnswered = useDeferredValue(isInFront);
    return (
      <Held
        isHeld={!isInFront || !isAnswered}
        waiting={isReady ? undefined : <Waiting />}
        page={{ ...props, ...current }}
      />
    );
  };
  Gate.displayName = `navigationGate(${Page.displayName ?? Page.name})`;
  return Gate;
}
