import { getCustomerConfig, replaceConfig, type SchoolData } from "@/core/config-state";
import { buildValues } from "@/platform/build";

/** Configuration for code that is shared with the school's website. All other code uses `@/core/config`. */
interface WebConfig extends Partial<Omit<SchoolData, "products_order">> {
  SCHOOL_ID: number;
  products_order: readonly number[];
  CURRENCY?: number | string;
}

/** This object is only mutated, never replaced, because importing modules keep a reference to it. */
export const customerConfig: WebConfig = {
  SCHOOL_ID: Number(buildValues.SCHOOL_ID ?? 0),
  products_order: [1, 2, 3, 4, 11, 17, 12, 13, 14, 15],
  use_youtube_vimeo_player: false,
};
export const schoolConfig: { schoolData?: SchoolData } = {};

/** Called on the school's website to set its configuration. The app never calls this function. */
export function setSchoolConfig(configuration: { schoolData: SchoolData }): WebConfig {
  const { schoolData } = configuration;
  const CURRENCY = getCustomerConfig().CURRENCY || schoolData.currency;
  Object.assign(schoolConfig, configuration);
  Object.assign(customerConfig, schoolData, { CURRENCY });
  replaceConfig({ customerConfig: { ...getCustomerConfig(), ...schoolData, CURRENCY } });
  return customerConfig;
}

export const getIsMajorConfigChanged = () => ({
  pricingModelChanged: false,
  themeConfigChanged: false,
  isSegmentConfigChanged: false,
});

export const setSchoolDataToPersist = (_configuration?: unknown): void => undefined;
export const setSchoolConfigData = (_configuration?: unknown): void => undefined;
