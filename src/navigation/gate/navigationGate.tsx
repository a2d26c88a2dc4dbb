import { type ComponentType, useEffect, useState } from "react";
import { useStore } from "@/core/store";
import { interactions } from "@/platform/interactions";
import { Layout } from "@/ui-mobile/controls";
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
 * Holds a page back until its opening transition is over, and keeps it from being drawn again while it is not the
 * screen in front.
 */
export function navigationGate<Props extends { route?: PageRoute }>(
  Page: ComponentType<Props>,
  screenName?: string,
): ComponentType<Props> {
  const Held = heldPage(Page);
  const Gate = (props: Props) => {
    const current = useStore("selectNavigationCurrentScreen", "selectNavigationCurrentNavId");
    // The app's first screen moves in from nowhere.
    const [isReady, setReady] = useState(!current.navigationCurrentScreen);
    useEffect(() => interactions.runAfter(() => setReady(true)), []);
    const isInFront =
      (!screenName || screenName === current.navigationCurrentScreen) &&
      isCurrentVisit(props.route, current.navigationCurrentNavId);
    return (
      <Held isHeld={!isInFront} waiting={isReady ? undefined : <Waiting />} page={{ ...props, ...current }} />
    );
  };
  Gate.displayName = `navigationGate(${Page.displayName ?? Page.name})`;
  return Gate;
}
