import { type ComponentType, type ReactNode, useEffect, useRef, useState } from "react";
import { useStore } from "@/core/store";
import { interactions } from "@/platform/interactions";
import { Layout } from "@/ui-mobile/controls";
import { Loading } from "@/ui-mobile/loading";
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
  const Gate = (props: Props) => {
    const { navigationCurrentScreen, navigationCurrentNavId } = useStore(
      "selectNavigationCurrentScreen",
      "selectNavigationCurrentNavId",
    );
    const [isReady, setReady] = useState(false);
    useEffect(() => interactions.runAfter(() => setReady(true)), []);

    const isInFront =
      (!screenName || screenName === navigationCurrentScreen) &&
      isCurrentVisit(props.route, navigationCurrentNavId);
    const drawn = useRef<ReactNode>(null);
    if (isInFront || !drawn.current) {
      drawn.current = isReady ? (
        <Page {...props} {...{ navigationCurrentScreen, navigationCurrentNavId }} />
      ) : (
        <Waiting />
      );
    }
    // The same element again costs nothing below.
    return drawn.current;
  };
  Gate.displayName = `navigationGate(${Page.displayName ?? Page.name})`;
  return Gate;
}
