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

/** Read as raw text, whatever release wrote it: the app opens with what it has and fetches the rest later. */
const readRaw = <Data>(key: string): Data | undefined => {
  const text = storage.getString(key);
  return text ? (JSON.parse(text) as { data: Data }).data : undefined;
};

/** Whether the learner chose the dark colours, or nothing before any choice. A damaged record counts as light. */
export function readStoredColorMode(): boolean | undefined {
  try {
    return readRaw<StoredColorMode>(ColorModePersistKey)?.isDarkMode;
  } catch {
    console.log("Error: Parsing color mode");
    return false;
  }
}

/** The configuration that an earlier start stored; throws when it can't be used. */
export function readStoredConfiguration() {
  const stored = readRaw<PersistedSchoolConfig>(
    getSchoolCOnfigDataPersistKey(getPersistedPellumoInstituteId()),
  );
  if (!stored) return undefined;
  if (!isSchoolConfiguration(stored.schoolConfig))
    throw new Error("The stored record is no school configuration");
  return readConfiguration(stored.schoolConfig);
}
