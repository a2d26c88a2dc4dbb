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
/** That of the place where the viewer is, once it is known. No configuration replaces it. */
let viewerCurrency: number | undefined;

/** The key of the stored configuration. An institute id makes it that institute's in the multi-institute app. */
export function getSchoolCOnfigDataPersistKey(instituteId?: number | string | null): string {
  if (getCustomerConfig().IS_PELLUMO_APP && instituteId) persistKey = keyOf(instituteId);
  return persistKey;
}

/** The institute that the learner chose, if one is stored. */
export const getPersistedPellumoInstituteId = () => persist.getValueSync<number>(INSTITUTE_KEY, VERSION);

/** The next start, or the next look at the start screen, lets the learner choose again. */
export const forgetInstitute = () => persist.removeKey(INSTITUTE_KEY);

/** Applies a configuration to the records that the app reads. */
export function setSchoolConfigData(configuration?: SchoolConfiguration | null): void {
  if (!configuration) return;
  const records = { customerConfig: getCustomerConfig(), schoolConfig: getSchoolConfig() };
  const applied = withConfiguration(records, configuration, { isIos: device.isIos, viewerCurrency });
  persistKey = keyOf(applied.customerConfig.SCHOOL_ID);
  replaceConfig(applied);
}

let tellStored = (_configuration: SchoolConfiguration, _before?: string): void => undefined;

/** The app's start prepares the next one from what was stored. The listener also gets the record that it replaces. */
export const onSchoolStored = (listener: typeof tellStored): void => {
  tellStored = listener;
};

/** Stores a configuration for the next start, which then needs no network. `fetched` is 0 for that of the build. */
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
 * What a new configuration changes so deeply, against the stored one, that the app has to be reopened. That of the build
 * is nothing that the learner knew: where it is out of date, the next start is early enough.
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

/** Forgets the school: for leaving an institute. The next applied configuration fills the records again. */
export function setConfigToDefault(): void {
  viewerCurrency = undefined;
  replaceConfig({
    customerConfig: resetCustomerConfig(readBuildConfig(buildValues), device.isIos),
    schoolConfig: {},
  });
}

/** Takes over the currency of the viewer's location; without one the school's stays. */
export function setCurrency(currency: number | null | undefined): void {
  if (!currency) return;
  viewerCurrency = currency;
  replaceConfig({ customerConfig: { ...getCustomerConfig(), CURRENCY: currency } });
}

/** Web pages take a refetched school and its texts over at once; the app does so at its next start. */
export const setSchoolConfig = (_schoolData: unknown): void => undefined;
export const setI18nData = (_i18nConfig: unknown): void => undefined;
