import type { AppStore } from "@/core/store";
import { apiStatus } from "../constants";

/**
 * Awaits an operation of the store, and rejects with the server's error message if the operation has failed. The
 * promise of the operation itself never rejects.
 */
export async function outcomeOf(store: AppStore, operation: Promise<void>): Promise<void> {
  await operation;
  if (store.selectAuthApiStatus() !== apiStatus.SUCCESS)
    throw new Error(store.selectAuthErrorMessage() ?? "");
}
