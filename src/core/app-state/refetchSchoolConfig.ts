import {
  getCustomerConfig,
  getIsMajorConfigChanged,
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

/** Fetches, applies and stores the school's configuration. Its switches count at once, texts and themes later. */
export async function refetchSchoolConfig(httpApi: HttpApi) {
  const { response } = await httpApi.get<SchoolConfigResponse>(SCHOOL_CONFIG_URL, {
    school_id: getCustomerConfig().SCHOOL_ID,
    ui_attribute_version: APP_CONFIG_VERSION,
  });
  const configuration = await setSchoolConfigDataOnSuccess(response);
  // Against the stored one, which the new one then replaces.
  const changes = await getIsMajorConfigChanged(configuration);
  setSchoolConfigData(configuration);
  setSchoolConfig(setSchoolData(configuration.schoolData));
  setI18nData(configuration.i18nConfig);
  setSchoolDataToPersist(configuration);
  return { data: { ...response, school_config: configuration.schoolData }, ...changes };
}
