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

/** For a start that has just fetched the school: what it shows has to come first. */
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

/** In the app for many schools the learner may have left the one that was asked for. */
const isLeft = (schoolId: number) =>
  Boolean(getCustomerConfig().IS_PELLUMO_APP) && getPersistedPellumoInstituteId() !== schoolId;

/** Applies and stores the school's configuration. Its switches count at once, texts and themes later. */
export async function takeSchool(answer: SchoolConfigResponse) {
  const configuration = await setSchoolConfigDataOnSuccess(answer);
  if (isLeft(configuration.schoolData.school_id)) throw failWith("The learner has left this school");
  // Against the stored one, which the new one then replaces.
  const changes = await getIsMajorConfigChanged(configuration);
  setSchoolConfigData(configuration);
  setSchoolConfig(setSchoolData(configuration.schoolData));
  setI18nData(configuration.i18nConfig);
  setSchoolDataToPersist(configuration);
  // A phone without room for it starts with the old one again, whatever the learner does.
  const missing = await getIsMajorConfigChanged(configuration);
  const isKept = !Object.values(missing).includes(true);
  return {
    data: { ...answer, school_config: configuration.schoolData },
    ...(isKept ? changes : noChanges),
  };
}
