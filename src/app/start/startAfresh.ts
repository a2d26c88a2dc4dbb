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
 * After the app has failed to render, deletes the stored configuration and restarts the app. If the configuration was
 * fetched after the last start, the server would send the same data again, so the app uses its bundled configuration.
 * A build that serves many institutes has no bundled configuration, so the learner has to choose an institute again.
 */
export async function startAfresh(): Promise<void> {
  storage.delete(getSchoolCOnfigDataPersistKey(getPersistedPellumoInstituteId()));
  if (answers.isShown && getCustomerConfig().IS_PELLUMO_APP) forgetInstitute();
  else if (answers.isShown) await keepEmbedded();
  await updates.restart();
}
