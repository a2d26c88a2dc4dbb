// This folder holds only the current configuration, so that constants, utilities and requests can read it without
// importing the code that fetches, transforms and stores a configuration.
export { type BuildConfig, isSwitchedOn, readBuildConfig } from "./buildConfig";
export { initialCustomerConfig, paymentTypeOf, resetCustomerConfig } from "./initial";
export type { CustomerConfig, SchoolConfig } from "./models";
export {
  type ConfigRecords,
  getCustomerConfig,
  getSchoolConfig,
  replaceConfig,
} from "./records";
export type { AffiliateMarketing, SchoolData, SchoolFlag } from "./schoolData";
export type {
  DrawerConfig,
  MobileTemplateConfig,
  TemplateScreenEntry,
} from "./templateConfig";
