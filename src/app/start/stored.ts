import {
  ColorModePersistKey,
  getPersistedPellumoInstituteId,
  getSchoolCOnfigDataPersistKey,
  isSchoolConfiguration,
  type PersistedSchoolConfig,
  readConfiguration,
  type StoredColorMode,
} from "@/core/config";
import { storage } from "@/core/storage";

/**
 * Reads a stored record even if another release of the app has written it, so that the app can open at once and refetch
 * the data later.
 */
const readRaw = <Data>(key: string): Data | undefined => {
  const text = storage.getString(key);
  return text ? (JSON.parse(text) as { data: Data }).data : undefined;
};

/**
 * Returns whether the learner has chosen the dark colours, or undefined if the learner hasn't chosen. If the stored
 * choice is damaged, the light colours are used.
 */
export function readStoredColorMode(): boolean | undefined {
  try {
    return readRaw<StoredColorMode>(ColorModePersistKey)?.isDarkMode;
  } catch {
    console.log("Error: Parsing color mode");
    return false;
  }
}

/** Returns the configuration that an earlier start stored. Throws if it can't be used. */
export function readStoredConfiguration() {
  const stored = readRaw<PersistedSchoolConfig>(
    getSchoolCOnfigDataPersistKey(getPersistedPellumoInstituteId()),
  );
  if (!stored) return undefined;
  if (!isSchoolConfiguration(stored.schoolConfig))
    throw new Error("The stored record is no school configuration");
  return readConfiguration(stored.schoolConfig);
}
