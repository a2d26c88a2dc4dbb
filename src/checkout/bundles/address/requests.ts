/*
 * Carries out the address actions: fetching, saving, restoring a visitor's addresses and checking
 * a GSTIN. Progress and results are dispatched as actions, from which the reducer builds the
 * state. Fetches go through `run`, whereas saving and the GSTIN check go through `send`, whose
 * refusal is returned to the caller. A visitor's addresses cause no request at all and live in the
 * store and on the phone.
 */
import { type RequestFailure, run, send } from "@/core/app-state";
import { notifications } from "@/core/constants";
import type { Bundle } from "@/core/store";
import { isRecord } from "@/core/utils";
import { t } from "@/i18n";
import { paymentApis, FASTCHECKOUT_PERSIST_DATA as stored } from "../../constants";
import type { Addresses, CountryList, ServerAddressRecord } from "../../models/addresses";
import { addressActions as actions } from "./actions";
import { addAddress } from "./addAddress";

/**
 * Returns a function that turns a failure into an action. The heading is translated when the
 * failure occurs, so it is in the language used at that moment.
 */
const failAs =
  (head: "addressBundleFetchFailed" | "addressBundleUpdateFailed") => (error: RequestFailure) => ({
    type: actions.FETCHING_FAILED,
    error,
    errorHead: t(`payment:${head}`),
  });

type Requests = Pick<
  Bundle,
  | "doFetchAddresses"
  | "doFetchCountryList"
  | "doUpdateAddress"
  | "doUpdateInitiaied"
  | "doUpdateClosed"
  | "doRestorePersistAddressData"
  | "doVerifyGstin"
>;

export const requests: Requests = {
  doFetchAddresses: () => (context) =>
    run<ServerAddressRecord[]>(context, {
      start: { type: actions.REQUESTING_DATA },
      key: "addresses",
      place: "addresses",
      request: () => context.httpApi.get(paymentApis.ADDRESS),
      succeed: (response) => ({ type: actions.GET_ADDRESSES_SUCCESS, response }),
      fail: failAs("addressBundleFetchFailed"),
    }),
  doFetchCountryList: () => (context) =>
    run<CountryList>(context, {
      start: { type: actions.REQUESTING_DATA },
      key: "countries",
      place: "countries",
      request: () => context.httpApi.get(paymentApis.COUNTRY_LIST),
      // The check comes before the success action, so that `countryList` holds either null or a
      // record. `submitGstAddress` looks up a country in it by its code.
      succeed: (response) => {
        // A captive portal may respond with a web page instead of the list.
        if (!isRecord(response)) throw new Error("The countries are no record");
        return { type: actions.GET_COUNTRY_LIST_SUCCESS, response };
      },
      fail: failAs("addressBundleFetchFailed"),
    }),
  // Resolves to undefined on success and to the refusal otherwise. An address with an id is
  // updated by a PUT. Without an id it goes to `addAddress`, which first makes sure that a lost
  // response doesn't lead to a duplicate.
  doUpdateAddress: (addressId, address, isSignedIn) => async (context) => {
    const { dispatch, httpApi } = context;
    const start = { type: actions.ADDRESS_UPDATE_POST };
    if (!isSignedIn) {
      dispatch(start);
      dispatch({
        type: actions.VISITOR_UPDATE_SUCCESS,
        address: "address" in address ? address.address : address,
      });
      // This has to follow the update, so that the new address is already in the state when the
      // message to store it goes out.
      dispatch({ type: actions.VISITOR_PERSIST_ADDRESS_DATA });
      return undefined;
    }
    const refusal = await send<ServerAddressRecord>(context, {
      start,
      request: () =>
        addressId
          ? httpApi.put(`${paymentApis.ADDRESS}/${addressId}`, address)
          : addAddress(context, address),
      succeed: (response) => ({
        type: actions.ADDRESS_UPDATE_SUCCESS,
        response,
        kind: address.address_type,
      }),
      fail: failAs("addressBundleUpdateFailed"),
    });
    // The two notifications below are meant for a changed address, so a newly added one ends here.
    // If a purchase needed just the state for the tax and there was no address before,
    // `submitGstAddress` creates the order again itself.
    if (refusal || !addressId) return refusal;
    dispatch({ type: notifications.ADDRESS_UPDATED });
    dispatch({ type: notifications.DATA_EXPIRED });
    return undefined;
  },
  doUpdateInitiaied:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: actions.ADDRESS_UPDATE_INIT }),
  doUpdateClosed:
    () =>
    ({ dispatch }) =>
      void dispatch({ type: actions.ADDRESS_UPDATE_CLOSE }),
  doRestorePersistAddressData:
    () =>
    async ({ dispatch, getState, persist }) => {
      // Dispatched before the storage is read. The state is then no longer `NOT_RESTORED`, which
      // keeps the reactor from starting a second restore during the wait.
      dispatch({ type: actions.RESTORING_TEMP_ADDRESS });
      // Remembered before the wait, to be compared with the session afterwards.
      const { learnerSession } = getState();
      const addresses = await persist.getValue<Addresses>(
        stored.VISITOR_ADDRESS_KEY,
        stored.CACHE_VERSION,
        0,
      );
      // If a learner has signed in while the storage was read, the visitor's stored addresses must not replace the
      // learner's addresses.
      if (addresses && getState().learnerSession === learnerSession)
        dispatch({ type: actions.RESTORE_TEMP_ADDRESS, addresses });
    },
  doVerifyGstin: (request) => (context) =>
    send(context, {
      start: { type: actions.VERIFY_GSTIN_REQUEST },
      request: () => context.httpApi.post(paymentApis.VERIFY_GSTIN, request),
      succeed: (response) => ({ type: actions.VERIFY_GSTIN_SUCCESS, response }),
      // `type` must come after the spread, because `failAs` sets `FETCHING_FAILED` and the later
      // value wins. The error and its heading are taken over unchanged.
      fail: (error) => ({ ...failAs("addressBundleFetchFailed")(error), type: actions.VERIFY_GSTIN_FAILED }),
    }),
};
