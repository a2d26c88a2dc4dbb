import {
  getCustomerConfig,
  getSchoolCOnfigDataPersistKey,
  loadEmbeddedSchoolConfig,
  provideThemeDefaults,
  type SchoolConfiguration,
  setSchoolConfigData,
  setSchoolConfigDataOnSuccess,
  setSchoolDataToPersist,
} from "@/core/config";
import { API_URLS, PELLUMO_CONFIG_ERROR_MSG } from "@/core/constants";
import { askAhead } from "@/core/http";
import { storage } from "@/core/storage";
import { checkOSPellumoSupport } from "@/core/utils";
import { initializeI18n } from "@/i18n";
import { baseThemeUi, darkPalette, lightPalette } from "@/ui-mobile/theme";
import { type FetchedConfig, fetchSchoolConfig } from "./fetchSchoolConfig";

// The school's theme overrides these defaults.
provideThemeDefaults(async () => ({
  themeUi: baseThemeUi,
  lightColors: lightPalette,
  darkColors: darkPalette,
}));

export interface InstituteRefusal {
  pellumoErrorMsg: string;
}

export const isRefusal = (result: SchoolConfiguration | InstituteRefusal): result is InstituteRefusal =>
  "pellumoErrorMsg" in result;

/** Applies the texts and the settings of a school's configuration to the app. */
export function applyConfiguration(configuration: SchoolConfiguration): void {
  initializeI18n(configuration);
  setSchoolConfigData(configuration);
}

/** `isShown` is true if the current configuration was fetched from the server after the app was started. */
export const answers = { isShown: false };

export const loadEmbeddedConfiguration = async () =>
  setSchoolConfigDataOnSuccess(await loadEmbeddedSchoolConfig());

/** Parses a fetched configuration. Undefined if the request has failed or the data can't be used. */
async function readAnswer(fetched: FetchedConfig): Promise<SchoolConfiguration | undefined> {
  if (!fetched.isSuccess) return undefined;
  return setSchoolConfigDataOnSuccess(fetched.data).catch((error) => {
    console.log("The school's configuration can't be read", error);
    return undefined;
  });
}

let ahead: Promise<FetchedConfig> | undefined;

/**
 * If no configuration is stored, requests it before the first render, because the app can't show anything without it.
 * Also requests the learner's location, which all product lists need.
 */
export function beginFirstStart(): void {
  const isStored = storage.getString(getSchoolCOnfigDataPersistKey());
  if (isStored || getCustomerConfig().IS_PELLUMO_APP) return;
  ahead = fetchSchoolConfig();
  askAhead(API_URLS.USER_AND_LOCATION_URL);
}

/**
 * Fetches, applies and stores a school's configuration. If it can't be fetched, the bundled configuration is used.
 * `forInstituteChoice` means that the learner has chosen the school. A failure is then returned, and the bundled
 * configuration is not used.
 */
export async function loadSchool(
  schoolId = 0,
  forInstituteChoice = false,
): Promise<SchoolConfiguration | InstituteRefusal> {
  const asked = schoolId ? undefined : ahead;
  ahead = undefined;
  const fetched = await (asked ?? fetchSchoolConfig({}, schoolId));
  const answer = await readAnswer(fetched);
  if (forInstituteChoice) {
    const { CONFIG_FAILED, NO_ANSWER } = PELLUMO_CONFIG_ERROR_MSG;
    if (!answer)
      return { pellumoErrorMsg: fetched.isFailed && fetched.isUnanswered ? NO_ANSWER : CONFIG_FAILED };
    if (!checkOSPellumoSupport(answer.schoolData))
      return { pellumoErrorMsg: PELLUMO_CONFIG_ERROR_MSG.PELLUMO_APP_DISABLED };
  }
  const configuration = answer ?? (await loadEmbeddedConfiguration());
  answers.isShown = Boolean(answer);
  applyConfiguration(configuration);
  setSchoolDataToPersist(configuration, answer ? Date.now() : 0);
  return configuration;
}
