import type { AppStore } from "@/core/store";
import { apiStatus } from "../constants";

/** Settles as the store's operation did, which itself always ends well; a failure carries the platform's words. */
export async function outcomeOf(store: AppStore, operation: Promise<void>): Promise<void> {
  await operation;
  if (store.selectAuthApiStatus() !== apiStatus.SUCCESS)
    throw new Error(store.selectAuthErrorMessage() ?? "");
}
