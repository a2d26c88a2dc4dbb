/*
 * Fetches the signed URL for the attachments of one lesson and keeps it in the store.
 * `doFetchAttachmentForLesson` hands `run` the request together with the actions for its start,
 * success and failure, and the reducer turns these into a status, a URL or an error. There is a
 * single slot instead of one per lesson, so a new result replaces the previous one.
 * `doResetAttachmentBundle` empties the slot.
 */
import { type Failed, type RequestFailure, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { DownloadTypes, type FetchStatus, fetchStatus } from "@/core/constants";
import type { Action, Bare, Bundle } from "@/core/store";
import { API_URLS, attachmentApiActions as actions } from "../constants";

interface AttachmentInitialState {
  /** Signed URL for all attachments of a lesson, with "*" in place of the file name. */
  contentSignedUrl: string;
  fetchStatus: FetchStatus;
  error: RequestFailure | null;
}

declare global {
  interface StoreStates {
    attachmentBundle: AttachmentInitialState;
  }
  interface StoreSelectors {
    selectAttachmentData: AttachmentInitialState;
  }
  interface StoreActions {
    doFetchAttachmentForLesson(request: {
      course_id: number;
      lesson_id: number;
      /** The course's `signedUrlAuthToken`. */
      token?: string;
    }): Promise<void>;
    doResetAttachmentBundle(): void;
  }
  interface StoreMessages {
    [actions.ATTACHMENT_API_REQUEST]: { courseId: number };
    [actions.ATTACHMENT_API_SUCCESS]: { response: { content_signed_url: string } };
    [actions.ATTACHMENT_API_FAILURE]: Failed;
    [actions.ATTACHMENT_API_RESET]: Bare;
  }
}

const initial: AttachmentInitialState = { contentSignedUrl: "", fetchStatus: fetchStatus.IDLE, error: null };

function reducer(state: AttachmentInitialState = initial, action: Action): AttachmentInitialState {
  switch (action.type) {
    case actions.ATTACHMENT_API_REQUEST:
      // The previous URL stays in the state during the request; a success replaces it and a reset
      // clears it.
      return { ...state, fetchStatus: fetchStatus.IN_PROGRESS };
    case actions.ATTACHMENT_API_SUCCESS:
      return {
        ...state,
        fetchStatus: fetchStatus.SUCCESS,
        contentSignedUrl: action.response.content_signed_url,
      };
    case actions.ATTACHMENT_API_FAILURE:
      return { ...state, fetchStatus: fetchStatus.FAILED, error: action.error };
    case actions.ATTACHMENT_API_RESET:
      // Returns the shared initial object, so a second reset in a row leaves the state reference
      // unchanged.
      return initial;
    default:
      return state;
  }
}

/** Attachments of the lesson whose attachment list is open. */
export const attachmentBundle: Bundle = {
  name: "attachmentBundle",
  getReducer: () => reducer,
  learnerState: "all",
  selectAttachmentData: (state) => state.attachmentBundle,
  // The lesson's ID is part of `key` because one course can have several lessons.
  doFetchAttachmentForLesson: (lesson) => (context) =>
    run(context, {
      start: { type: actions.ATTACHMENT_API_REQUEST, courseId: lesson.course_id },
      key: [lesson.course_id, lesson.lesson_id],
      // `lesson` is spread into the request body, so its member names are the ones that the server
      // receives; renaming them would change the request. `action` and `content_version` come
      // after the spread and therefore can't be overridden by it. The configuration is read when
      // the request is made, not when the action is created.
      request: () =>
        context.httpApi.post(API_URLS.ATTACHMENT_URL, {
          ...lesson,
          action: DownloadTypes.ATTACHMENT_CONTENT,
          content_version: getCustomerConfig().content_version,
        }),
      succeed: (response) => ({ type: actions.ATTACHMENT_API_SUCCESS, response }),
      fail: (error) => ({ type: actions.ATTACHMENT_API_FAILURE, error }),
    }),
  doResetAttachmentBundle:
    () =>
    ({ dispatch }) => {
      dispatch({ type: actions.ATTACHMENT_API_RESET });
    },
};
