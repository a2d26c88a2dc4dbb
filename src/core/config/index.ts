export {
  type AffiliateMarketing,
  type CustomerConfig,
  type DrawerConfig,
  getCustomerConfig,
  getSchoolConfig,
  isSwitchedOn,
  type MobileTemplateConfig,
  type NavigationConfig,
  type SchoolConfig,
  type SchoolData,
  type SchoolFlag,
  type TemplateScreenEntry,
  type TemplateSection,
} from "@/core/config-state";
export { mergeBaseAndCustomJson } from "@/core/utils";
export { type ApiErrorRecord, getErrorMessageFromApi, type RefusalBody } from "./apiError";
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
  type LanguageTexts,
  type SchoolConfigResponse,
  type TemplateKind,
  type TemplateRecord,
  type TextTable,
} from "./document";
export { loadEmbeddedSchoolConfig } from "./embedded";
export { readConfiguration } from "./reading/readConfiguration";
export { provideThemeDefaults, type ThemeDefaults } from "./themeDefaults";
export { setSchoolConfigDataOnSuccess } from "./transform";
export { getAllUrlParameter, setSchoolData, setThemeConfig } from "./webSettings";
