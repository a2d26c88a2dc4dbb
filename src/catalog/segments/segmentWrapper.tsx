/*
 * Supplies the segment page with its data, callbacks and helpers. The adapter builds the data from
 * the store, the school's rules and the route, and takes callbacks that stay the same between
 * renders, so that an effect can depend on them. If the learner has no segment and the school
 * turns out to have none, that effect leaves the page. The callbacks ask the store about the
 * sign-in when they are called, not when they are created.
 */
import { type ComponentType, useEffect, useMemo, useRef, useState } from "react";
import { fetchStatus } from "@/core/constants";
import { useAppStore, useStore } from "@/core/store";
import { entrance, type PageRoute } from "@/navigation";
import type { SegmentList } from "../models/segments";
import * as navigation from "./navigation";
import { pathOf } from "./records";
import {
  constructData,
  type SegmentData,
  type SegmentParams,
  schoolRules,
  segmentSelectors,
} from "./SegmentDetailsUtils";
import { type SegmentScreenHelper, segmentScreenHelper } from "./SegmentScreenHelper";

type Toast = () => void;

function useSegmentCallbacks({ isFromStartupScreen }: SegmentParams) {
  const store = useAppStore();
  const isOpen = useRef(true);
  useEffect(() => {
    // Set again here, because React can run the cleanup and then the effect anew on the same
    // component, as Strict Mode does in development. The ref would otherwise stay false.
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return useMemo(() => {
    const isSignedIn = () => store.selectSharedIsUserLoggedIn();
    return {
      goToStore: navigation.navigateToStore,
      onSetCurrentSegment: (id: number) => store.doSetCurrentSegment(id),
      async onSetSegment(id: number, path: string, toast?: Toast) {
        // The promise resolves to the refusal, or to undefined on success, so a falsy result
        // allows the toast. After the page has unmounted, a learner's toast is skipped.
        const saving = store.doSetSegment(id, path, isSignedIn());
        // A visitor's choice is stored on the phone, so the toast doesn't have to wait for a response.
        if (!isSignedIn()) toast?.();
        else if (!(await saving) && isOpen.current) toast?.();
      },
      /** Lets the learner leave the page without choosing a segment, because the school has none. */
      goOnWithout() {
        entrance().excuseFromSegments();
        if (isFromStartupScreen) navigation.navigateToStartup();
        else navigation.navigateBack(isSignedIn());
      },
      goBack(isAfterSave = false) {
        // Only a save leads on to the startup page. Leaving without one goes back, even if the
        // learner came from there.
        if (isFromStartupScreen && isAfterSave) navigation.navigateToStartup();
        else navigation.navigateBack(isSignedIn());
      },
      setDetailsPageSegmentPath: (path: string) => store.doSetDetailsPageSegmentPath(path),
      onSetDetailsPageSegmentPath: (id: number, list: SegmentList) =>
        store.doSetDetailsPageSegmentPath(pathOf(id, list)),
      onSetDetailsPageSegmentId: (id: number) => store.doSetDetailsPageSegmentId(id),
      navigateToCourseSales: navigation.navigateToCourseDetails,
      navigateToCourseDashboard: navigation.navigateToLessonPlayer,
      onshowAllCourse: navigation.navigateToViewAll,
      navigateToSignup: navigation.navigateToSignup,
      /** Retries after a failure, because learners without a segment can't leave the page. */
      onFetchSegments: () => void store.doFetchSegments(),
    };
  }, [store, isFromStartupScreen]);
}
export type SegmentCallbacks = ReturnType<typeof useSegmentCallbacks>;

export interface SegmentPageProps extends SegmentParams {
  data: SegmentData;
  callbacks: SegmentCallbacks;
  helpers: SegmentScreenHelper;
  route?: PageRoute<"segment">;
}

/**
 * An empty list counts only after a successful fetch, since it is also empty before the first one.
 * An order of [3] without a segment 3 in the list counts as no segments too.
 */
const hasNoSegments = ({ segmentFetchStatus, segmentOrder, segmentList }: SegmentData) =>
  segmentFetchStatus === fetchStatus.SUCCESS && !segmentOrder.some((id) => segmentList[id]);

/** Passes data and callbacks to the page on which learners choose their segment, such as an exam. */
export function segmentWrapper(Page: ComponentType<SegmentPageProps>) {
  // Call the wrapper once per page, outside of rendering: each call creates a new component type,
  // and React would mount the page afresh if the type changed between renders.
  return function SegmentAdapter({ route }: { route?: PageRoute<"segment"> }) {
    const isFromProfile = Boolean(route?.params?.isFromProfile);
    const isFromStartupScreen = Boolean(route?.params?.isFromStartupScreen);
    const [rules] = useState(schoolRules);
    const data = constructData({ ...useStore(...segmentSelectors), ...rules, isFromProfile });
    const callbacks = useSegmentCallbacks({ isFromStartupScreen });
    const isStuck = !data.userSegmentId && hasNoSegments(data);
    useEffect(() => {
      if (isStuck) callbacks.goOnWithout();
    }, [isStuck, callbacks]);
    const page = { data, callbacks, helpers: segmentScreenHelper, isFromProfile, isFromStartupScreen };
    return <Page {...page} route={route} />;
  };
}
