import { persist } from "@/core/storage";
import type { Bundle } from "@/core/store";
import { createPersistMiddleware } from "./persistMiddleware";

/** Action creators can only read the storage. Data is written through the `persistFunc` of store bundles. */
export type PersistReader = Pick<typeof persist, "getValue" | "getAllKeysWithPreix" | "getMultiValues">;

declare global {
  interface StoreServices {
    persist: PersistReader;
  }
}

const { getValue, getAllKeysWithPreix, getMultiValues } = persist;

export const persistBundle: Bundle = {
  name: "persist",
  getMiddleware: ({ rawBundles }) => createPersistMiddleware(rawBundles),
  getExtraArgs: () => ({ persist: { getValue, getAllKeysWithPreix, getMultiValues } }),
};
