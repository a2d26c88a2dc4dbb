import { type ComponentType, useEffect, useRef } from "react";
import { useStore } from "@/core/store";
import { resetNavigationState } from "@/navigation";

/**
 * Plans are sold to one segment of the school. Whoever changes theirs, also on a page above this one, starts again
 * with the dashboard, and so does who signs out and has none.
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
