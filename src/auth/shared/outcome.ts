import type { AppStore } from "@/core/store";
import { apiStatus } from "../constants";

/**
 * The store's operations never reject. This rejects with the platform's error message if the operation has
 * failed.
 */
export async function outcomeOf(store: AppStore, operation: Promise<void>): Promise<void> {
  await operation;
  if (store.selectAuthApiStatus() !== apiStatus.SUCCESS)
    throw new Error(store.selectAuthErrorMessage() ?? "");
}
