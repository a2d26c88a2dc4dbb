export {
  type AffiliateMarketing,
  type CustomerConfig,
  type DrawerConfig,
  getCustomerConfig,
  getSchoolConfig,
  isSwitchedOn,
  type MobileTemplateConfig,
  type SchoolConfig,
  type SchoolData,
  type SchoolFlag,
  type TemplateScreenEntry,
} from "@/core/config-state";
export { mergeBaseAndCustomJson } from "@/core/utils";
export { type ApiErrorRecord, getErrorMessageFromApi } from "./apiError";
export {
  ColorModePersistKey,
  getColorModeFromPersist,
  type StoredColorMode,
  setColorModeToPersist,
} from "./colorMode";
export {
  forgetInstitute,
  getIsMajorConfigChanged,
  getPersistedPellumoInstituteId,
  getSchoolCOnfigDataPersistKey,
  getSchoolDataFromPersist,
  onSchoolStored,
  setConfigToDefault,
  setCurrency,
  setI18nData,
  setSchoolConfig,
  setSchoolConfigData,
  setSchoolDataToPersist,
} from "./configStore";
export type {
  ColorTokens,
  MobileCustomization,
  PersistedSchoolConfig,
  SchoolConfiguration,
} from "./configuration";
export {
  type I18nConfig,
  isSchoolConfigResponse,
  isSchoolConfiguration,
  type SchoolConfigResponse,
  type TemplateKind,
  type TemplateRecord,
} from "./document";
export { loadEmbeddedSchoolConfig } from "./embedded";
export { readConfiguration } from "./reading/readConfiguration";
export { provideThemeDefaults } from "./themeDefaults";
export { setSchoolConfigDataOnSuccess } from "./transform";
export { getAllUrlParameter, setSchoolData, setThemeConfig } from "./webSettings";
