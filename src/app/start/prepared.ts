import {
  getPersistedPellumoInstituteId,
  getSchoolCOnfigDataPersistKey,
  onSchoolStored,
  type SchoolConfiguration,
} from "@/core/config";
import { whenQuiet } from "@/core/http";
import { storage } from "@/core/storage";
import { release } from "@/platform/build";
import { type Themes, themesOf } from "./appearance";

/** What this release makes of the stored configuration. Working it out takes time that the first screen waits for. */
interface Prepared {
  /** By whom, and of which record. */
  mark: string;
  configuration: SchoolConfiguration;
  themes: Themes;
}

const TIME_OF_WRITING = 60;
/** An app that is closed before has the next start work it out. */
const PATIENCE = 10_000;

function keyAndMark(): [key: string, mark: string] | undefined {
  const key = getSchoolCOnfigDataPersistKey(getPersistedPellumoInstituteId());
  const stored = storage.getString(key);
  if (!release || !stored) return undefined;
  return [`${key}:prepared`, `${release} ${stored.length} ${stored.slice(-TIME_OF_WRITING)}`];
}

export function readPrepared(): Prepared | undefined {
  const place = keyAndMark();
  const text = place && storage.getString(place[0]);
  if (!text) return undefined;
  try {
    const prepared = JSON.parse(text) as Prepared;
    return prepared.mark === place[1] ? prepared : undefined;
  } catch {
    return undefined;
  }
}

function prepare(configuration: SchoolConfiguration): void {
  const place = keyAndMark();
  if (!place) return;
  const [key, mark] = place;
  const { lightThemeColor, darkThemeColor } = themesOf(configuration);
  const prepared: Prepared = {
    mark,
    // Nothing else reads the colours that the themes were made of.
    configuration: { ...configuration, evaLightColorTheme: {}, evaDarkColorTheme: {} },
    themes: { lightThemeColor, darkThemeColor },
  };
  try {
    storage.set(key, JSON.stringify(prepared));
  } catch {
    console.log("No room to prepare the next start");
  }
}

let latest: SchoolConfiguration;

// This start itself has nothing of it, and is to be seen first.
onSchoolStored((configuration) => {
  latest = configuration;
  void whenQuiet(PATIENCE).then(() => {
    if (latest === configuration) prepare(configuration);
  });
});
