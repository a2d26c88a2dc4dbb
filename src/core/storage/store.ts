import { getCustomerConfig } from "@/core/config-state";
import { openStore } from "@/platform/storage";

// The multi-institute app uses the same storage for all institutes.
const SHARED_STORE = 176319;

const { IS_PELLUMO_APP, SCHOOL_ID } = getCustomerConfig();

/** The school's key-value storage. It can be read synchronously as soon as this module is loaded. */
export const storage = openStore(`storage-id-${IS_PELLUMO_APP ? SHARED_STORE : SCHOOL_ID}`);
