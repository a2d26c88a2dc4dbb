import type { BuildConfig } from "./buildConfig";
import type { SchoolData, SchoolFlag } from "./schoolData";
import type { MobileTemplateConfig } from "./templateConfig";

/** Members that the configuration store itself sets over build values and school data. */
interface StoreMembers {
  /** A number; the build's text only between a reset and the next applied configuration. */
  SCHOOL_ID: number | string;
  /** A `currencyCodes` id: the build's (a text) or the viewer's (a number). */
  CURRENCY?: number | string;
  /** A `paymentType` value. */
  PAYMENT_TYPE?: number;
  SCHOOL_LOGO?: string | null;
  has_managed_app?: SchoolFlag;
  mobileTemplateConfig?: MobileTemplateConfig;
  mandatory_signIn_required_before_buying?: SchoolFlag;
  /** "true" in the multi-institute build: the sign-in screens compare the text. */
  IS_BACKGROUNG_LIGHT?: string;
}

/** What most of the app reads: build values, over them the school's data, over both the store's own. */
export interface CustomerConfig
  extends Omit<BuildConfig, keyof StoreMembers>,
    Omit<Partial<SchoolData>, keyof BuildConfig | keyof StoreMembers>,
    StoreMembers {}

/** The second, flat record, read for feature switches. Empty after a reset. */
export type SchoolConfig = Partial<CustomerConfig>;
