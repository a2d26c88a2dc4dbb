/*
 * Wraps a page in a component that derives the page's data from the store and the route, and
 * passes it on with callbacks and text helpers.
 */
import { type ComponentType, useMemo, useRef } from "react";
import { useAppStore, useStore } from "@/core/store";
import { decodeServerData, StripHTML } from "@/core/utils";
import type { PageRoute } from "@/navigation";
import { createReviewCallbacks } from "./callbacks";
import { constructData } from "./constructData";
import type { ReviewProps } from "./models";

const helper = { decodeServerData, StripHTML };

interface Routed {
  route: PageRoute;
}

/** Connects a page to the reviews of the current product or of the school. */
export function ReviewAdapter<Own extends Routed>(Page: ComponentType<ReviewProps & Routed>) {
  const ReviewPage = ({ route }: Own) => {
    const app = useAppStore();
    const store = useStore(
      "selectCurrentReviewData",
      "selectSchoolReviewData",
      "selectCurrentCourseId",
      "selectCurrentBundleId",
      "selectUserEnrollmentState",
      "selectSharedUserId",
      "selectSharedUserName",
      "selectSharedIsUserLoggedIn",
      "selectSharedUserProfilePhoto",
    );
    const data = useMemo(() => constructData(store, route), [store, route]);
    // The callbacks are created once per store and read the data through this ref. They keep their
    // identity when the data changes, yet act on the product of the latest render.
    const latest = useRef(data);
    latest.current = data;
    const callbacks = useMemo(() => createReviewCallbacks(app, () => latest.current), [app]);
    return <Page route={route} data={data} callbacks={callbacks} helper={helper} />;
  };
  return ReviewPage;
}
