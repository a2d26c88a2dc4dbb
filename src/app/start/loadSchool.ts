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

// A school's colours and lengths are laid over the kit's own.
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

/** Makes a configuration the one that texts and switches come from. */
export function applyConfiguration(configuration: SchoolConfiguration): void {
  initializeI18n(configuration);
  setSchoolConfigData(configuration);
}

/** Whether the app shows what the platform has sent since this start. */
export const answers = { isShown: false };

/** The school as it was when the app was built. */
export const loadEmbeddedConfiguration = async () =>
  setSchoolConfigDataOnSuccess(await loadEmbeddedSchoolConfig());

/** What the platform sent, or nothing when it is of no use. */
async function readAnswer(fetched: FetchedConfig): Promise<SchoolConfiguration | undefined> {
  if (!fetched.isSuccess) return undefined;
  return setSchoolConfigDataOnSuccess(fetched.data).catch((error) => {
    console.log("The school's configuration can't be read", error);
    return undefined;
  });
}

let ahead: Promise<FetchedConfig> | undefined;

/**
 * A start that has nothing to show without the school's configuration asks for it before there is any view, and for the
 * learner's place, which all products wait for.
 */
export function beginFirstStart(): void {
  const isStored = storage.getString(getSchoolCOnfigDataPersistKey());
  if (isStored || getCustomerConfig().IS_PELLUMO_APP) return;
  ahead = fetchSchoolConfig();
  askAhead(API_URLS.USER_AND_LOCATION_URL);
}

/**
 * Fetches, applies and stores a school's configuration. The app for one school always starts, if need be with the
 * configuration it was built with; for an institute that the learner chose, a failure is the answer.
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
