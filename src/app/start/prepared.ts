import {
  getPersistedPellumoInstituteId,
  getSchoolCOnfigDataPersistKey,
  onSchoolStored,
  type SchoolConfiguration,
} from "@/core/config";
import { storage } from "@/core/storage";
import { release } from "@/platform/build";
import { type Themes, themesOf } from "./appearance";

/** Values derived from the stored configuration, so that the next start can render its first screen sooner. */
interface Prepared {
  configuration: SchoolConfiguration;
  themes: Themes;
}

const TIME_OF_WRITING = 60;

const keyOfSchool = () => getSchoolCOnfigDataPersistKey(getPersistedPellumoInstituteId());

/**
 * First line of the text that stores the derived values, such as the themes. It identifies the app's release
 * and the configuration (`record`) that the values come from, so that outdated values are not used.
 */
const markOf = (record: string) => `${release} ${record.length} ${record.slice(-TIME_OF_WRITING)}\n`;

/**
 * Returns the JSON of the values that were derived from the configuration `record`. Returns undefined if the
 * stored values come from another configuration or from another release of the app.
 */
function findText(key: string, record = ""): string | undefined {
  const text = storage.getString(`${key}:prepared`);
  const mark = markOf(record);
  return record && text?.startsWith(mark) ? text.slice(mark.length) : undefined;
}

export function readPrepared(): Prepared | undefined {
  const key = keyOfSchool();
  const text = findText(key, storage.getString(key));
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    // Deletes the damaged entry, which would otherwise stay until the school's configuration changes.
    storage.delete(`${key}:prepared`);
  }
}

const prepare = (configuration: SchoolConfiguration) =>
  JSON.stringify({
    // These colours are only used to compute the themes, and the computed themes are stored below.
    configuration: { ...configuration, evaLightColorTheme: {}, evaDarkColorTheme: {} },
    themes: themesOf(configuration),
  } satisfies Prepared);

onSchoolStored((configuration, before) => {
  const key = keyOfSchool();
  const record = storage.getString(key);
  const content = JSON.stringify(configuration);
  // If the storage was full, the old configuration is still stored, so the values derived from it are kept.
  if (!release || !record?.includes(content)) return;
  const known = before?.includes(content) ? findText(key, before) : undefined;
  try {
    storage.set(`${key}:prepared`, markOf(record) + (known ?? prepare(configuration)));
  } catch {
    console.log("No room to prepare the next start");
  }
});
