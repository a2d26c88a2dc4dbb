import { setAddressSource } from "@/core/constants";
import { buildValues } from "@/platform/build";
import { device } from "@/platform/device";
import { readBuildConfig } from "./buildConfig";
import { initialCustomerConfig } from "./initial";
import type { CustomerConfig, SchoolConfig } from "./models";

export interface ConfigRecords {
  customerConfig: CustomerConfig;
  schoolConfig: SchoolConfig;
}

const initial = initialCustomerConfig(readBuildConfig(buildValues), device.isIos);
let records: ConfigRecords = { customerConfig: initial, schoolConfig: { ...initial } };

/**
 * Returns the current configuration. It is replaced on every change, so call this where the value is used and keep no
 * copy.
 */
export const getCustomerConfig = (): CustomerConfig => records.customerConfig;

/** Returns the current feature switches. Call this for each use, because the object is replaced on every change. */
export const getSchoolConfig = (): SchoolConfig => records.schoolConfig;

setAddressSource(getCustomerConfig);

export function replaceConfig(changed: Partial<ConfigRecords>): void {
  records = { ...records, ...changed };
}
