import {
  getPersistedPellumoInstituteId,
  getSchoolCOnfigDataPersistKey,
  onSchoolStored,
  type SchoolConfiguration,
} from "@/core/config";
import { storage } from "@/core/storage";
import { release } from "@/platform/build";
import { type Themes, themesOf } from "./appearance";

/** What this release derives from the stored configuration, so that the first screen needn't wait for it. */
interface Prepared {
  configuration: SchoolConfiguration;
  themes: Themes;
}

const TIME_OF_WRITING = 60;

const keyOfSchool = () => getSchoolCOnfigDataPersistKey(getPersistedPellumoInstituteId());

/** Stands before the prepared parts and names the release and the stored record that they belong to. */
const markOf = (record: string) => `${release} ${record.length} ${record.slice(-TIME_OF_WRITING)}\n`;

/** The prepared parts as JSON, if this release made them from this record. */
function findText(key: string, record = ""): string | undefined {
  const text = storage.getString(`${key}:prepared`);
  const mark = markOf(record);
  return record && text?.startsWith(mark) ? text.slice(mark.length) : undefined;
}

export function readPrepared(): Prepared | undefined {
  const key = keyOfSchool();
  const text = findText(key, storage.getString(key));
  return text ? JSON.parse(text) : undefined;
}

const prepare = (configuration: SchoolConfiguration) =>
  JSON.stringify({
    // Nothing else reads the colours that the themes were made of.
    configuration: { ...configuration, evaLightColorTheme: {}, evaDarkColorTheme: {} },
    themes: themesOf(configuration),
  } satisfies Prepared);

onSchoolStored((configuration, before) => {
  const key = keyOfSchool();
  const record = storage.getString(key);
  const content = JSON.stringify(configuration);
  // Without room for the new record, the one before is still there with its own prepared parts.
  if (!release || !record?.includes(content)) return;
  const known = before?.includes(content) ? findText(key, before) : undefined;
  try {
    storage.set(`${key}:prepared`, markOf(record) + (known ?? prepare(configuration)));
  } catch {
    console.log("No room to prepare the next start");
  }
});
