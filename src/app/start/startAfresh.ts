import {
  forgetInstitute,
  getCustomerConfig,
  getPersistedPellumoInstituteId,
  getSchoolCOnfigDataPersistKey,
  setSchoolDataToPersist,
} from "@/core/config";
import { storage } from "@/core/storage";
import { updates } from "@/platform/updates";
import { answers, loadEmbeddedConfiguration } from "./loadSchool";

const keepEmbedded = () =>
  loadEmbeddedConfiguration().then(
    (configuration) => setSchoolDataToPersist(configuration, 0),
    () => undefined,
  );

/**
 * For an app that can't be drawn: restarts it without the stored configuration. If the platform has only just sent
 * that, it would send it again, so the school that the app was built with takes its place; an institute is chosen anew.
 */
export async function startAfresh(): Promise<void> {
  storage.delete(getSchoolCOnfigDataPersistKey(getPersistedPellumoInstituteId()));
  if (answers.isShown && getCustomerConfig().IS_PELLUMO_APP) forgetInstitute();
  else if (answers.isShown) await keepEmbedded();
  await updates.restart();
}
