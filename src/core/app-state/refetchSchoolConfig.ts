import {
  getCustomerConfig,
  getIsMajorConfigChanged,
  getPersistedPellumoInstituteId,
  type SchoolConfigResponse,
  setI18nData,
  setSchoolConfig,
  setSchoolConfigData,
  setSchoolConfigDataOnSuccess,
  setSchoolData,
  setSchoolDataToPersist,
} from "@/core/config";
import { APP_CONFIG_VERSION, SCHOOL_CONFIG_URL } from "@/core/constants";
import type { HttpApi } from "@/core/http";
import { failWith } from "./run";
import { noChanges } from "./userAndSchool";

let turn: Promise<unknown> | undefined;

/**
 * Delays the refetch of the configuration until the promise resolves, so that the first screen's requests go first.
 */
export const postponeRefetch = (until: Promise<unknown>): void => {
  turn = until;
};

export async function askForSchool(httpApi: HttpApi) {
  await turn;
  return httpApi.get<SchoolConfigResponse>(SCHOOL_CONFIG_URL, {
    school_id: getCustomerConfig().SCHOOL_ID,
    ui_attribute_version: APP_CONFIG_VERSION,
  });
}

/**
 * Whether the learner has left this school. In the multi-institute app, this can happen while the school's
 * configuration is being fetched.
 */
const isLeft = (schoolId: number) =>
  Boolean(getCustomerConfig().IS_PELLUMO_APP) && getPersistedPellumoInstituteId() !== schoolId;

/**
 * Applies and stores the school's configuration. Feature switches take effect at once, texts and themes at the next
 * start.
 */
export async function takeSchool(answer: SchoolConfigResponse) {
  const configuration = await setSchoolConfigDataOnSuccess(answer);
  if (isLeft(configuration.schoolData.school_id)) throw failWith("The learner has left this school");
  // `getIsMajorConfigChanged` compares with the stored configuration, so it has to run before the new one is stored.
  const changes = await getIsMajorConfigChanged(configuration);
  setSchoolConfigData(configuration);
  setSchoolConfig(setSchoolData(configuration.schoolData));
  setI18nData(configuration.i18nConfig);
  setSchoolDataToPersist(configuration);
  // If the phone has no room to store the new configuration, the next start would load the old one again. The learner
  // is then not asked to reopen the app.
  const missing = await getIsMajorConfigChanged(configuration);
  const isKept = !Object.values(missing).includes(true);
  return {
    data: { ...answer, school_config: configuration.schoolData },
    ...(isKept ? changes : noChanges),
  };
}
