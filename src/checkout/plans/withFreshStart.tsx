import { type ComponentType, useEffect, useRef } from "react";
import { useStore } from "@/core/store";
import { resetNavigationState } from "@/navigation";

/**
 * Plans belong to one segment of the school. If the learner's segment changes, even on a screen that covers this
 * page, the navigation is reset to the dashboard. The same happens if a learner without a segment signs out.
 */
export function withFreshStart<Props extends object>(Page: ComponentType<Props>): ComponentType<Props> {
  return function FreshStart(props: Props) {
    const { userSegmentId: segmentId, sharedIsUserLoggedIn: isUserLoggedIn } = useStore(
      "selectUserSegmentId",
      "selectSharedIsUserLoggedIn",
    );
    const known = useRef({ segmentId, isUserLoggedIn });
    useEffect(() => {
      const before = known.current;
      known.current = { segmentId, isUserLoggedIn };
      const hasLeft = before.isUserLoggedIn && !isUserLoggedIn && !segmentId;
      if (before.segmentId !== segmentId || hasLeft) resetNavigationState({ isUserLoggedIn });
    }, [segmentId, isUserLoggedIn]);
    return <Page {...props} />;
  };
}
