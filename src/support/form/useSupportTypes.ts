/*
 * Requests the categories on mount and reduces the shared support state to what a form needs: a
 * list, a loading flag and a failure. Categories already in the store stay usable while they are
 * fetched again, even if that fails.
 */
import { useEffect, useRef, useState } from "react";
import { fetchStatus } from "@/core/constants";
import { SupportStates } from "@/core/enums";
import { useAppStore, useStore } from "@/core/store";

/** Returns the school's support categories. They are fetched again whenever a form opens. */
export function useSupportTypes() {
  const app = useAppStore();
  const store = useStore(
    "selectSupportTypes",
    "selectSupportState",
    "selectSupportApiStatus",
    "selectSupportErrorMessage",
  );
  const fetch = useRef(() => void app.doFetchSupportTypes());
  // Until the effect has run, the store may still hold the outcome of an earlier request, so the
  // form counts as loading.
  const [hasAsked, setAsked] = useState(false);
  useEffect(() => {
    fetch.current();
    setAsked(true);
  }, []);
  const types = store.supportTypes;
  // The status counts only in this state, so it is ignored while the store is in another one.
  const status = store.supportState === SupportStates.FILLING_NEW_TICKET && store.supportApiStatus;
  const hasFailed = !types.length && status === fetchStatus.FAILED;
  return {
    types,
    isLoading: !hasAsked || (!types.length && status === fetchStatus.IN_PROGRESS),
    failure: hasFailed && store.supportErrorMessage,
    fetch: fetch.current,
  };
}
