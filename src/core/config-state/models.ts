import type { BuildConfig } from "./buildConfig";
import type { SchoolData, SchoolFlag } from "./schoolData";
import type { MobileTemplateConfig } from "./templateConfig";

/** Members that the app computes, for example from the build values and the viewer's location. */
interface StoreMembers {
  /** A number, or the build's string after leaving one institute and before opening the next one. */
  SCHOOL_ID: number | string;
  /**
   * A `currencyCodes` id: a string if it comes from the build, a number if it comes from the school or the viewer's
   * location.
   */
  CURRENCY?: number | string;
  /** A `paymentType` value. */
  PAYMENT_TYPE?: number;
  SCHOOL_LOGO?: string | null;
  has_managed_app?: SchoolFlag;
  mobileTemplateConfig?: MobileTemplateConfig;
  mandatory_signIn_required_before_buying?: SchoolFlag;
  /** "true" in the multi-institute build. The sign-in screens compare it as a string. */
  IS_BACKGROUNG_LIGHT?: string;
}

/**
 * The configuration that most of the app reads. School data overrides build values, and `StoreMembers` override both.
 */
export interface CustomerConfig
  extends Omit<BuildConfig, keyof StoreMembers>,
    Omit<Partial<SchoolData>, keyof BuildConfig | keyof StoreMembers>,
    StoreMembers {}

/** Contains the feature switches. Unlike `CustomerConfig`, it is empty after leaving an institute. */
export type SchoolConfig = Partial<CustomerConfig>;
