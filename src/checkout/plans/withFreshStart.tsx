import { type ComponentType, useEffect, useRef } from "react";
import { useStore } from "@/core/store";
import { resetNavigationState } from "@/navigation";

/**
 * Each segment of the school, such as an exam, has its own plans. If the learner's segment changes, the
 * navigation is therefore reset to the dashboard. The same happens if a learner without a segment signs out. If a visitor
 * without a segment signs in, for example to subscribe, the account's segment counts as unchanged.
 */
export function withFreshStart<Props extends object>(Page: ComponentType<Props>): ComponentType<Props> {
  return function FreshStart(props: Props) {
    const store = useStore(
      "selectUserSegmentId",
      "selectSharedIsUserLoggedIn",
      "selectSharedIsUserVerificationPending",
    );
    const { userSegmentId: segmentId, sharedIsUserLoggedIn: isUserLoggedIn } = store;
    const isSigningIn = store.sharedIsUserVerificationPending;
    const known = useRef({ segmentId, isUserLoggedIn });
    useEffect(() => {
      if (isSigningIn) return;
      const before = known.current;
      known.current = { segmentId, isUserLoggedIn };
      const hasLeft = before.isUserLoggedIn && !isUserLoggedIn && !segmentId;
      const hasArrived = !before.isUserLoggedIn && isUserLoggedIn && !before.segmentId;
      if ((before.segmentId !== segmentId && !hasArrived) || hasLeft)
        resetNavigationState({ isUserLoggedIn });
    }, [segmentId, isUserLoggedIn, isSigningIn]);
    return <Page {...props} />;
  };
}
