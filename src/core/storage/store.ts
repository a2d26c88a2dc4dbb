import { getCustomerConfig } from "@/core/config-state";
import { openStore } from "@/platform/storage";

// The app for many schools keeps one store for all of them, whichever is chosen.
const SHARED_STORE = 176319;

const { IS_PELLUMO_APP, SCHOOL_ID } = getCustomerConfig();

/** The school's key-value store, open and readable from the first line of the app. */
export const storage = openStore(`storage-id-${IS_PELLUMO_APP ? SHARED_STORE : SCHOOL_ID}`);
