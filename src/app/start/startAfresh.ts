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
 * Restarts the app without the stored configuration after the app failed to render. If the configuration was fetched
 * since this start, the school's server would send the same one again. In this case the app uses its bundled
 * configuration. The app for many institutes has none, and lets the learner choose an institute again.
 */
export async function startAfresh(): Promise<void> {
  storage.delete(getSchoolCOnfigDataPersistKey(getPersistedPellumoInstituteId()));
  if (answers.isShown && getCustomerConfig().IS_PELLUMO_APP) forgetInstitute();
  else if (answers.isShown) await keepEmbedded();
  await updates.restart();
}
