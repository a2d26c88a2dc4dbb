/*
 * Keeps the content of scanned QR codes in the store, keyed by the scanned text, and notes which
 * code is current. Fetching a code makes it current at once and stores a placeholder, which the
 * parsed answer or a failure replaces later. The selectors for details, status and error follow
 * the current code, so a late answer for another code fills the cache without changing what is
 * shown.
 */
import { type RequestFailure, run } from "@/core/app-state";
import { getCustomerConfig } from "@/core/config";
import { apiErrorCodes, type FetchStatus, fetchStatus, notifications, urls } from "@/core/constants";
import type { ApiError } from "@/core/http";
import { crashReporter } from "@/core/log";
import { type Action, type Bundle, createSelector } from "@/core/store";
import { noError, type QrCodeInitialData, type QrDetail, type QrError, unknownCode } from "./models";
import { type QrAnswer, readQrAnswer } from "./readAnswer";

const QR_CODE_API = `${urls.API_BASE_URL}/learner/v5/qr_codes`;

const qrCodeApiActions = {
  QR_CODE_API_REQUEST: "@qrCode/qrCodeApiFetch",
  QR_CODE_API_FAILURE: "@qrCode/qrCodeApiFailed",
  QR_CODE_API_SUCCESS: "@qrCode/qrCodeApiSuccess",
  SET_CURRENT_ACCESSING_QRCODE: "@qrCode/currentAccessingQrCode",
} as const;
const actions = qrCodeApiActions;

declare global {
  interface StoreStates {
    qrCodeBundle: QrCodeInitialData;
  }
  interface StoreSelectors {
    selectQrBundleData: QrCodeInitialData;
    selectQrDetails: QrCodeInitialData["qrDetails"];
    selectCurrentAccessingQrCode: string | null;
    selectCurrentAccessingQrDetails: QrDetail | null;
    selectCurrentAccessingQrFetchStatus: FetchStatus;
    selectCurrentAccessingQrError: QrError;
  }
  interface StoreActions {
    /** Fetches the content of a scanned QR code and opens it. */
    doFetchQrCodeDetails(qrCode: string): Promise<void>;
    /** Opens the content of a QR code that has already been fetched. */
    doSetCurrentAccessingQrCode(qrCode: string): void;
  }
  interface StoreMessages {
    [actions.QR_CODE_API_REQUEST]: { qrCode: string };
    [actions.QR_CODE_API_SUCCESS]: { qrCode: string; detail: QrDetail };
    [actions.QR_CODE_API_FAILURE]: { qrCode: string; error: RequestFailure };
    [actions.SET_CURRENT_ACCESSING_QRCODE]: { qrCode: string };
  }
}

/**
 * Also the state after the cache is cleared, so the reducer must never change it in place.
 */
const initial: QrCodeInitialData = { qrDetails: {}, currentAccessingQrCode: null };

function reducer(state: QrCodeInitialData = initial, action: Action): QrCodeInitialData {
  // Replaces the entry of one code in a copy of the state. The entries of the other codes stay the
  // same objects.
  const withDetail = (qrCode: string, detail: QrDetail): QrCodeInitialData => ({
    ...state,
    qrDetails: { ...state.qrDetails, [qrCode]: detail },
  });
  switch (action.type) {
    // Discards an earlier result of this code, so a retry shows neither the old error nor old
    // content. The IN_PROGRESS status also keeps `openCode` from requesting the code a second
    // time.
    case actions.QR_CODE_API_REQUEST:
      return {
        ...withDetail(action.qrCode, { ...unknownCode, fetchStatus: fetchStatus.IN_PROGRESS }),
        currentAccessingQrCode: action.qrCode,
      };
    // Leaves the current code alone, because the learner may have opened another one since the
    // request started.
    case actions.QR_CODE_API_SUCCESS:
      return withDetail(action.qrCode, action.detail);
    case actions.QR_CODE_API_FAILURE:
      return withDetail(action.qrCode, {
        ...unknownCode,
        fetchStatus: fetchStatus.FAILED,
        error: action.error,
      });
    // Doesn't check that the code has an entry. Without one, the details are null and the status
    // is IDLE.
    case actions.SET_CURRENT_ACCESSING_QRCODE:
      return { ...state, currentAccessingQrCode: action.qrCode };
    case notifications.CLEAR_CACHE:
      return initial;
    default:
      return state;
  }
}

/**
 * Has the shape of an API error, so that a problem found in the app ends in the same failure
 * action as a failed request.
 */
const refusal: ApiError = { error: { errorCode: apiErrorCodes.JS_ERROR, errorMessage: "" } };

/** Escapes the code's text, which could otherwise send the request to another API of the school's server. */
function addressOf(qrCode: string): string {
  // Slashes are kept and the parts between them are escaped one by one, so `abc?x=1#y` becomes
  // `abc%3Fx%3D1%23y` and can't start a query. `encodeURIComponent` leaves dots unchanged, so the
  // parts `.` and `..`, which would move the address to another path, are refused instead.
  const parts = qrCode.split("/");
  if (parts.includes(".") || parts.includes("..")) throw refusal;
  return [QR_CODE_API, ...parts.map(encodeURIComponent)].join("/");
}

/** If a response can't be parsed, the learner only sees that the request has failed. */
function read(answer: QrAnswer): QrDetail {
  try {
    return readQrAnswer(answer, Date.now());
  } catch (error) {
    // The refusal thrown next doesn't carry the cause, so the cause is reported first.
    crashReporter.notify(error);
    throw refusal;
  }
}

/** The QR codes that the learner has scanned since the app was started. */
export const qrCodeBundle: Bundle = {
  name: "qrCodeBundle",
  getReducer: () => reducer,
  learnerState: "all",
  selectQrBundleData: (state) => state.qrCodeBundle,
  selectQrDetails: (state) => state.qrCodeBundle.qrDetails,
  selectCurrentAccessingQrCode: (state) => state.qrCodeBundle.currentAccessingQrCode,
  selectCurrentAccessingQrDetails: createSelector(
    "selectCurrentAccessingQrCode",
    "selectQrDetails",
    (qrCode, details) => (qrCode !== null && Object.hasOwn(details, qrCode) ? details[qrCode] : null),
  ),
  selectCurrentAccessingQrFetchStatus: createSelector(
    "selectCurrentAccessingQrDetails",
    (detail) => detail?.fetchStatus ?? fetchStatus.IDLE,
  ),
  selectCurrentAccessingQrError: createSelector(
    "selectCurrentAccessingQrDetails",
    (detail) => detail?.error ?? noError,
  ),

  doFetchQrCodeDetails: (qrCode) => (context) =>
    run<QrAnswer>(context, {
      start: { type: actions.QR_CODE_API_REQUEST, qrCode },
      key: qrCode,
      place: qrCode,
      // As the function is async, an exception from `addressOf` becomes a rejected promise and is
      // handled like a failed request.
      request: async () =>
        context.httpApi.get(addressOf(qrCode), { school_id: getCustomerConfig().SCHOOL_ID }),
      // The answer is parsed while the action is being built. If that throws, no success is stored
      // and the code ends as FAILED.
      succeed: (answer) => ({
        type: actions.QR_CODE_API_SUCCESS,
        qrCode,
        detail: read(answer),
      }),
      fail: (error) => ({ type: actions.QR_CODE_API_FAILURE, qrCode, error }),
    }),
  doSetCurrentAccessingQrCode:
    (qrCode) =>
    ({ dispatch }) =>
      void dispatch({ type: actions.SET_CURRENT_ACCESSING_QRCODE, qrCode }),
};
