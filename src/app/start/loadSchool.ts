import {
  loadEmbeddedSchoolConfig,
  provideThemeDefaults,
  type SchoolConfiguration,
  setSchoolConfigData,
  setSchoolConfigDataOnSuccess,
  setSchoolDataToPersist,
} from "@/core/config";
import { PELLUMO_CONFIG_ERROR_MSG } from "@/core/constants";
import { checkOSPellumoSupport } from "@/core/utils";
import { initializeI18n } from "@/i18n";
import { baseThemeUi, darkPalette, lightPalette } from "@/ui-mobile/theme";
import { fetchSchoolConfig } from "./fetchSchoolConfig";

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

/**
 * Fetches, applies and stores a school's configuration. The app for one school always starts, if need be with the
 * configuration it was built with; for an institute that the learner chose, a failure is the answer.
 */
export async function loadSchool(
  schoolId = 0,
  forInstituteChoice = false,
): Promise<SchoolConfiguration | InstituteRefusal> {
  const fetched = await fetchSchoolConfig({}, schoolId);
  if (forInstituteChoice) {
    if (!fetched.isSuccess) return { pellumoErrorMsg: PELLUMO_CONFIG_ERROR_MSG.CONFIG_FAILED };
    if (!checkOSPellumoSupport(fetched.data.school_config))
      return { pellumoErrorMsg: PELLUMO_CONFIG_ERROR_MSG.PELLUMO_APP_DISABLED };
  }
  const document = fetched.isSuccess ? fetched.data : await loadEmbeddedSchoolConfig();
  const configuration = await setSchoolConfigDataOnSuccess(document);
  applyConfiguration(configuration);
  setSchoolDataToPersist(configuration);
  return configuration;
}
