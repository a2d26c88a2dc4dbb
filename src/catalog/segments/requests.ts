/*
 * Creates the store's actions for loading the segments, saving a choice and removing a learner
 * from a segment. Each request reports its start, success or failure as an action. Saving has two
 * paths: a visitor's choice is dispatched straight into the store without a request to the server,
 * while a learner's choice is sent first and takes effect only after the server has accepted it.
 */
import { authActions } from "@/auth";
import { run, send } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { notifications } from "@/core/constants";
import { setPersistDataToDirty } from "@/core/http";
import { showToast } from "@/core/services";
import type { Action, Bundle } from "@/core/store";
import { API_URLS, segmentActions as actions, segmentStates } from "@/courses";
import type { SegmentsData } from "../models/segments";
import type { SegmentsAnswer } from "./records";

const addressOf = (segmentId: number) => `${API_URLS.SEGMENT_URL}/${segmentId}`;

/**
 * The new segmentState travels in the field `state`, not in `data`, because that is where the
 * reducer reads it for SET_SEGMENT_SUCCESS.
 */
const chosen = (state: SegmentsData["segmentState"]): Action => ({
  type: actions.SET_SEGMENT_SUCCESS,
  state,
});
const productsOf = (data: number): Action => ({ type: actions.FETCH_SEGMENT_PRODUCTS, data });

declare global {
  interface StoreMessages {
    [authActions.SET_VISITOR_SEGMENT]: { data: number };
    [authActions.SET_USER_SEGMENT_ID]: { data: number };
  }
}

type Creators = "doFetchSegments" | "doSetSegment" | "doRemoveSelectedSegment";

export const segmentRequests: Pick<Bundle, Creators> = {
  doFetchSegments: () => (context) => {
    const school_id = getCustomerConfig().SCHOOL_ID;
    return run<SegmentsAnswer>(context, {
      start: { type: actions.SEGMENT_API_REQUEST },
      key: school_id,
      audience: "everyone",
      request: () => context.httpApi.get(API_URLS.SEGMENT_URL, { school_id }),
      succeed: (data) => ({ type: actions.SEGMENT_API_SUCCESS, data }),
      fail: (data) => ({ type: actions.SEGMENT_API_FAILURE, data }),
    });
  },
  doSetSegment: (segment_id, segment_path, isUserLoggedIn) => async (context) => {
    const { dispatch, httpApi } = context;
    // Everything in this branch runs before the first await, so the visitor's choice is in the
    // store as soon as the call returns, even if the caller ignores the promise.
    if (!isUserLoggedIn) {
      dispatch({ type: actions.SET_SEGMENT_REQUEST });
      // Not awaited, because all cached responses already count as stale when this call returns.
      void setPersistDataToDirty();
      dispatch({ type: authActions.SET_VISITOR_SEGMENT, data: segment_id });
      dispatch({ type: notifications.CLEAR_CACHE });
      dispatch(chosen(segmentStates.SET_GUEST_SEGMENT));
      dispatch(productsOf(segment_id));
      dispatch({ type: actions.SET_SEGMENT_DETAILS_PATH, data: segment_path });
      return undefined;
    }
    const refusal = await send(context, {
      start: { type: actions.SET_SEGMENT_REQUEST },
      request: () => httpApi.patch(addressOf(segment_id), { segment_path, segment_id }),
      succeed: () => {
        // Runs only after the server has accepted the choice, so a rejected one doesn't make the
        // cached responses stale.
        void setPersistDataToDirty();
        return { type: authActions.SET_USER_SEGMENT_ID, data: segment_id };
      },
      fail: (data) => {
        // The page closes before the request has ended, so the error is shown in a toast.
        showToast(data.errorMessage);
        return { type: actions.SET_SEGMENT_FAILURE, data };
      },
    });
    // A refusal ends the call here, before the segment's state and products are changed. The
    // caller receives the refusal, whereas undefined means success.
    if (refusal) return refusal;
    dispatch(chosen(segmentStates.SET_SEGMENT));
    dispatch(productsOf(segment_id));
    dispatch({ type: notifications.CLEAR_CACHE });
  },
  doRemoveSelectedSegment: (segmentId) => (context) =>
    run(context, {
      start: { type: actions.REMOVE_SEGMENT_REQUEST },
      request: () => context.httpApi.patch(addressOf(segmentId), { remove_user_from_segment: true }),
      succeed: () => ({ type: actions.REMOVE_SEGMENT_SUCCESS }),
      fail: (data) => ({ type: actions.REMOVE_SEGMENT_FAILURE, data }),
    }),
};
