import { setConfigToDefault } from "@/core/config";
import { playStoreReferralPresistKey } from "@/core/constants";
import { persist, storage } from "@/core/storage";

export interface InstituteLeaver {
  isUserLoggedIn: boolean;
  doSignoutUser: () => Promise<unknown>;
  doRemoveLocalSegment: () => void;
  doClearCache: () => Promise<unknown>;
  doResetAuthState: () => unknown;
}

/**
 * Deletes all data of the institute. Only one flag is kept: whether the install referrer has been read. It belongs to
 * the app's installation and not to the institute.
 */
export async function onPellumoSwitchInstitute(leaver: InstituteLeaver): Promise<void> {
  const isReferrerRead = await persist.getValue(playStoreReferralPresistKey);
  // The sign-out request is not awaited, because the app leaves the institute even if the request fails.
  if (leaver.isUserLoggedIn) void leaver.doSignoutUser();
  leaver.doRemoveLocalSegment();
  await leaver.doClearCache();
  storage.clearAll();
  if (isReferrerRead) await persist.setValue(playStoreReferralPresistKey, true);
  await leaver.doResetAuthState();
  setConfigToDefault();
}
