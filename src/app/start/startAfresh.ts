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
 * Restarts the app without the stored configuration after the app failed to render. If that configuration was fetched
 * in this session, the platform would send the same one again: then the configuration bundled with the app is used,
 * and in the app for many institutes the learner chooses again.
 */
export async function startAfresh(): Promise<void> {
  storage.delete(getSchoolCOnfigDataPersistKey(getPersistedPellumoInstituteId()));
  if (answers.isShown && getCustomerConfig().IS_PELLUMO_APP) forgetInstitute();
  else if (answers.isShown) await keepEmbedded();
  await updates.restart();
}
