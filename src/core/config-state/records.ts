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

/** The current record. It is replaced on every change: read it at use and keep no copy. */
export const getCustomerConfig = (): CustomerConfig => records.customerConfig;

/** The current flat record, with the same rule. */
export const getSchoolConfig = (): SchoolConfig => records.schoolConfig;

setAddressSource(getCustomerConfig);

/** Replaces one record or both. */
export function replaceConfig(changed: Partial<ConfigRecords>): void {
  records = { ...records, ...changed };
}
