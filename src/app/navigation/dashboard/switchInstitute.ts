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

/** Leaves an institute with nothing of it kept. That the store's referrer was read holds for the installation. */
export async function onPellumoSwitchInstitute(leaver: InstituteLeaver): Promise<void> {
  const isReferrerRead = await persist.getValue(playStoreReferralPresistKey);
  // The platform's answer changes nothing here, so nobody waits for it.
  if (leaver.isUserLoggedIn) void leaver.doSignoutUser();
  leaver.doRemoveLocalSegment();
  await leaver.doClearCache();
  storage.clearAll();
  if (isReferrerRead) await persist.setValue(playStoreReferralPresistKey, true);
  await leaver.doResetAuthState();
  setConfigToDefault();
}
