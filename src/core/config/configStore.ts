import {
  getCustomerConfig,
  getSchoolConfig,
  readBuildConfig,
  replaceConfig,
  resetCustomerConfig,
} from "@/core/config-state";
import { cacheVersions } from "@/core/constants";
import { persist, storage } from "@/core/storage";
import { buildValues } from "@/platform/build";
import { device } from "@/platform/device";
import { withConfiguration } from "./applied";
import type { PersistedSchoolConfig, SchoolConfiguration } from "./configuration";

const VERSION = cacheVersions.SCHOOL_CONFIG;
const INSTITUTE_KEY = "pellumoInstituteId";

const keyOf = (schoolId: number | string) => `schoolConfigData:Schoolconfig:${schoolId}`;
let persistKey = keyOf(getCustomerConfig().SCHOOL_ID);
/** The currency of the viewer's location, once it is known. Applying a new configuration doesn't change it. */
let viewerCurrency: number | undefined;

/**
 * Returns the storage key of the configuration. In the multi-institute app, an institute id changes the key,
 * also for later calls without an id.
 */
export function getSchoolCOnfigDataPersistKey(instituteId?: number | string | null): string {
  if (getCustomerConfig().IS_PELLUMO_APP && instituteId) persistKey = keyOf(instituteId);
  return persistKey;
}

/** Returns the id of the institute that the learner has chosen, if one is stored. */
export const getPersistedPellumoInstituteId = () => persist.getValueSync<number>(INSTITUTE_KEY, VERSION);

/** Deletes the chosen institute, so that the learner can choose again on the start screen. */
export const forgetInstitute = () => persist.removeKey(INSTITUTE_KEY);

/** Applies a configuration, so that `getCustomerConfig` and `getSchoolConfig` return its values. */
export function setSchoolConfigData(configuration?: SchoolConfiguration | null): void {
  if (!configuration) return;
  const records = { customerConfig: getCustomerConfig(), schoolConfig: getSchoolConfig() };
  const applied = withConfiguration(records, configuration, { isIos: device.isIos, viewerCurrency });
  persistKey = keyOf(applied.customerConfig.SCHOOL_ID);
  replaceConfig(applied);
}

let tellStored = (_configuration: SchoolConfiguration, _before?: string): void => undefined;

/**
 * Registers a listener that is called after a configuration was stored. The app's start code uses it to compute the
 * themes for the next start in advance. The listener gets the new configuration, and the JSON of the previously stored
 * one.
 */
export const onSchoolStored = (listener: typeof tellStored): void => {
  tellStored = listener;
};

/**
 * Stores a configuration, so that the next start needs no network. `fetched` is the time at which the configuration was
 * fetched, or 0 if it is part of the build.
 */
export function setSchoolDataToPersist(
  configuration: SchoolConfiguration,
  fetched: number = Date.now(),
): void {
  const { school_id } = configuration.schoolData;
  if (getCustomerConfig().IS_PELLUMO_APP) {
    persistKey = keyOf(school_id);
    persist.setValue(INSTITUTE_KEY, school_id, VERSION);
  }
  const stored: PersistedSchoolConfig = { schoolConfig: configuration, lastFetchTime: fetched };
  const before = storage.getString(persistKey);
  persist.setValue(persistKey, stored, VERSION);
  replaceConfig({ customerConfig: { ...getCustomerConfig(), SCHOOL_ID: Number(school_id) } });
  tellStored(configuration, before);
}

export const getSchoolDataFromPersist = () => persist.getValue<PersistedSchoolConfig>(persistKey, VERSION);

/**
 * Compares important settings with the stored configuration. If one of them has changed, the app has to be reopened. A
 * stored configuration that came with the build is ignored: the learner doesn't have to reopen the app only because the
 * build was out of date.
 */
export async function getIsMajorConfigChanged(configuration: SchoolConfiguration) {
  const record = await getSchoolDataFromPersist();
  const stored = record?.lastFetchTime ? record.schoolConfig : undefined;
  const isChanged = (read: (from: SchoolConfiguration) => unknown) =>
    Boolean(stored) && (read(stored as SchoolConfiguration) ?? null) !== (read(configuration) ?? null);
  return {
    pricingModelChanged: isChanged((from) => from.schoolData?.pricing_model),
    themeConfigChanged: isChanged((from) => from.mobileTemplateConfig?.lastUpdatedVersion),
    isSegmentConfigChanged: isChanged((from) => from.schoolData?.segment_enabled),
  };
}

/** Resets the configuration when the learner leaves an institute. */
export function setConfigToDefault(): void {
  viewerCurrency = undefined;
  replaceConfig({
    customerConfig: resetCustomerConfig(readBuildConfig(buildValues), device.isIos),
    schoolConfig: {},
  });
}

/** Sets the currency of the viewer's location. If the location has no currency, the current currency is kept. */
export function setCurrency(currency: number | null | undefined): void {
  if (!currency) return;
  viewerCurrency = currency;
  replaceConfig({ customerConfig: { ...getCustomerConfig(), CURRENCY: currency } });
}

/**
 * `setSchoolConfig` and `setI18nData` do nothing. `setSchoolConfigData` has already applied the school's data, and new
 * texts take effect at the next start.
 */
export const setSchoolConfig = (_schoolData: unknown): void => undefined;
export const setI18nData = (_i18nConfig: unknown): void => undefined;
