/*
 * Saves whether dark mode is on and reads it back, with the same key and the school
 * configuration's cache version on both sides.
 */
import { cacheVersions } from "@/core/constants";
import { persist } from "@/core/storage";

export const ColorModePersistKey = "colorMode:isDarkMode";

export interface StoredColorMode {
  isDarkMode: boolean;
}

export function setColorModeToPersist(isDarkMode: boolean): void {
  persist.setValue(ColorModePersistKey, { isDarkMode }, cacheVersions.SCHOOL_CONFIG);
}

export const getColorModeFromPersist = () =>
  persist.getValue<StoredColorMode>(ColorModePersistKey, cacheVersions.SCHOOL_CONFIG);
