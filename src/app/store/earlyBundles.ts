import { globalSearchBundle } from "@/catalog/bundles/globalSearchBundle";
import { hallOfFameBundle } from "@/catalog/bundles/hallOfFameBundle";
import { recentsBundle } from "@/catalog/bundles/recentsBundle";
import type { Bundle } from "@/core/store";
import { coursesBundle } from "@/courses/bundles/coursesBundle";
import { resumeMediaBundle } from "@/courses/bundles/resumeMediaBundle";

/** The store bundles for the widgets and the search. They load right after the first screen. */
export const earlyBundles = (): Bundle[] => [
  coursesBundle(),
  resumeMediaBundle(),
  globalSearchBundle,
  hallOfFameBundle,
  recentsBundle,
];
