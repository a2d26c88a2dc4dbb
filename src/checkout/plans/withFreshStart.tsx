import { type ComponentType, useEffect, useRef } from "react";
import { useStore } from "@/core/store";
import { resetNavigationState } from "@/navigation";

/**
 * Each segment of the school, such as an exam, has its own plans. If the learner's segment changes, the
 * navigation is therefore reset to the dashboard. The same happens if a learner without a segment signs out.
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
