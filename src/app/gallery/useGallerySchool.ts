import { useEffect, useMemo, useState } from "react";
import {
  loadEmbeddedSchoolConfig,
  type SchoolConfiguration,
  setSchoolConfigDataOnSuccess,
} from "@/core/config";
import { loadPageTexts } from "@/i18n";
import { appearanceOf } from "../start/appearance";
import { applyConfiguration } from "../start/loadSchool";

async function loadEmbeddedSchool(): Promise<SchoolConfiguration> {
  const configuration = await setSchoolConfigDataOnSuccess(await loadEmbeddedSchoolConfig());
  applyConfiguration(configuration);
  return configuration;
}

const isDarkAsked = () => new URLSearchParams(globalThis.location?.search).get("mode") === "dark";

/**
 * The school that the app was built for, in light or dark colours. A query parameter in the page's URL selects the dark
 * colours.
 */
export function useGallerySchool() {
  const [isDark, setDark] = useState(isDarkAsked);
  const [configuration, setConfiguration] = useState<SchoolConfiguration>();
  useEffect(() => {
    Promise.all([loadEmbeddedSchool(), loadPageTexts()]).then(([school]) => setConfiguration(school));
  }, []);
  const appearance = useMemo(
    () => configuration && appearanceOf(configuration, isDark),
    [configuration, isDark],
  );
  return { appearance, isDark, setDark };
}
